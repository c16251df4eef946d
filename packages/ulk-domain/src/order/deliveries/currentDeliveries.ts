/*
 * Answers questions about the deliveries of the order in progress, putting unsaved selections
 * before what the order has saved. The lookups by id, method, seat, location and schedule all
 * narrow down getCurrentItemDeliveries, so they follow a new selection before it is saved. The
 * kitchen comment and the delivery mode are read from the selections directly, each with its own
 * rule for when the order matters.
 */
import { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery, ItemDeliverySchedule } from "../../sales-api/contract/deliveries.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { getOrderItemDeliveries } from "./itemDeliveryMethods.ts";

/** The item deliveries of the order in progress, or the unsaved choice in their place. */
export const getCurrentItemDeliveries = selector((): readonly ItemDelivery[] => {
  const order = getOrder();
  // A selected list replaces the saved one as a whole, even when it is empty: only null or
  // undefined falls through to the order.
  return getOrderSelections().itemDeliveries ?? (order ? getOrderItemDeliveries(order) : []);
});

const {
  CounterPickup,
  CustomLocationDelivery,
  ElectronicDelivery,
  InSeatDelivery,
  ServiceAreaPickup,
} = ItemDeliveryMethod;

export const getOrderItemDelivery = (deliveryId: string) =>
  getCurrentItemDeliveries().find(({ id }) => id === deliveryId);

export const getFirstOrderItemDelivery = () => getCurrentItemDeliveries()[0];

export const getOrderItemDeliveriesByMethod = selector((method: ItemDeliveryMethod) =>
  getCurrentItemDeliveries().filter((delivery) => delivery.method === method),
);

/** The item lines with a delivery method. */
export const getOrderItemsByDeliveryMethod = selector((method: ItemDeliveryMethod) =>
  getOrderItems().filter(
    ({ deliveryId }) => deliveryId && getOrderItemDelivery(deliveryId)?.method === method,
  ),
);

export const countOrderItemsByDeliveryMethod = (method: ItemDeliveryMethod) =>
  getOrderItemsByDeliveryMethod(method).length;

/**
 * Returns a function so that the deliveries are read at each call, not once when the module loads.
 */
const deliveriesBy = (method: ItemDeliveryMethod) => () => getOrderItemDeliveriesByMethod(method);

const getCounterPickupDeliveries = deliveriesBy(CounterPickup);
export const getCounterPickupDelivery = () => getCounterPickupDeliveries()[0];
const getElectronicDeliveries = deliveriesBy(ElectronicDelivery);
export const getElectronicDelivery = () => getElectronicDeliveries()[0];
const getServiceAreaPickupDeliveries = deliveriesBy(ServiceAreaPickup);
const getCustomLocationDeliveries = deliveriesBy(CustomLocationDelivery);
const getInSeatDeliveries = deliveriesBy(InSeatDelivery);

/** Two delivery windows of a showtime are two schedules. */
const hasSchedule =
  (schedule: ItemDeliverySchedule) =>
  (delivery: ItemDelivery): boolean => {
    // A delivery without a schedule gets an undefined type here and so matches no schedule that
    // has one. Null and undefined window ids count as equal: an Immediate delivery with a null id
    // matches an Immediate schedule that leaves the id out.
    const { type, showtimeDeliveryWindowId } = delivery.schedule ?? {};
    return (
      type === schedule.type &&
      (showtimeDeliveryWindowId ?? undefined) === (schedule.showtimeDeliveryWindowId ?? undefined)
    );
  };

export const findServiceAreaPickupDelivery = (schedule: ItemDeliverySchedule) =>
  getServiceAreaPickupDeliveries().find(hasSchedule(schedule));

/**
 * The name has to be identical, including case and spaces; the same location under another
 * schedule is not a match.
 */
export const findCustomLocationDelivery = (locationName: string, schedule: ItemDeliverySchedule) =>
  getCustomLocationDeliveries()
    .filter(hasSchedule(schedule))
    .find((delivery) => delivery.locationName === locationName);

/**
 * One delivery can cover several seats, so any of its seats may match. A delivery without seats is
 * never found.
 */
export const findInSeatDelivery = (
  showtimeId: string,
  seatId: string,
  schedule: ItemDeliverySchedule,
) =>
  getInSeatDeliveries()
    .filter(hasSchedule(schedule))
    .find(
      (delivery) =>
        delivery.showtimeId === showtimeId &&
        delivery.seats?.some((seat) => seat.seatId === seatId),
    );

/** The comment for the kitchen, selected or saved. */
export const getItemDeliveriesComment = () => {
  const { itemDeliveriesComment } = getOrderSelections();
  // Only undefined means that the comment is untouched. A null selection ends here as undefined
  // and keeps the saved comment from coming back.
  if (itemDeliveriesComment !== undefined) return itemDeliveriesComment ?? undefined;
  const order = getOrder();
  const saved = isStandardOrder(order) ? (order.itemDeliveries ?? []) : [];
  return saved.find(({ comment }) => comment)?.comment;
};

export const getItemDeliveryMode = () => {
  const order = getOrder();
  // The selected mode counts before there is an order and for a standard one; with any other kind
  // of order there is no mode.
  return !order || isStandardOrder(order) ? getOrderSelections().deliveryMode : undefined;
};
