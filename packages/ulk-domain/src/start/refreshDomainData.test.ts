/*
 * Puts loaded records straight into the stores, refreshes some kinds of data and checks which
 * records count as expired. Payloads must survive, as pages go on showing them until the new data
 * is there.
 */
import { runInAction } from "mobx";
import { expect, it } from "vitest";
import { createLoadable, isValidLoadable } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { refreshDomainData } from "./refreshDomainData.ts";

it("makes pages load again what they show, which stays readable until then", () => {
  const { browsing, loyaltyTemporary, salesData } = stores;
  const film = createLoadable({} as never, 30);
  // Minus 10,080 minutes: expired a week ago.
  const oldFilm = createLoadable({} as never, -7 * 24 * 60);
  const { expiresAt } = oldFilm;
  const price = createLoadable([], 30);
  const journeys = createLoadable([], 30);
  runInAction(() => {
    browsing.data.filmsById.set("storm", film);
    browsing.data.filmsById.set("ferry", oldFilm);
    salesData.data.ticketPricesByShowtimeId.set("evening", price as never);
    loyaltyTemporary.data.memberJourneys = {
      ...loyaltyTemporary.data.memberJourneys,
      current: journeys,
    };
  });
  const isFresh = () => [film, price, journeys].map(isValidLoadable);

  // Without a member, theirs are those of nobody.
  refreshDomainData({ browsing: true, bookingsAndTransaction: true });
  // Only the film has expired: sales data wasn't asked for, and the refresh stops before the
  // member's data while nobody is signed in.
  expect(isFresh()).toEqual([false, true, true]);
  runInAction(() => {
    loyaltyTemporary.data.isMemberSignedIn = true;
  });
  refreshDomainData({ loyaltyMember: true });
  // The journeys expire without their own flag, because `loyaltyMember` covers everything in the
  // temporary loyalty store.
  expect(isFresh()).toEqual([false, true, false]);
  // By this, the app knows last week's showtimes, and what no longer has to be stored.
  expect(oldFilm.expiresAt).toBe(expiresAt);
  expect([film, journeys].map(({ payload }) => payload)).toEqual([{}, []]);
});
