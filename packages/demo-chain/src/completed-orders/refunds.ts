/*
 * Refunds a whole completed order. The current state decides whether a refund is possible; the
 * stored order is then marked as refunded, the refund is recorded for the member, and the seats
 * are given back.
 */
import type { Order } from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import { total } from "../chain/money.ts";
import { operations, refuse } from "../chain/operations.ts";
import { check, record } from "../chain/shapes.ts";
import { recordRefund } from "../members/recordPurchase.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { completedOrder } from "../orders/orders.ts";
import { replaceSeats } from "../orders/seatHolds.ts";
import { linesOf, orderNow } from "./state.ts";

const codes = {
  AlreadyCollected: 19000,
  ShowtimeRefundWindowEnded: 19001,
  AlreadyRefunded: 19003,
  NonRefundableOrderLines: 19006,
  OrderExpired: 16300,
};

/**
 * Reasons of the order itself come first, then those of its lines, where food in preparation wins
 * over a closed window. Anything else, such as open child orders, ends in 19006 if no line gives
 * one of these two reasons.
 */
const refusalOf = (order: Order) => {
  const reason = order.refundAvailability?.unavailableReason;
  if (reason === "AlreadyRefunded" || reason === "OrderExpired") return codes[reason];
  const reasons = linesOf(order).map((line) => line.refundAvailability.unavailableReason);
  if (reasons.includes("ItemDeliveryPreparationStarted")) return codes.AlreadyCollected;
  if (reasons.includes("ShowtimeRefundWindowEnded")) return codes.ShowtimeRefundWindowEnded;
  return codes.NonRefundableOrderLines;
};

const refunded = <T extends object>(line: T) => ({ ...line, refundStatus: "Refunded" as const });

/**
 * Only the changed fields. The booking fee is left out of the sum, as it isn't refundable.
 */
const refund = (order: Order): Partial<Order> => ({
  showtimes: order.showtimes.map((showtime) => ({
    ...showtime,
    tickets: showtime.tickets.map(refunded),
  })),
  items: order.items.map(refunded),
  tip: order.tip && refunded(order.tip),
  totalRefunded: total(...linesOf(order).map((line) => line.price), order.tip?.amount),
});

export const refundOperations = operations({
  "POST orders/completed/{orderId}/refunds/full": ({ chain, path, body }) => {
    check(body, record({}));
    const entry = completedOrder(chain, path.orderId);
    const before = entry.order;
    const order = orderNow(chain, before);
    if (!order.refundAvailability?.isAvailable) throw refuse(refusalOf(order));
    // The stored order is changed, not the computed one, so that states which depend on the time
    // aren't saved.
    saveOrder(chain, entry, refund(before));
    // This has to follow the save: it compares the order before and after it.
    recordRefund(chain, entry.memberId, before, entry.order);
    // No new seats are passed, so the old ones become free.
    for (const { showtimeId, seats } of order.showtimes) {
      const showtime = findShowtime(chain, showtimeId);
      if (showtime) replaceSeats(chain, showtime, order.id, seats, []);
    }
  },
});
