/*
 * Decides whether an order still lies ahead, by the first criterion that it offers: its own
 * expiry, then uncollected items, then its showtimes.
 */
import { hasPassed } from "../../records/hasPassed.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import { CollectionStatus } from "../../sales-api/contract/orders.ts";
import type { OrderShowtime } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";

/**
 * Without the check of the length, an empty list would count as refunded, as every() is true for
 * it.
 */
export const areAllTicketsRefunded = ({ tickets }: Pick<OrderShowtime, "tickets">) =>
  Boolean(tickets?.length) &&
  tickets.every(({ refundStatus }) => refundStatus === RefundStatus.Refunded);

/** Whether the guest may still need the order at the cinema. */
export const isUpcomingCompletedOrder = ({ order, relatedData }: CompletedOrderRecord) => {
  if (order.expiresAt) return !hasPassed(order.expiresAt);
  if (!order.showtimes?.length)
    return getOrderItemLines(order, true).some(
      ({ collectionStatus }) => collectionStatus === CollectionStatus.NotCollected,
    );
  // One showtime that hasn't ended and has a ticket left is enough, even if the others are over.
  return order.showtimes.some((orderShowtime) => {
    const showtime = relatedData.showtimes.find(({ id }) => id === orderShowtime.showtimeId);
    return !hasPassed(showtime?.schedule.endsAt) && !areAllTicketsRefunded(orderShowtime);
  });
};
