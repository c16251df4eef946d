/*
 * Checks how completed orders are grouped and sorted for display. Each case names its orders by id
 * and gives their fields; the resulting groups are written as short strings and compared as a
 * whole, so position, children and the mark for the next visit are tested at once.
 */
import { expect, it } from "vitest";
import { EntityMap } from "../../records/EntityMap.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { completedOrder } from "../order.fixture.ts";
import { groupCompletedOrders } from "./groupCompletedOrders.ts";

const at = (day: number) => `2026-03-0${day}T19:00:00Z`;
/**
 * Only "seen" has an end of the film, and one that has passed by the real clock, as no fake time
 * is set.
 */
const showtimes = new EntityMap(
  "Showtime",
  [
    { id: "seen", schedule: { startsAt: at(1), filmEndsAt: "2026-01-01T00:00:00Z" } },
    ...[1, 2, 3].map((day) => ({ id: `${day}`, schedule: { startsAt: at(day) } })),
  ] as Showtime[],
  "id",
);

const order = (id: string, fields: object) => completedOrder({ id, ...fields } as Partial<Order>);
const visit = (...days: (number | "seen")[]) => ({
  showtimes: days.map((day) => ({ showtimeId: `${day}`, seats: [], tickets: [{}] })),
});
/**
 * Keeps only the first showtime of the visit.
 */
const refunded = ({ showtimes: [showtime] }: ReturnType<typeof visit>) => ({
  showtimes: [{ ...showtime, tickets: [{ refundStatus: "Refunded" }] }],
});
const food = (day: number, parentOrderId?: string) => ({
  showtimes: [],
  expiresAt: at(day),
  parentOrderId,
});

// In the first case "next" has showtimes on days 3 and 1 and is placed by day 1, ahead of "middle"
// on day 2. The food follows it with day 2 before day 1, the reverse of the tickets. With room for
// two, the later ticket is dropped and not the food.
it.each([
  {
    rule: "the next showtime first, then food, the latest first, then later showtimes",
    orders: {
      later: visit(3),
      popcorn: food(1),
      next: visit(3, 1),
      tea: food(2),
      middle: visit(2),
    },
    shown: ["next!", "tea", "popcorn", "middle", "later"],
  },
  {
    rule: "orders of the same time as they came",
    orders: { a: visit(2), b: visit(2), c: food(1), d: food(1) },
    shown: ["a!", "c", "d", "b"],
  },
  {
    rule: "tickets last that are refunded, or whose film has ended",
    orders: {
      refunded: refunded(visit(1)),
      seen: visit("seen"),
      late: visit(3),
      food: food(1),
      next: visit(2),
    },
    shown: ["next!", "food", "late", "refunded", "seen"],
  },
  {
    rule: "food with the ticket that it was added to",
    orders: { extra: food(1, "ticket"), ticket: visit(1), more: food(1, "ticket") },
    shown: ["ticket! extra more"],
  },
  {
    rule: "food by itself if its ticket is missing, and nothing as next",
    orders: { extra: food(1, "elsewhere") },
    shown: ["extra"],
  },
  {
    rule: "as many as there is room for",
    orders: { food: food(3), late: visit(2), next: visit(1) },
    maximumOrders: 2,
    shown: ["next!", "food"],
  },
  {
    rule: "past orders one by one, as they came",
    listType: "Expired" as const,
    orders: { late: visit(2), extra: food(1, "late"), early: visit(1) },
    shown: ["late", "extra", "early"],
  },
])("shows $rule", ({ orders, shown, listType, maximumOrders }) => {
  // Object.entries keeps the order in which these ids are written, which stands for the order in
  // which they came.
  const list = Object.entries(orders).map(([id, fields]) => order(id, fields));
  const groups = groupCompletedOrders(
    list,
    { showtimes },
    {
      listType: listType ?? "Active",
      maximumOrders,
    },
  );
  // An exclamation mark stands for the next visit, and child ids follow their parent: "ticket!
  // extra more" is one group with two children.
  const names = groups.map(({ parentOrder, childOrders, isUpNext }) =>
    [`${parentOrder.id}${isUpNext ? "!" : ""}`, ...childOrders.map(({ id }) => id)].join(" "),
  );
  expect(names).toEqual(shown);
});
