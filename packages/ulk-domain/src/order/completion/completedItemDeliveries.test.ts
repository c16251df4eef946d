/*
 * Checks the list of food deliveries that a completed order and its child orders still have open,
 * and the prompt that asks the guest when to prepare food on hold. The clock stands still at 18:00
 * UTC, and the times in the cases lie before or after it. Small builders make deliveries, lines
 * and orders, and the list made from them is also the input of the prompt, so both are tested
 * together.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { EntityMap } from "../../records/EntityMap.ts";
import type {
  CompletedOrderItemDeliveryPreparationStatus,
  ItemDelivery,
  ItemShowtimeDeliveryWindow,
} from "../../sales-api/contract/deliveries.ts";
import type { Order, OrderItemLine } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { completedOrder, itemDelivery } from "../order.fixture.ts";
import {
  getCompletedOrderItemDeliveries,
  getItemPreparationPrompt,
} from "./completedItemDeliveries.ts";

/**
 * One hour before the frozen clock; the next two are one and three hours after it.
 */
const past = "2026-03-01T17:00:00Z";
const future = "2026-03-01T19:00:00Z";
const later = "2026-03-01T21:00:00Z";
// The dates are fixed, so with a real clock the cases would change their meaning as time goes by.
beforeEach(() => void vi.useFakeTimers({ now: Date.parse("2026-03-01T18:00:00Z") }));
afterEach(() => void vi.useRealTimers());

/**
 * The window and the showtime belong together: 60 minutes after the start at 19:00 gives 20:00,
 * which the first test expects.
 */
const records = {
  showtimes: new EntityMap(
    "Showtime",
    [{ id: "evening", schedule: { startsAt: future } } as Showtime],
    "id",
  ),
  itemShowtimeDeliveryWindows: new EntityMap<ItemShowtimeDeliveryWindow>(
    "ItemShowtimeDeliveryWindow",
    [{ id: "break", minutes: 60 }],
    "id",
  ),
};

type Status = CompletedOrderItemDeliveryPreparationStatus;
/**
 * The fields are spread last, so a preparation among them would replace the status and times
 * instead of being merged with them.
 */
const prepared = (
  method: ItemDelivery["method"],
  status: Status,
  fields: Partial<ItemDelivery> = {},
  times: { availableAt?: string; unavailableAt?: string } = {},
) => itemDelivery(method, { preparation: { status, ...times }, ...fields });
/**
 * Both ids must match the records above, or no start could be worked out from the window.
 */
const inWindow: Partial<ItemDelivery> = {
  schedule: { type: "ShowtimeDeliveryWindow", showtimeDeliveryWindowId: "break" },
  showtimeId: "evening",
};
const onRequest: Partial<ItemDelivery> = { schedule: { type: "OnRequest" } };

/**
 * Orders have no items and are still valid for three hours unless a case says otherwise.
 */
const order = (itemDeliveries: ItemDelivery[], fields: Partial<Order> = {}) =>
  completedOrder({ expiresAt: later, itemDeliveries, items: [], ...fields });
const list = (parent: Order, ...childOrders: Order[]) =>
  getCompletedOrderItemDeliveries({ order: parent, childOrders }, records);

const line = (fields: Partial<OrderItemLine>) =>
  ({ id: "line", type: "Normal", collectionStatus: "NotCollected", ...fields }) as OrderItemLine;

// Delivered food and electronic or postal deliveries are left out. Time alone doesn't set the
// order: "in the break" starts at 20:00, yet comes after the pickup "late" at 21:00. Likewise, the
// ready pickup comes before the ready in-seat delivery, though the child order has them the other
// way round.
it("lists what is missing, the most urgent first", () => {
  const parent = order([
    prepared("InSeatDelivery", "Requested", { id: "in the break", ...inWindow }),
    prepared("ServiceAreaPickup", "Requested", { id: "late" }, { availableAt: later }),
    prepared("ServiceAreaPickup", "Requested", { id: "early" }, { availableAt: future }),
    prepared("CustomLocationDelivery", "Delivered"),
    itemDelivery("ElectronicDelivery"),
    itemDelivery("PostalDelivery"),
  ]);
  const child = order(
    [
      prepared("InSeatDelivery", "Ready", { id: "on its way" }),
      prepared("ServiceAreaPickup", "Ready", { id: "ready" }),
      prepared("ServiceAreaPickup", "Cancelled", { id: "cancelled" }),
    ],
    { id: "child" },
  );
  const deliveries = list(parent, child);
  expect(deliveries.map(({ itemDelivery: { id } }) => id)).toEqual([
    "cancelled",
    "ready",
    "on its way",
    "early",
    "late",
    "in the break",
  ]);
  // Compares identity, not content: an entry must carry the very order it came from, here the
  // child and not its parent.
  expect(deliveries[0]?.order).toBe(child);
  expect(deliveries.at(-1)?.startsAt).toEqual(new Date("2026-03-01T20:00:00Z"));
});

// An undefined status means that the pickup isn't listed at all, and then the number of lines is
// undefined too. In the package case two lines count: the collected one, which stays with its open
// delivery, and the package, which is linked only through the item inside it. The line of the
// other delivery doesn't.
it.each([
  { when: "it has no items", items: [], status: undefined },
  {
    when: "all is collected",
    items: [line({ deliveryId: "counter", collectionStatus: "Collected" })],
    status: undefined,
  },
  {
    when: "a package with its items isn't",
    items: [
      line({ deliveryId: "counter", collectionStatus: "Collected" }),
      line({ type: "Package", items: [{ itemId: "popcorn", deliveryId: "counter" }] }),
      line({ deliveryId: "other" }),
    ],
    status: "Active",
    lines: 2,
  },
  {
    when: "the order is over",
    items: [line({ deliveryId: "counter" })],
    expiresAt: past,
    status: "Expired",
    lines: 1,
  },
])("a counter pickup is $status when $when", ({ items, expiresAt = later, status, lines }) => {
  const [details] = list(
    order([itemDelivery("CounterPickup", { id: "counter" })], { items, expiresAt }),
  );
  expect(details?.status).toBe(status);
  expect(details?.itemLines.length).toBe(lines);
});

/**
 * Its deliveryId ties it to the delivery under test, which gets the id "food" in each case.
 */
const refunded = line({ deliveryId: "food", refundStatus: "Refunded" });
/**
 * Has no delivery; it only keeps the order from being refunded as a whole.
 */
const kept = line({ refundStatus: "NotRefunded" });

// The last two cases differ just in the kept line. If everything is refunded, cancelled food shows
// as Refunded; if something else was kept, the cancellation itself is what the guest sees.
it.each([
  { what: "food to collect", delivery: itemDelivery("CounterPickup"), status: "Refunded" },
  { what: "food on hold", delivery: prepared("ServiceAreaPickup", "OnHold"), status: "Refunded" },
  {
    what: "a whole order, whose food is cancelled with it",
    delivery: prepared("InSeatDelivery", "Cancelled"),
    status: "Refunded",
  },
  {
    what: "food that the cinema couldn't make",
    delivery: prepared("InSeatDelivery", "Cancelled"),
    others: [kept],
    status: "Cancelled",
  },
])("$what is $status after a refund", ({ delivery, others = [], status }) => {
  // Without showtimes, the order consists of nothing but the lines of the case.
  const deliveries = list(
    order([{ ...delivery, id: "food" }], { items: [refunded, ...others], showtimes: [] }),
  );
  expect(deliveries.map((details) => details.status)).toEqual([status]);
  expect(getItemPreparationPrompt(deliveries)).toBeUndefined();
});

// The cast gets a made-up status past the type check. The call is wrapped in a function because
// building the list is what throws.
it("fails for a status that nobody knows", () =>
  expect(() => list(order([prepared("InSeatDelivery", "Burnt" as Status)]))).toThrow("'Burnt'"));

const pickup = (availableAt?: string) =>
  prepared("ServiceAreaPickup", "OnHold", {}, { availableAt });
const toSeat = (availableAt: string, unavailableAt?: string) =>
  prepared("InSeatDelivery", "OnHold", onRequest, { availableAt, unavailableAt });
/**
 * Already requested, so its earlier time must not count in the prompt.
 */
const requested = prepared("ServiceAreaPickup", "Requested", {}, { availableAt: past });

// Only food on hold counts, and the earliest start is shown. With food at 21:00 and 19:00 and the
// clock at 18:00, the answer is 19:00 and tooEarly. It is tooLate only when no food can be made
// any more: a pickup without an end, or one end at 19:00, keeps the prompt startable.
it.each([
  { when: "the earliest food can start", deliveries: [toSeat(future), pickup(past)], at: past },
  {
    when: "the kitchen takes none yet",
    deliveries: [requested, toSeat(later), pickup(future)],
    at: future,
    status: "tooEarly",
  },
  {
    when: "the kitchen takes none any more",
    deliveries: [toSeat(past, past)],
    at: past,
    status: "tooLate",
  },
  { when: "some can still be made", deliveries: [toSeat(past, past), pickup(past)], at: past },
  {
    when: "the latest end is to come",
    deliveries: [toSeat(past, past), toSeat(past, future)],
    at: past,
  },
])("asks when to prepare food: $status when $when", ({ deliveries, at, status = "startable" }) =>
  expect(getItemPreparationPrompt(list(order(deliveries)))).toMatchObject({
    status,
    availableAt: new Date(at),
  }),
);

// The last case has the same pickup that is startable in a valid order, so the expiry alone makes
// the prompt go away.
it.each([
  { when: "none is on hold", deliveries: [requested] },
  { when: "no time is known", deliveries: [pickup()] },
  { when: "its order is over", deliveries: [pickup(past)], expiresAt: past },
])("doesn't ask when to prepare food when $when", ({ deliveries, expiresAt = later }) =>
  expect(getItemPreparationPrompt(list(order(deliveries, { expiresAt })))).toBeUndefined(),
);
