/*
 * Checks what a completed order is worth at a given time, and how orders stored one by one are
 * joined into a visit. The state tests set a fake clock, build a record around one order and send
 * it through selectCompletedOrderData before computing the state, as the computation needs the
 * indexed records. The joining tests start from a list of records and look at the parent, the
 * children and the related records that come out.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { completedOrder, itemDelivery, setOrderSettings } from "../order.fixture.ts";
import { selectCompletedOrderData } from "./completedOrderData.ts";
import { computeCompletedOrderState } from "./completedOrderState.ts";
import { isUpcomingCompletedOrder } from "./isUpcomingCompletedOrder.ts";
import { joinStoredOrders } from "./joinStoredOrders.ts";
import { selectOrderList } from "./selectOrderList.ts";

/**
 * All times lie on one day in UTC, so the cases can be compared by their hours alone.
 */
const at = (time: string) => `2026-03-01T${time}:00Z`;
const showtime = (id: string, start: string, end: string) => ({
  id,
  filmId: "ferry",
  schedule: { startsAt: at(start), filmEndsAt: at(end) },
});
/**
 * The late showtime comes first here, and also in the orders below, so a result that begins with
 * the early one proves the sorting.
 */
const relatedData = {
  showtimes: [showtime("late", "20:00", "22:00"), showtime("early", "17:00", "19:00")],
  films: [{ id: "ferry" }],
} as unknown as CompletedOrderRelatedData;

const recordOf = (order: Order, data = relatedData): CompletedOrderRecord => ({
  order,
  linkedOrders: [],
  relatedData: data,
});

// The fake timers have to be on before a case sets the system time. With the admitting duration of
// 20, the case at 16:50 is already admitting for 17:00, while the one at 16:00 is still pending.
beforeEach(() => {
  vi.useFakeTimers();
  setOrderSettings({ admittingDuration: 20 });
});
afterEach(() => void vi.useRealTimers());

/**
 * The same shape serves as a ticket and as an item, with only the field under test changed.
 */
const kept = { refundStatus: "NotRefunded", collectionStatus: "NotCollected" };
const refunded = { ...kept, refundStatus: "Refunded" };
const collected = { ...kept, collectionStatus: "Collected" };
const visit = (showtimeId: string, ticket = kept) => ({ showtimeId, tickets: [ticket] });
const both = [visit("late"), visit("early")];
const pickup = (status: string) =>
  itemDelivery("ServiceAreaPickup", { preparation: { status } as never });

// The order expires at 23:00 unless a case says otherwise. At 22:30 both films have ended, so the
// current showtime falls back to the last one, yet the order is still active; at 23:30 only the
// order status has changed. A single refunded showtime makes the whole order refunded, though the
// late one stays current. Collected items count as collected only in a standard order whose
// prepared deliveries are delivered too, so the gift shop order stays active until it expires.
it.each([
  { at: "16:00", order: { showtimes: both }, status: "active", current: "early pending" },
  { at: "16:50", order: { showtimes: both }, status: "active", current: "early admittingNow" },
  { at: "17:00", order: { showtimes: both }, status: "active", current: "early nowPlaying" },
  { at: "19:00", order: { showtimes: both }, status: "active", current: "late pending" },
  { at: "22:30", order: { showtimes: both }, status: "active", current: "late expired" },
  { at: "23:30", order: { showtimes: both }, status: "expired", current: "late expired" },
  {
    at: "16:00",
    order: { showtimes: [visit("late"), visit("early", refunded)] },
    status: "refunded",
    current: "late pending",
  },
  {
    at: "16:00",
    order: { showtimes: both, booking: { id: "booking", mode: "Unpaid" } },
    status: "unpaid",
    current: "early pending",
  },
  { at: "16:00", order: { items: [kept, collected] }, status: "active" },
  { at: "16:00", order: { items: [refunded] }, status: "refunded" },
  {
    at: "16:00",
    order: { items: [collected], itemDeliveries: [pickup("Ready")] },
    status: "active",
  },
  {
    at: "16:00",
    order: { items: [collected], itemDeliveries: [pickup("Delivered")] },
    status: "collected",
  },
  { at: "16:00", order: { items: [collected], type: "GiftShop" }, status: "active" },
  { at: "23:30", order: { items: [collected], type: "GiftShop" }, status: "expired" },
])("is $status at $at with $order", ({ at: time, order, status, current }) => {
  vi.setSystemTime(at(time));
  // The fields of the case come last, so that it can replace the paid booking.
  const fields = { booking: { id: "booking", mode: "Paid" }, expiresAt: at("23:00"), ...order };
  const record = recordOf(completedOrder(fields as unknown as Partial<Order>));
  const { orderStatus, currentShowtime } = computeCompletedOrderState(
    selectCompletedOrderData(record),
  );
  const { showtime: one, status: showtimeStatus } = currentShowtime ?? {};
  expect(orderStatus).toBe(status);
  // Orders of only items have no current showtime, so both sides are undefined there.
  expect(one && `${one.id} ${showtimeStatus}`).toBe(current);
});

it("doesn't know the state of a subscription", () =>
  expect(() =>
    computeCompletedOrderState(
      selectCompletedOrderData(recordOf(completedOrder({ type: "Subscription" }))),
    ),
  ).toThrow("Cannot get CompletedOrderState for unsupported order type 'Subscription'."));

const ticket = completedOrder({ id: "ticket" });
const food = completedOrder({ id: "food", parentOrderId: "ticket" });
const more = completedOrder({ id: "more", parentOrderId: "ticket" });
const foreign = completedOrder({ id: "foreign" });
const withItem = (id: string) => ({ items: [{ id }] }) as unknown as CompletedOrderRelatedData;

// The search starts from the food, not the ticket. The parent is found whether it is stored as a
// record of its own or has the food as a linked order. In the last case the ticket isn't stored:
// the food then stands as the parent, and its sibling isn't taken for a child.
it.each([
  {
    records: [recordOf(ticket), recordOf(foreign), recordOf(food, withItem("cola"))],
    parentId: "ticket",
    children: ["food"],
  },
  {
    records: [{ ...recordOf(ticket), linkedOrders: [{ order: food }] }],
    parentId: "ticket",
    children: ["food"],
  },
  { records: [recordOf(food), recordOf(more)], parentId: "food", children: [] },
])("finds the orders of $parentId on the phone", ({ records, parentId, children }) => {
  const record = joinStoredOrders(records, "food");
  const data = selectCompletedOrderData(record!);
  expect(data.order.id).toBe(parentId);
  expect(data.childOrders.map(({ id }) => id)).toEqual(children);
});

// The item comes from the record of the food and the film from that of the ticket, so both must
// have been merged.
it("has the related records of all stored orders of the visit", () => {
  const records = [recordOf(ticket), recordOf(foreign), recordOf(food, withItem("cola"))];
  const data = selectCompletedOrderData(joinStoredOrders(records, "ticket")!);
  expect(data.relatedData.items.has("cola")).toBe(true);
  expect(data.relatedData.films.has("ferry")).toBe(true);
  expect(joinStoredOrders(records, "unknown")).toBeUndefined();
});

it("keeps a paid ticket whose film, or even showtime, the server has left out", () => {
  const order = completedOrder({
    showtimes: both,
    expiresAt: undefined,
  } as unknown as Partial<Order>);
  // The first round lacks only the film, the second the showtimes as well.
  for (const showtimes of [relatedData.showtimes, []]) {
    const record = recordOf(order, { ...relatedData, films: [], showtimes });
    expect(isUpcomingCompletedOrder(record)).toBe(true);
    expect(selectOrderList([record]).orders).toEqual([order]);
    const { currentShowtime } = computeCompletedOrderState(selectCompletedOrderData(record));
    expect(currentShowtime?.film.title.text).toBe("");
  }
});

it.each(["first", "last"])("takes the ticket's own records where it was stored %s", (place) => {
  const withHall = (hall: string) =>
    ({ screens: [{ id: "hall", name: hall }] }) as unknown as CompletedOrderRelatedData;
  // Both records have a screen with the same id but another name, which shows whose version ends
  // up last in the joined list. Reversing the records must not change that.
  const records = [recordOf(ticket, withHall("Saal 2")), recordOf(food, withHall("Saal 1"))];
  const joined = joinStoredOrders(place === "first" ? records : records.toReversed(), "ticket");
  expect(joined?.relatedData.screens.at(-1)).toMatchObject({ name: "Saal 2" });
});
