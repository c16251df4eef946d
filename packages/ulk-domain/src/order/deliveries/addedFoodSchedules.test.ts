/*
 * Checks when food added to a completed order is prepared at once and when it waits for the
 * guest's request, both for food brought to the seat and for pickups in the service area. The
 * clock is frozen, so that times just before and after it decide what has started. Small builders
 * make orders and showtimes with such times, and two tables of cases pass them to the functions.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { completedOrder, itemDelivery } from "../order.fixture.ts";
import {
  chooseInSeatDeliverySchedule,
  chooseServiceAreaPickupSchedule,
} from "./addedFoodSchedules.ts";

/**
 * One minute either side of the frozen 18:00, so `before` has passed and `after` hasn't.
 */
const before = "2026-03-01T17:59:00Z";
const after = "2026-03-01T18:01:00Z";
beforeEach(() => void vi.useFakeTimers({ now: Date.parse("2026-03-01T18:00:00Z") }));
afterEach(() => void vi.useRealTimers());

/**
 * The cast allows a showtime with nothing but its times. Without `windowStartsAt` it has no window
 * for deliveries to the seat.
 */
const showtime = (startsAt: string, windowStartsAt?: string) =>
  ({
    schedule: {
      startsAt,
      inSeatItemDelivery: windowStartsAt && { startsAt: windowStartsAt, endsAt: after },
    },
  }) as Showtime;

const orderWith = (...itemDeliveries: ItemDelivery[]) => completedOrder({ itemDeliveries });
const requested = (method: ItemDelivery["method"], availableAt?: string) =>
  itemDelivery(method, { preparation: { status: "Requested", availableAt } });
/**
 * Its time has passed, but the hold must still win over that.
 */
const onHold = (method: ItemDelivery["method"]) =>
  itemDelivery(method, {
    schedule: { type: "OnRequest" },
    preparation: { status: "OnHold", availableAt: before },
  });

const served = orderWith(requested("InSeatDelivery", before));
/**
 * One of its two times is still to come, and all must have passed for the service to have started.
 */
const notServed = orderWith(
  requested("InSeatDelivery", before),
  requested("InSeatDelivery", after),
);
/**
 * A list without times doesn't count as started, although `every` would be true for it.
 */
const unknown = orderWith(requested("InSeatDelivery"));

// Either all orders must be served, or the showtime and its window must both have started: a
// window from 17:59 isn't enough for a film at 18:01.
it.each([
  { when: "all orders are served", order: served, children: [served], type: "Immediate" },
  {
    when: "a child order isn't served yet",
    order: served,
    children: [notServed],
    type: "OnRequest",
  },
  { when: "no time is known", order: unknown, children: [], type: "OnRequest" },
  {
    when: "showtime and window have started",
    order: unknown,
    children: [],
    at: showtime(before, before),
    type: "Immediate",
  },
  {
    when: "only the window has started",
    order: unknown,
    children: [],
    at: showtime(after, before),
    type: "OnRequest",
  },
  {
    when: "other food is on hold",
    order: served,
    children: [orderWith(onHold("InSeatDelivery"))],
    at: showtime(before, before),
    type: "OnRequest",
  },
])("brings food to the seat: $type when $when", ({ order, children, at, type }) =>
  expect(chooseInSeatDeliverySchedule(order, children, at)).toEqual({ type }),
);

it("brings food to the seat at once when delivery on request is disabled", () =>
  expect(chooseInSeatDeliverySchedule(unknown, [], undefined, true).type).toBe("Immediate"));

// A single served order is enough here, unlike at the seat. `unknown` has no pickups at all, so
// the child order decides the first case.
it.each([
  {
    when: "one of the orders is served",
    orders: [unknown, orderWith(requested("ServiceAreaPickup", before))],
    type: "Immediate",
  },
  { when: "the showtime has started", orders: [unknown], at: showtime(before), type: "Immediate" },
  {
    when: "no time is known",
    orders: [orderWith(requested("ServiceAreaPickup"))],
    type: "OnRequest",
  },
  {
    when: "other food is on hold",
    orders: [orderWith(onHold("ServiceAreaPickup"))],
    at: showtime(before),
    type: "OnRequest",
  },
])("prepares a pickup: $type when $when", ({ orders: [order = unknown, ...children], at, type }) =>
  expect(chooseServiceAreaPickupSchedule(order, children, at)).toEqual({ type }),
);
