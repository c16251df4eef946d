/*
 * Tests, on a faked clock, which ticket opens by itself and which completed orders count as
 * upcoming. Small builders make records that share one set of showtimes, so a row in a table only
 * states what matters for its case.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { completedOrder } from "../order.fixture.ts";
import { isUpcomingCompletedOrder } from "./isUpcomingCompletedOrder.ts";
import { findTicketToOpen } from "./upcomingVisits.ts";

const at = (time: string) => `2026-03-01T${time}:00Z`;
/**
 * The 16:00 showtime is over at 18:10, the others at 22:10. Films end at 22:00, which is when a
 * ticket stops opening by itself.
 */
const relatedData = {
  films: [],
  showtimes: ["16:00", "19:00", "19:10", "21:00"].map((start) => ({
    id: start,
    schedule: {
      startsAt: at(start),
      filmEndsAt: at("22:00"),
      endsAt: at(start === "16:00" ? "18:10" : "22:10"),
    },
  })),
} as unknown as CompletedOrderRelatedData;

/**
 * The expiry is cleared first, so that only rows that give their own are judged by it.
 */
const toRecord = (id: string, fields: object): CompletedOrderRecord => ({
  order: completedOrder({ id, expiresAt: undefined, ...fields } as Partial<Order>),
  linkedOrders: [],
  relatedData,
});
const visit = (showtimeId: string, refundStatus = "NotRefunded") => ({
  showtimeId,
  tickets: [{ refundStatus }],
});
const bought = (time: string) => ({ number: "1", createdAt: at(time) });

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// With a lead of 15 minutes, a 19:00 showtime opens from 18:45 on, that minute included, until
// 22:00, that minute excluded. Orders without a transaction come last, then the earlier start
// wins, then the earlier purchase: "first" from 11:00 beats "second" from 12:00.
it.each([
  { at: "18:44", orders: { a: { showtimes: [visit("19:00")] } }, opened: undefined },
  { at: "18:45", orders: { a: { showtimes: [visit("19:00")] } }, opened: "a" },
  { at: "21:59", orders: { a: { showtimes: [visit("19:00")] } }, opened: "a" },
  { at: "22:00", orders: { a: { showtimes: [visit("19:00")] } }, opened: undefined },
  { at: "18:50", orders: { visited: { showtimes: [visit("19:00")] } }, opened: undefined },
  { at: "18:50", orders: { a: { showtimes: [visit("19:00", "Refunded")] } }, opened: undefined },
  {
    at: "19:00",
    orders: { late: { showtimes: [visit("19:10")] }, early: { showtimes: [visit("19:00")] } },
    opened: "early",
  },
  {
    at: "19:00",
    orders: {
      second: { showtimes: [visit("19:00")], transaction: bought("12:00") },
      first: { showtimes: [visit("19:00")], transaction: bought("11:00") },
      unpaid: { showtimes: [visit("19:00")], transaction: undefined },
    },
    opened: "first",
  },
])("at $at the app opens the ticket $opened", ({ at: time, orders, opened }) => {
  vi.setSystemTime(at(time));
  // The keys of a row become order ids, so the one named "visited" matches the list of visited
  // orders below.
  const records = Object.entries(orders).map(([id, fields]) => toRecord(id, fields));
  expect(findTicketToOpen(records, ["visited"], 15)?.id).toBe(opened);
});

const food = (collectionStatus: string, refundStatus = "NotRefunded") => ({
  showtimes: [],
  items: [{ collectionStatus, refundStatus }],
});

// The clock stands at 20:00. An expiry at 20:01 is enough without any showtime, while one at 19:59
// rules out even a 21:00 showtime. A showtime without a record counts as upcoming.
it.each([
  { order: { expiresAt: at("19:59"), showtimes: [visit("21:00")] }, isUpcoming: false },
  { order: { expiresAt: at("20:01"), showtimes: [] }, isUpcoming: true },
  { order: { showtimes: [visit("16:00")] }, isUpcoming: false },
  { order: { showtimes: [visit("21:00")] }, isUpcoming: true },
  { order: { showtimes: [visit("21:00", "Refunded")] }, isUpcoming: false },
  { order: { showtimes: [visit("unknown")] }, isUpcoming: true },
  { order: food("NotCollected"), isUpcoming: true },
  { order: food("Collected"), isUpcoming: false },
  { order: food("NotCollected", "Refunded"), isUpcoming: false },
])("$order is upcoming: $isUpcoming", ({ order, isUpcoming }) => {
  vi.setSystemTime(at("20:00"));
  // The result may be undefined, which counts as not upcoming.
  expect(isUpcomingCompletedOrder(toRecord("a", order)) ?? false).toBe(isUpcoming);
});
