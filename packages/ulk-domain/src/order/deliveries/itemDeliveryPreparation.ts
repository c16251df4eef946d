/*
 * Reads the kitchen's side of a delivery: its status, its times and whether it is made at once.
 * Each question first checks the delivery method, so preparation data on a method that it doesn't
 * cover is ignored. A custom location delivery, for example, counts as prepared but gives no
 * available time.
 */
import {
  CompletedOrderItemDeliveryPreparationStatus as PreparationStatus,
  ItemDeliveryMethod,
  ItemDeliveryScheduleType,
} from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { getOrderItemDeliveries } from "./itemDeliveryMethods.ts";

const { CustomLocationDelivery, InSeatDelivery, ServiceAreaPickup } = ItemDeliveryMethod;

const hasMethod = (delivery: ItemDelivery, ...methods: ItemDeliveryMethod[]) =>
  methods.includes(delivery.method);

/** Whether the kitchen reports the progress of the delivery. */
export const isPreparedItemDelivery = (delivery: ItemDelivery) =>
  hasMethod(delivery, ServiceAreaPickup, InSeatDelivery, CustomLocationDelivery);

/**
 * Without this check, null would become a date in 1970 and undefined an invalid one.
 */
const toDate = (time: string | null | undefined) => (time ? new Date(time) : undefined);

/** When the kitchen can have it ready. */
export const getItemDeliveryAvailableAt = (delivery: ItemDelivery) =>
  hasMethod(delivery, ServiceAreaPickup, InSeatDelivery)
    ? toDate(delivery.preparation?.availableAt)
    : undefined;

/** From when food is no longer brought to the seat. */
export const getItemDeliveryUnavailableAt = (delivery: ItemDelivery) =>
  hasMethod(delivery, InSeatDelivery) ? toDate(delivery.preparation?.unavailableAt) : undefined;

/** Whether the kitchen waits for the guest to request the items. */
export const isItemDeliveryOnHold = (delivery: ItemDelivery) =>
  delivery.preparation?.status === PreparationStatus.OnHold &&
  (hasMethod(delivery, ServiceAreaPickup) ||
    (hasMethod(delivery, InSeatDelivery) &&
      delivery.schedule?.type === ItemDeliveryScheduleType.OnRequest));

/**
 * The method matters too: an Immediate schedule on a counter pickup doesn't count.
 */
const isImmediateItemDelivery = (delivery: ItemDelivery) =>
  isPreparedItemDelivery(delivery) &&
  delivery.schedule?.type === ItemDeliveryScheduleType.Immediate;

export const areAllItemDeliveriesImmediate = (order: Order) => {
  const deliveries = getOrderItemDeliveries(order);
  // The length check is needed because every() is true for an empty list, which would make an
  // order without deliveries immediate. A single delivery of another kind makes the answer false.
  return deliveries.length > 0 && deliveries.every(isImmediateItemDelivery);
};
