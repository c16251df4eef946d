/*
 * Runs against a demo chain to check that discount availability is kept apart by showtime and
 * place, also when loading fails. The first test replaces the chain's answers and looks at the
 * stored availability; the second uses the chain's own data and follows it through to the ticket
 * options on sale.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it } from "vitest";
import type { ShowtimesResponse } from "../../sales-api/contract/showtimes.ts";
import { startBookings } from "../booking.fixture.ts";
import { isDiscountAvailable } from "./discounts.ts";
import {
  hasDiscountAvailability,
  tryLoadingDiscountAvailability,
} from "./loadDiscountAvailability.ts";
import { OrderEntityType } from "./orderEntities.ts";
import { getSellableTicketOptions } from "./sellableTickets.ts";
import { loadShowtimeTickets, loadTicketPrices } from "./ticketPrices.ts";

/**
 * One server serves all tests of the file, so the state has to be reset before each of them.
 */
const chain = await startDemoChain();
afterAll(chain.stop);
const { startAfresh } = startBookings(chain);
beforeEach(startAfresh);

const operation = "GET showtimes/{showtimeId}/discount-availability";

it("takes no discount of another showtime or place if those of this one can't be loaded", async () => {
  const ticketFor = (showtimeId: string) => ({ type: OrderEntityType.Ticket, showtimeId });
  const [first, second] = [ticketFor("first"), ticketFor("second")];
  const discountAvailabilities = [{ discountId: "early bird", isAvailable: true }];
  await chain.interfere(operation, { status: 200, body: { discountAvailabilities } });
  await tryLoadingDiscountAvailability(first);
  // What was loaded for the first showtime must not count for the second.
  expect(hasDiscountAvailability(second)).toBe(false);
  await chain.interfere(operation, { status: 400 });
  await tryLoadingDiscountAvailability(second);
  // A failed load still leaves an entry, but one that lists no discounts. The lookup is then
  // undefined, which allows no lines of a discount that is restricted by availability.
  expect(hasDiscountAvailability(second)).toBe(true);
  expect(isDiscountAvailable("early bird", second)).toBeUndefined();
  expect(isDiscountAvailable("early bird", first)).toBe(true);

  // A location within a site is a place of its own, so loading the site alone doesn't cover its
  // bar.
  const cinema = { siteId: "hafenspeicher" };
  await tryLoadingDiscountAvailability(cinema);
  expect(hasDiscountAvailability({ ...cinema, siteOrderLocationId: "bar" })).toBe(false);
});

it("offers an early bird's discount for the showtime that is far enough ahead", async () => {
  // Takes the date part of the ISO time, so days are counted in UTC.
  const dayAfter = (days: number) =>
    new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  /** Of a film whose distributor allows it. */
  const findShowtime = async (days: number) => {
    const path = `GET showtimes/by-business-date/${dayAfter(days)}?siteIds=hafenspeicher`;
    const { showtimes } = (await chain.send<ShowtimesResponse>(path)).body;
    // Tries the showtimes one after another and stops at the first with an early-bird price. A day
    // without one makes the test fail with a clear error.
    for (const { id } of showtimes) {
      const prices = await loadTicketPrices(id);
      if (prices.some(({ discountId }) => discountId === "early-bird")) return id;
    }
    throw new Error("No showtime has the discount.");
  };
  // Both showtimes have the early-bird price, so the difference in the result comes from
  // availability and not from missing prices.
  const [late, early] = [await findShowtime(1), await findShowtime(6)];
  // The late showtime is loaded second; its refusal must not replace what was stored for the early
  // one.
  await loadShowtimeTickets(early);
  await loadShowtimeTickets(late);
  const canSave = (showtimeId: string) =>
    getSellableTicketOptions(showtimeId)?.some(({ discountId }) => discountId === "early-bird");
  // Tickets that aren't loaded would give undefined, so false shows that the late showtime has its
  // options but not this discount.
  expect([canSave(early), canSave(late)]).toEqual([true, false]);
});
