/*
 * Reduces an order to one comparable value for each of its parts, so that two orders can be
 * compared part by part with a plain inequality. The order as shown, with unsaved choices, and an
 * order as saved are first brought into the same shape and then described by the same code.
 * Whatever must not count as a difference, such as the order of lines or the ids of items and
 * deliveries, is therefore left out or evened out in that shared code.
 */
import { sumAmounts } from "../../money/money.ts";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import type { Order, OrderItemLine, OrderShowtime } from "../../sales-api/contract/orders.ts";
import type { OrderPayment } from "../../sales-api/contract/payments.ts";
import type { OrderPart } from "../../stores/orderStates.ts";
import { queryKey } from "../../stores/queryKey.ts";
import { getItemLineModifiers, getOrderItemLines, getOrderItems } from "../contents/orderItems.ts";
import { getOrderShowtimes } from "../contents/orderShowtimes.ts";
import { ticketChoiceKey } from "../contents/orderTickets.ts";
import {
  getCurrentItemDeliveries,
  getItemDeliveriesComment,
  getItemDeliveryMode,
} from "../deliveries/currentDeliveries.ts";
import {
  getDeliveryModeOf,
  getFirstItemDeliveryComment,
  getOrderItemDeliveries,
} from "../deliveries/itemDeliveryMethods.ts";
import { toItemDeliveryRequest, toItemRequest } from "../items/createItemsRequest.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import {
  getOrderOutstandingAmount,
  getOutstandingAmountOf,
  isUnpaidStandardBooking,
} from "./orderTotal.ts";

/**
 * Both describing functions fill this in, one from the current selections and the other from a
 * given order. A field has to mean the same in both, or equal orders would seem to differ.
 */
interface Contents {
  showtimes: readonly OrderShowtime[];
  items: readonly OrderItemLine[];
  deliveries: readonly ItemDelivery[];
  /** How the food reaches the guest. */
  deliveryMode: string;
  /** For the kitchen. */
  comment?: string;
  payments: readonly OrderPayment[];
  outstanding: number;
}

/**
 * Sorting makes the order of the texts irrelevant, while duplicates still count: two equal tickets
 * differ from one. toSorted leaves the given array as it was.
 */
const list = (texts: readonly string[]) => texts.toSorted().join();

/** Where and when food is handed over. What the till arranges by itself is the same everywhere. */
const describeDelivery = (delivery: ItemDelivery | undefined) => {
  // An item without a delivery and a delivery that yields no request are both described as
  // undefined, so they count as equal.
  const request = delivery && toItemDeliveryRequest(delivery);
  if (!request) return undefined;
  const { schedule = {}, seatIds = [] } = request;
  // The id is blanked, so deliveries that differ in nothing else are equal. Seat ids are sorted,
  // as their order has no meaning here.
  return queryKey({
    ...request,
    id: undefined,
    schedule: queryKey(schedule),
    seatIds: list(seatIds),
  });
};

/** All that the guest chooses for an item: what is sent to the server. */
const describeItem = (line: OrderItemLine, deliveries: readonly ItemDelivery[]) =>
  queryKey({
    ...toItemRequest(line),
    id: undefined,
    // Simple recipes are sold like normal items.
    type: undefined,
    comment: line.comment || undefined,
    modifierGroups: list(getItemLineModifiers(line).map(({ itemId }) => itemId)),
    delivery: describeDelivery(deliveries.find(({ id }) => id === line.deliveryId)),
  });

/** Texts or amounts that are equal for equal parts. */
const describe = (contents: Contents): Record<OrderPart, unknown> => {
  const { showtimes, items, deliveries, deliveryMode, comment, payments, outstanding } = contents;
  // Paid and outstanding amounts are added up for the total, so a payment alone doesn't change it:
  // 30 outstanding with nothing paid equals 20 outstanding with 10 paid. The payment shows up in
  // its own part instead.
  const paid = sumAmounts(...payments.map(({ value }) => value));
  // Without food the part becomes false, so a delivery mode or comment that is left over makes no
  // difference.
  const food = items.map((line) => describeItem(line, deliveries));
  return {
    Seats: list(
      showtimes.flatMap(({ showtimeId, seats }) =>
        (seats ?? []).map(({ seatId }) => `${showtimeId} ${seatId}`),
      ),
    ),
    Tickets: list(
      showtimes.flatMap(({ showtimeId, tickets }) =>
        (tickets ?? []).map((line) => `${showtimeId} ${ticketChoiceKey(line)}`),
      ),
    ),
    Items: food.length > 0 && queryKey({ food: list(food), deliveryMode, comment }),
    // A reservation is paid at the cinema.
    Total: isUnpaidStandardBooking() || sumAmounts(outstanding, paid),
    Payments: paid,
  };
};

/** The order as the guest sees it, unsaved choices included. */
export const describeShownOrder = (hasComment: boolean) => {
  // Payments come from the stored order, while the other contents are read through the getters for
  // the current state. The delivery mode falls back to that of the deliveries if none is set.
  const deliveries = getCurrentItemDeliveries();
  return describe({
    showtimes: getOrderShowtimes(),
    items: getOrderItems(),
    deliveries,
    deliveryMode: getItemDeliveryMode() ?? getDeliveryModeOf(deliveries),
    comment: hasComment ? getItemDeliveriesComment() : undefined,
    payments: getOrder()?.payments ?? [],
    outstanding: getOrderOutstandingAmount(),
  });
};

/**
 * Takes its contents from the given order, which needn't be the stored one. If no outstanding
 * amount is known for it, that of the current order is used, so the total then differs just by
 * what has been paid. Pass the same hasComment as for the other side of a comparison, or a comment
 * on food would count as a difference.
 */
export const describeSavedOrder = (order: Readonly<Order>, hasComment: boolean) => {
  const deliveries = getOrderItemDeliveries(order);
  return describe({
    showtimes: order.showtimes ?? [],
    items: getOrderItemLines(order),
    deliveries,
    deliveryMode: getDeliveryModeOf(deliveries),
    comment: hasComment ? getFirstItemDeliveryComment(order) : undefined,
    payments: order.payments ?? [],
    outstanding: getOutstandingAmountOf(order) ?? getOrderOutstandingAmount(),
  });
};
