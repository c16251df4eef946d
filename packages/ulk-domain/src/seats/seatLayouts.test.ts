/*
 * Seat layouts and availability are loaded here from a demo chain server, which is started once
 * for the whole file and stopped after the last test. The client has to be pointed at that server
 * before the first load. The loaders fill the shared stores, the lookups read them back by layout
 * ID, and the stores are reset before each test so that none sees another's records. The second
 * test puts its own layout into the stores instead, and the third fails before a request is made.
 */
import { startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import type { ShowtimesResponse } from "../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { createLoadable } from "../stores/loadable.ts";
import { resetDomainStores, stores } from "../stores/stores.ts";
import { findSeatById, findSeatByLabels, getGroupedSeats } from "./findSeat.ts";
import { loadSeatAvailability } from "./loadSeatAvailability.ts";
import { loadSeatLayoutForShowtime } from "./loadSeatLayout.ts";
import { countAvailableSeats } from "./seatIndex.ts";
import { getSeatLayout, getSeatLayoutAreaCategories } from "./seatLayouts.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
ulkapiClient.update({
  url: chain.url,
  clientId: "ULK",
  // The last of the three dot-separated parts stays empty: the token names a subject but carries
  // no signature.
  authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.`,
});
beforeEach(resetDomainStores);

it("loads a hall with its areas, seats and what is free", async () => {
  const inFiveDays = new Date(Date.now() + 5 * 86_400_000).toISOString().slice(0, 10);
  const path = `GET showtimes/by-business-date/${inFiveDays}?siteIds=hafenspeicher`;
  const { showtimes } = (await chain.send<ShowtimesResponse>(path)).body;
  // Two area categories are needed, because the expectations below name both the stalls and the
  // balcony.
  const showtime = showtimes.find(({ areaCategories }) => areaCategories.length === 2)!;
  const { id: seatLayoutId, areas } = await loadSeatLayoutForShowtime(showtime.id);
  const getAreaIds = () => getSeatLayoutAreaCategories(seatLayoutId).map(({ id }) => id);
  expect(getAreaIds()).toEqual(["stalls", "balcony"]);
  // Also those that the server doesn't describe.
  runInAction(() => stores.seating.data.areaCategoriesBySeatLayoutId.clear());
  // With the map cleared, the IDs come from the layout's areas alone, and a substitute record is
  // built for each.
  expect(getAreaIds()).toEqual(["stalls", "balcony"]);

  const layout = getSeatLayout(seatLayoutId)!;
  const place = findSeatByLabels({ seatLayoutId, rowLabel: "J", seatLabel: "1" })!;
  expect(place.type).toBe("Wheelchair");
  // `toBe` asks for the same object, so both lookups have to hand out one record and not equal
  // copies.
  expect(findSeatById(seatLayoutId, place.id)).toBe(place);
  expect(getGroupedSeats(layout, place)).toMatchObject([{ type: "Companion" }]);

  const showtimeSeatAvailability = await loadSeatAvailability(showtime.id);
  // The counts are compared with the summaries by position, so areas and summaries must come in
  // the same order.
  const counts = areas.map((area) => countAvailableSeats({ showtimeSeatAvailability }, area));
  expect(counts).toEqual(
    showtimeSeatAvailability.areaCategorySummaries.map(({ availableCount }) => availableCount),
  );
});

it("finds a seat whose row continues in the next area", () => {
  // Both areas have a row A, and seat 2 is only in the second. A search that stopped at the first
  // matching row would miss it.
  const area = (label: string) => ({ rows: [{ label: "A", seats: [{ id: label, label }] }] });
  const layout = { id: "hall", areas: [area("1"), area("2")] } as never;
  runInAction(() => stores.seating.data.seatLayouts.set("hall", createLoadable(layout, 10)));
  const labels = { seatLayoutId: "hall", rowLabel: "A" };
  expect(findSeatByLabels({ ...labels, seatLabel: "2" })?.id).toBe("2");
  expect(findSeatByLabels({ ...labels, seatLabel: "3" })).toBeUndefined();
});

it("sends no request without an id", async () => {
  const logged = vi.spyOn(console, "error").mockReturnValue();
  await expect(loadSeatLayoutForShowtime("")).rejects.toThrow(
    "Cannot load seat layout. Provided showtimeId is invalid.",
  );
  expect(String(logged.mock.lastCall)).toContain("showtimeId");
});
