import type { Order, OrderCompletion, OrderType } from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { found, operations, Refusal } from "../chain/operations.ts";
import { hour, toUtcText } from "../chain/time.ts";
import { startPreparation } from "../items/preparation.ts";
import { recordPurchase } from "../members/recordPurchase.ts";
import { outstandingAmount } from "../orders/orderResponse.ts";
import { findOrder } from "../orders/orders.ts";
import type { OrderEntry } from "../orders/orders.ts";
import { spendRedemptions } from "../redemptions/spend.ts";
import { ticketTypesById } from "../tickets/ticketTypes.ts";
import { reportedStatus } from "./reportedStatus.ts";
import type { Decision } from "./reportedStatus.ts";
import { spendMemberBalance } from "./memberBalance.ts";

/** How long an order can be changed after its last showtime, or after completion without one. */
const hoursAfterVisit = 4;

/** By order id: how the last attempt to complete the order went. */
const completionsOf = perChain(() => new Map<string, Decision<"Completed" | "Failed">>());

const hasContent: Record<OrderType, (order: Order) => boolean> = {
  Standard: ({ showtimes, items }) =>
    items.length > 0 || showtimes.some(({ tickets }) => tickets.length > 0),
  GiftShop: ({ items }) => items.length > 0,
  Subscription: ({ subscription }) => subscription !== undefined,
};

/** With numbered seats, each guest needs a seat and a ticket for its area. */
const hasTicketForEachSeat = (
  chain: Chain,
  { showtimeId, seats, tickets }: Order["showtimes"][number],
) => {
  if (!findShowtime(chain, showtimeId)?.isAllocatedSeating) return seats.length === 0;
  const places = tickets.flatMap((line) => {
    const guests: { ticketTypeId: string }[] = line.tickets ?? [line];
    return guests.map(({ ticketTypeId }) => ticketTypesById.get(ticketTypeId)?.areaCategoryId);
  });
  return (
    places.length === seats.length &&
    seats.every(
      ({ areaCategoryId: area }) =>
        places.filter((one) => one === area).length ===
        seats.filter((one) => one.areaCategoryId === area).length,
    )
  );
};

/** Why the order can't be completed yet, or undefined. */
const findProblem = (chain: Chain, order: Order) => {
  if (!hasContent[order.type](order)) return "The order is empty.";
  if (!order.showtimes.every((showtime) => hasTicketForEachSeat(chain, showtime)))
    return "Seats and tickets do not match.";
  if (order.itemDeliveries.some(({ seats }) => seats?.length === 0))
    return "A food delivery has no seat.";
  const due = outstandingAmount(order);
  if (order.booking.mode === "Paid" && due !== 0)
    return `The order has an unpaid balance of ${due}.`;
  return undefined;
};

const endOfVisit = (chain: Chain, { showtimes, parentOrderId = "" }: Order) => {
  const parent = findOrder(chain, parentOrderId)?.order;
  if (parent) return parent.expiresAt;
  const ends = showtimes.flatMap(
    ({ showtimeId }) => findShowtime(chain, showtimeId)?.schedule.endsAt ?? [],
  );
  const last = Math.max(chain.now(), ...ends.map((end) => Date.parse(end)));
  return toUtcText(last + hoursAfterVisit * hour);
};

/**
 * Marks the order as completed, with everything that happens only once. What changes later, such as
 * refunds, is calculated when the order is read.
 */
const sell = (chain: Chain, entry: OrderEntry) => {
  const { order } = entry;
  spendMemberBalance(chain, order);
  spendRedemptions(chain, order);
  recordPurchase(chain, entry.memberId, order);
  entry.order = {
    ...order,
    status: "Completed",
    expiresAt: endOfVisit(chain, order),
    itemDeliveries: startPreparation(chain, order),
  };
};

/** Completes an order, or returns why it can't be completed. */
export const completeOrder = (chain: Chain, entry: OrderEntry) => {
  if (entry.order.status === "Completed") return undefined;
  const problem = findProblem(chain, entry.order);
  if (problem) return problem;
  sell(chain, entry);
  completionsOf(chain).set(entry.order.id, { status: "Completed", requestCount: 0 });
  return undefined;
};

/** After a web payment: completes the order, or reports to the app that this failed. */
export const completePaidOrder = (chain: Chain, entry: OrderEntry) => {
  if (completeOrder(chain, entry))
    completionsOf(chain).set(entry.order.id, { status: "Failed", requestCount: 0 });
};

export const completionOperations = operations({
  "POST orders/{orderId}/completion": ({ chain, path }): OrderCompletion => {
    const entry = found(findOrder(chain, path.orderId), "order");
    const problem = completeOrder(chain, entry);
    if (problem) throw new Refusal(400, { message: problem });
    return { orderId: entry.order.id, status: "Completed" };
  },

  "GET orders/{orderId}/completion": ({ chain, path }): OrderCompletion => {
    const { order } = found(findOrder(chain, path.orderId), "order");
    const completion = found(completionsOf(chain).get(order.id), "completion");
    return { orderId: order.id, status: reportedStatus(chain, completion) };
  },
});
