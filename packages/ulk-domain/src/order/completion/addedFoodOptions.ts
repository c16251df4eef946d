/*
 * Works out how a guest can get food that is added to a completed order, and when that food would
 * be prepared. Methods are narrowed in steps: what the order and its seats suggest, what the site
 * allows, then what the caller has available. The remaining methods are folded into three options,
 * with one option for both kinds of pickup. Schedules are worked out separately and don't check
 * whether an option is offered.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import {
  ItemDeliveryMethod,
  ItemDeliveryScheduleType,
} from "../../sales-api/contract/deliveries.ts";
import type { Order, OrderShowtime } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import {
  chooseInSeatDeliverySchedule,
  chooseServiceAreaPickupSchedule,
} from "../deliveries/addedFoodSchedules.ts";
import {
  getAllowedItemDeliveryMethods,
  hasItemDeliveryMethod,
  isPickupDeliveryMethod,
  pickupDeliveryMethods,
} from "../deliveries/itemDeliveryMethods.ts";
import { hasExpiresAtPassed, isCompletedStandardOrder } from "../lifecycle/orderKinds.ts";
import type { CompletedOrderData } from "./completedOrderData.ts";
import type { CompletedOrderState } from "./completedOrderState.ts";

const { ServiceAreaPickup, CustomLocationDelivery, InSeatDelivery } = ItemDeliveryMethod;

/** Service-area pickup stands for all ways in which the guest collects the food. */
const addFoodOptions = [ServiceAreaPickup, CustomLocationDelivery, InSeatDelivery] as const;
/**
 * Derived from the list, so an option added there also has to get a schedule in
 * getAddedFoodSchedules before the code compiles.
 */
export type AddFoodOption = (typeof addFoodOptions)[number];

/**
 * Whatever isn't a pickup counts as a delivery, including a method that is added later.
 */
export const getItemDeliveryModeForMethod = (method: ItemDeliveryMethod) =>
  isPickupDeliveryMethod(method) ? ItemDeliveryMode.Pickup : ItemDeliveryMode.Delivery;

type RelatedData = Pick<CompletedOrderData["relatedData"], "sites" | "areaCategories">;

/**
 * An earlier in-seat delivery is proof enough, even if the area's record says otherwise or is
 * absent. Failing that, one seat in a served area suffices. An order without seats isn't served.
 */
const isServedAtSeat = (
  order: Order,
  orderShowtime: OrderShowtime | undefined,
  { areaCategories }: RelatedData,
) =>
  hasItemDeliveryMethod(order, InSeatDelivery) ||
  (orderShowtime?.seats ?? []).some(
    ({ areaCategoryId }) =>
      areaCategories.getOptional(areaCategoryId ?? "")?.isInSeatItemDeliveryAvailable,
  );

const getMethods = (
  order: Order,
  orderShowtime: OrderShowtime | undefined,
  relatedData: RelatedData,
) => {
  // A custom location is a candidate only if the order already has such a delivery; pickups always
  // are.
  const candidates = [
    ...pickupDeliveryMethods,
    ...(hasItemDeliveryMethod(order, CustomLocationDelivery) ? [CustomLocationDelivery] : []),
    ...(isServedAtSeat(order, orderShowtime, relatedData) ? [InSeatDelivery] : []),
  ];
  // An unknown site allows nothing, so no option is offered rather than one the cinema might not
  // support.
  const site = relatedData.sites.getOptional(order.siteId ?? "");
  const allowed = site ? getAllowedItemDeliveryMethods(site) : [];
  return candidates.filter((method) => allowed.includes(method));
};

/** In which ways the guest can get food that is added to the order; none if nothing can be added. */
export const getAddFoodOptions = (
  { order, relatedData }: { order: Order; relatedData: RelatedData },
  { orderStatus, currentShowtime }: Pick<CompletedOrderState, "orderStatus" | "currentShowtime">,
  availableMethods?: readonly ItemDeliveryMethod[],
): AddFoodOption[] => {
  const canBeAdded =
    isCompletedStandardOrder(order) &&
    !hasExpiresAtPassed(order) &&
    orderStatus !== "refunded" &&
    orderStatus !== "unpaid";
  if (!canBeAdded) return [];
  // Only an omitted list means no limit; an empty one rules out every method.
  const methods = getMethods(order, currentShowtime?.orderShowtime, relatedData).filter(
    (method) => availableMethods?.includes(method) ?? true,
  );
  // Filtering the fixed list sets the order of the options and merges the pickups: if only
  // CounterPickup is left, the result is ServiceAreaPickup.
  return addFoodOptions.filter((option) =>
    option === ServiceAreaPickup ? methods.some(isPickupDeliveryMethod) : methods.includes(option),
  );
};

/** When food would be prepared that is added now, by how the guest gets it. */
export const getAddedFoodSchedules = (
  order: Order,
  childOrders: readonly Order[],
  showtime: Showtime | undefined,
): Record<AddFoodOption, ItemDeliveryScheduleType> => {
  const { disableInSeatDeliveryOnRequestScheduleForChildOrders: isOnRequestDisabled } =
    configurationSettings.data.order;
  // All three get a schedule, offered or not. Only the custom location has a fixed one, which
  // depends on neither the showtime nor the child orders.
  return {
    ServiceAreaPickup: chooseServiceAreaPickupSchedule(order, childOrders, showtime).type,
    CustomLocationDelivery: ItemDeliveryScheduleType.Immediate,
    InSeatDelivery: chooseInSeatDeliverySchedule(order, childOrders, showtime, isOnRequestDisabled)
      .type,
  };
};
