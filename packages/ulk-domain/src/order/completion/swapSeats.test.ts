/*
 * Tests the steps of a seat swap: the reason shown when it isn't possible, the limits of the seat
 * map, the order in which seats are sent, and the error when the server can't be reached. The
 * first three use plain objects cast to the contract types, holding just the fields that the
 * functions read; the last runs against a demo server.
 */
import { findShowtime, startDemoChain } from "demo-chain/server";
import { afterAll, expect, it } from "vitest";
import type { OrderShowtime, SeatSwapUnavailableReason } from "../../sales-api/contract/orders.ts";
import type { OrderSeat } from "../../sales-api/contract/seats.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { startBookings } from "../booking.fixture.ts";
import {
  alignSeatsWithReservedSeats,
  getSwapSeatsMapData,
  getSwapSeatsUnavailableReason,
  swapSeats,
} from "./swapSeats.ts";
import type { SwapSeatsHall } from "./swapSeats.ts";

const showtimeUntil = (endsAt: string, fields: Partial<Showtime> = {}) =>
  ({ schedule: { endsAt }, ...fields }) as Showtime;
/**
 * The end lies far ahead because these tests run on the real clock.
 */
const running = showtimeUntil("2999-01-01T00:00:00Z");

// A server that says yes is overruled by a showtime that is missing, sold out or over, since those
// are checked first. "OrderRefunded" has no reason of its own and becomes "Other".
it.each<{ says: SeatSwapUnavailableReason | "yes"; showtime?: Showtime; reason?: string }>([
  { says: "yes", showtime: running },
  { says: "yes", reason: "FailedToLoadData" },
  { says: "yes", showtime: { ...running, isSoldOut: true }, reason: "ShowtimeSoldOut" },
  { says: "yes", showtime: showtimeUntil("2020-01-01T00:00:00Z"), reason: "ShowtimeEnded" },
  { says: "PackageTickets", showtime: running, reason: "OrderIncludesPackageTickets" },
  { says: "InSeatDeliveryItems", showtime: running, reason: "OrderIncludesInSeatDeliveryItems" },
  { says: "NotEnabled", showtime: running, reason: "NotEnabled" },
  { says: "OrderRefunded", showtime: running, reason: "Other" },
])("the server says $says: $reason", ({ says, showtime, reason }) => {
  const isAvailable = says === "yes";
  const unavailableReason = isAvailable ? "NotApplicable" : says;
  const seatSwapStatus = { isAvailable, unavailableReason };
  expect(getSwapSeatsUnavailableReason({ seatSwapStatus } as OrderShowtime, showtime)).toBe(reason);
});

/**
 * The first letter of a seat ID is its area: "s1 b1" gives one seat in s and one in b.
 */
const seatsOf = (ids: string) =>
  ids.split(" ").map((seatId) => ({ seatId, areaCategoryId: seatId[0] }) as OrderSeat);

it("allows as many seats in each area as the order has there", () => {
  // The order has no seat in "l", which must still get a limit of 0 instead of none.
  const hall = { areaCategories: ["s", "b", "l"].map((id) => ({ id })) } as SwapSeatsHall;
  const { seatSelectionLimits, reservedSeatIds } = getSwapSeatsMapData(hall, seatsOf("s1 b1 s2"));
  const exactly = (count: number) => ({ min: count, max: count });
  expect(reservedSeatIds).toEqual(["s1", "b1", "s2"]);
  expect(seatSelectionLimits).toEqual({
    ...exactly(3),
    limitsPerAreaCategory: { s: exactly(2), b: exactly(1), l: exactly(0) },
  });
});

// For "b8 s9 s7" the first place needs area s, so s9 changes places with b8, giving "s9 b8 s7";
// the other two then fit already.
it.each([
  { chosen: "s7 b8 s9", sent: "s7 b8 s9" },
  { chosen: "b8 s9 s7", sent: "s9 b8 s7" },
  { chosen: "s7 s9 b8", sent: "s7 b8 s9" },
])("sends $chosen as $sent for s1 b1 s2", ({ chosen, sent }) => {
  const seats = alignSeatsWithReservedSeats(seatsOf(chosen), seatsOf("s1 b1 s2"));
  expect(seats).toEqual(seatsOf(sent));
});

it("says that the seats are the old ones if no request for new ones has arrived", async () => {
  const chain = await startDemoChain();
  afterAll(chain.stop);
  const { startAfresh, findSeats } = startBookings(chain);
  await startAfresh();
  const { showtime } = await findShowtime(chain);
  // Both seats must lie in the same area. Otherwise aligning them throws before a request is sent,
  // and the error has no status 502.
  const [old, wanted] = await findSeats(showtime.id);
  const { orderId } = await chain.takeSeats(showtime.id, old!.seatId);
  const swap = "PUT orders/completed/{orderId}/showtimes/{showtimeId}/seats";
  await chain.interfere(swap, { status: 502, times: 9 });
  await expect(swapSeats(orderId, showtime.id, [wanted!], [old!])).rejects.toMatchObject({
    statusCode: 502,
  });
});
