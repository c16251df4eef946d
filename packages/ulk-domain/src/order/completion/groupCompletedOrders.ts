import { hasFilmEnded } from "../../browsing/showtimeTimes.ts";
import type { EntityMap } from "../../records/EntityMap.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { isOrderFullyRefunded } from "../contents/completedOrders.ts";
import { countOrderTickets } from "../contents/orderTickets.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";

export const CompletedOrderListType = { Active: "Active", Expired: "Expired" } as const;
export type CompletedOrderListType = keyof typeof CompletedOrderListType;

/** One entry in a list of orders. */
export interface CompletedOrderListGroup {
  parentOrder: Order;
  /** What was added to it. */
  childOrders: Order[];
  /** The ticket that the guest needs next. */
  isUpNext: boolean;
}

/** When the first showtime starts, or until when an order without one can be used. */
const getSortTime = (order: Order, showtimes: EntityMap<Showtime>) => {
  const starts = isStandardOrder(order)
    ? (order.showtimes ?? []).map(({ showtimeId }) =>
        Date.parse(showtimes.get(showtimeId).schedule.startsAt),
      )
    : [];
  // An order without an end comes after all others, without confusing their sorting.
  return starts.length > 0 ? Math.min(...starts) : Date.parse(order.expiresAt) || 0;
};

/** Such an order stays in the list for some hours after the film. */
const isVisitOver = (order: Order, showtimes: EntityMap<Showtime>) =>
  isOrderFullyRefunded(order) ||
  (order.showtimes ?? []).every(({ showtimeId }) => hasFilmEnded(showtimes.get(showtimeId)));

const groupWithChildren = (orders: readonly Order[]): CompletedOrderListGroup[] => {
  const ids = new Set(orders.map(({ id }) => id));
  const isChild = (order: Order) =>
    isStandardOrder(order) && Boolean(order.parentOrderId) && ids.has(order.parentOrderId!);
  const children = orders.filter(isChild);
  return orders
    .filter((order) => !isChild(order))
    .map((parentOrder) => ({
      parentOrder,
      childOrders: children.filter(({ parentOrderId }) => parentOrderId === parentOrder.id),
      isUpNext: false,
    }));
};

/**
 * Orders as a list shows them. Active ones are grouped with what was added to them: first the ticket
 * for the next showtime, then the food that can be collected, then the other tickets.
 */
export const groupCompletedOrders = (
  orders: readonly Order[],
  { showtimes }: { showtimes: EntityMap<Showtime> },
  { listType, maximumOrders }: { listType: CompletedOrderListType; maximumOrders?: number },
): CompletedOrderListGroup[] => {
  if (listType === CompletedOrderListType.Expired)
    return orders
      .slice(0, maximumOrders)
      .map((parentOrder) => ({ parentOrder, childOrders: [], isUpNext: false }));

  const groups = groupWithChildren(orders).map((group) => ({
    group,
    time: getSortTime(group.parentOrder, showtimes),
    hasTickets: countOrderTickets(group.parentOrder) > 0,
    isOver: isVisitOver(group.parentOrder, showtimes),
  }));
  const [next, ...later] = groups
    .filter(({ hasTickets }) => hasTickets)
    // A ticket that is refunded, or whose film has ended, must not hide the one that the guest needs next.
    .toSorted((one, other) => Number(one.isOver) - Number(other.isOver) || one.time - other.time)
    .map(({ group }) => group);
  const withoutTickets = groups
    .filter(({ hasTickets }) => !hasTickets)
    .toSorted((one, other) => other.time - one.time)
    .map(({ group }) => group);
  const sorted = next ? [{ ...next, isUpNext: true }, ...withoutTickets, ...later] : withoutTickets;
  return sorted.slice(0, maximumOrders);
};
