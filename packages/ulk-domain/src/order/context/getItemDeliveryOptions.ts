/*
 * Narrows the methods of the subject's cinema down by the presets, then checks against them the
 * one delivery option that can be found and whether food can be collected. The mode only decides
 * which methods are listed: both options are returned in either mode.
 */
import { ItemDeliveryScheduleType } from "../../sales-api/contract/deliveries.ts";
import type { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import { getChildCompletedOrders } from "../contents/completedOrders.ts";
import { chooseServiceAreaPickupSchedule } from "../deliveries/addedFoodSchedules.ts";
import {
  getAllowedItemDeliveryMethods,
  isPickupDeliveryMethod,
  pickupDeliveryMethods,
  seatDeliveryMethods,
} from "../deliveries/itemDeliveryMethods.ts";
import { findItemDeliveryOption } from "./findItemDeliveryOption.ts";
import type { ItemDeliveryPreset, ItemPickupOption } from "./ItemDeliveryOption.ts";
import { getSubjectParentOrder, getSubjectShowtime, getSubjectSite } from "./OrderSubject.ts";
import type { OrderSubject } from "./OrderSubject.ts";

/** What the app has decided already. */
interface ItemDeliveryPresets {
  /** Narrows down the methods that the cinema offers. */
  availableMethods?: readonly ItemDeliveryMethod[];
  /**
   * Used instead of what the orders say, but dropped from the result if its method isn't offered.
   */
  delivery?: ItemDeliveryPreset;
  pickup?: ItemPickupOption;
}

/**
 * Food without a completed order is collected on request. Otherwise the schedule also depends on
 * the food that other child orders have added.
 */
const getPickupSchedule = (subject: OrderSubject) => {
  const parentOrder = getSubjectParentOrder(subject);
  if (!parentOrder) return { type: ItemDeliveryScheduleType.OnRequest };
  const childOrders = getChildCompletedOrders(parentOrder.id);
  return chooseServiceAreaPickupSchedule(parentOrder, childOrders, getSubjectShowtime(subject));
};

/** How the food of an order can reach the guest, and by which methods in a mode. */
export const getItemDeliveryOptions = (
  subject: OrderSubject,
  mode: ItemDeliveryMode,
  presets: ItemDeliveryPresets = {},
) => {
  const site = getSubjectSite(subject);
  // Without a site no method is left, so both options are undefined. Without a preset list every
  // method passes, but an empty list lets none through.
  const siteMethods = (site ? getAllowedItemDeliveryMethods(site) : []).filter(
    (method) => presets.availableMethods?.includes(method) ?? true,
  );
  const isOffered = (method: ItemDeliveryMethod) => siteMethods.includes(method);
  const option = findItemDeliveryOption(subject, presets.delivery);
  // A known option leaves only its own method. Without one the seat methods stay listed, so
  // "harbour" shows InSeatDelivery even before there is a seat.
  const deliveryMethods = option ? [option.method] : seatDeliveryMethods;
  const methods = mode === ItemDeliveryMode.Pickup ? pickupDeliveryMethods : deliveryMethods;
  return {
    deliveryOption: option && isOffered(option.method) ? option : undefined,
    pickupOption: siteMethods.some(isPickupDeliveryMethod)
      ? (presets.pickup ?? { serviceAreaPickupSchedule: getPickupSchedule(subject) })
      : undefined,
    availableMethods: methods.filter(isOffered),
  };
};
