/*
 * Checks from when a guest can book films and showtimes that aren't on general sale, depending on
 * booking mode, membership and rewards. The clock stands still, and booking periods are defined
 * around that moment. Tests put periods, and where needed a member's rewards, into the shared
 * stores and then ask about the same periods by film and by showtime. The last test covers the
 * time limit for unpaid bookings.
 */
import { runInAction } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import type { AdvanceBookingPeriod, FilmCategory } from "../sales-api/contract/films.ts";
import type { BookingMode } from "../sales-api/contract/shared.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { createLoadable, createNotLoaded } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import {
  canBookShowtime,
  getFilmAdvanceBookingPeriod,
  getFirstPendingBookingPeriod,
  getPendingBookingPeriod,
  isClosedToGuest,
  isFilmBookable,
  isFilmInAdvanceBooking,
} from "./advanceBooking.ts";
import { storeBrowsingRecords } from "./browsing.fixture.ts";
import { getShowtime } from "./showtimes.ts";
import { isUnpaidBookingAvailable } from "./isUnpaidBookingAvailable.ts";

// The periods below have begun or are still to come relative to this moment.
beforeEach(() => void vi.useFakeTimers({ now: Date.parse("2026-03-01T18:00:00Z") }));
afterEach(() => void vi.useRealTimers());

/**
 * By default open to everybody, for paid bookings only.
 */
const period = (
  startsAt: string,
  fields: Partial<AdvanceBookingPeriod> = {},
): AdvanceBookingPeriod => ({
  startsAt,
  restriction: "None",
  orderBookingModes: ["Paid"],
  ...fields,
});
/**
 * Began a month ago, but only for members who hold the reward "preview".
 */
const forMembers = period("2026-02-01T10:00:00Z", {
  restriction: "MemberReward",
  rewardId: "preview",
});
/**
 * Starts tomorrow, so a guest who pays later still has to wait.
 */
const unpaid = period("2026-03-02T10:00:00Z", { orderBookingModes: ["Unpaid"] });
/**
 * This is 17:30 in UTC, so it began half an hour ago. Compared as text with 18:00 it would seem to
 * be ahead.
 */
const paid = period("2026-03-01T18:30:00+01:00");
/**
 * Began long ago, so only its restriction can rule it out. The cast is needed because the type
 * doesn't allow "Staff".
 */
const unknown = period("2026-01-01T10:00:00Z", { restriction: "Staff" as never });

/**
 * Stores the same periods with the film and with the rule of the showtimes, so that answers for
 * both can be compared.
 */
const storePeriods = (
  bookingPeriods: AdvanceBookingPeriod[],
  categories: FilmCategory[] = ["AdvanceBooking"],
) => {
  const showtime: Partial<Showtime> = {
    id: "restricted",
    restrictions: ["FilmAdvanceBookingRule"],
    filmAdvanceBookingRuleId: "rule",
  };
  // "lost" refers to a rule that isn't stored, and "open" has no restriction at all.
  storeBrowsingRecords({
    filmAvailabilities: [{ filmId: "film", categories, advanceBookingPeriods: bookingPeriods }],
    filmAdvanceBookingRules: [{ id: "rule", bookingPeriods }],
    showtimes: [
      showtime,
      { ...showtime, id: "lost", filmAdvanceBookingRuleId: "none" },
      { id: "open", restrictions: [] },
    ],
  });
};
/**
 * Session and rewards are set separately, so a guest can have rewards left in the store without
 * being signed in.
 */
const giveReward = (rewardId?: string, isMemberSignedIn = true) =>
  runInAction(() => {
    stores.loyaltyTemporary.data.isMemberSignedIn = isMemberSignedIn;
    const rewards = rewardId ? [{ rewardId }] : [];
    stores.loyaltyTemporary.data.memberRewards = createLoadable(rewards as never, 30);
  });

interface Guest {
  guest: string;
  reward?: string;
  isSignedIn?: boolean;
  mode?: BookingMode;
  first: AdvanceBookingPeriod;
  isOpen: boolean;
}

it.each<Guest>([
  { guest: "anybody", first: paid, isOpen: true },
  { guest: "anybody who pays later", mode: "Unpaid", first: unpaid, isOpen: false },
  { guest: "a member with the reward", reward: "preview", first: forMembers, isOpen: true },
  { guest: "a member with another reward", reward: "popcorn", first: paid, isOpen: true },
  {
    guest: "a member whose session has ended",
    reward: "preview",
    isSignedIn: false,
    first: paid,
    isOpen: true,
  },
])("$guest may book from the first period that is open to them", (guest) => {
  // Where isSignedIn is undefined, giveReward falls back to true.
  const { reward, isSignedIn, mode, first, isOpen } = guest;
  giveReward(reward, isSignedIn);
  // Not in order of time, so the first period has to be found by its start. With the reward that
  // is 1 February, without it 1 March.
  storePeriods([unpaid, forMembers, paid]);
  expect(getFilmAdvanceBookingPeriod("film", undefined, mode)).toBe(first);
  // A period that has begun is no longer pending, so it is only returned to the guest who pays
  // later.
  expect(getPendingBookingPeriod("restricted", mode)).toBe(isOpen ? undefined : first);
  expect(canBookShowtime("restricted", mode)).toBe(isOpen);
  expect(isFilmInAdvanceBooking("film", undefined, mode)).toBe(isOpen);
});

// "ComingSoon" alone isn't bookable although its period has begun: periods only count together
// with "AdvanceBooking". The unpaid period fails because it starts tomorrow.
it.each<{ categories: FilmCategory[]; periods: AdvanceBookingPeriod[]; isBookable: boolean }>([
  { categories: ["NowShowing"], periods: [], isBookable: true },
  { categories: ["ComingSoon"], periods: [paid], isBookable: false },
  { categories: ["ComingSoon", "AdvanceBooking"], periods: [paid], isBookable: true },
  { categories: ["AdvanceBooking"], periods: [unpaid], isBookable: false },
  { categories: ["AdvanceBooking"], periods: [], isBookable: false },
])("$categories with $periods.length periods: bookable is $isBookable", (film) => {
  storePeriods(film.periods, film.categories);
  expect(isFilmBookable("film")).toBe(film.isBookable);
});

it("skips a period with an unknown restriction, and logs that once", () => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  storePeriods([unknown, paid]);
  expect(getFilmAdvanceBookingPeriod("film")).toBe(paid);
  // Asked again to show that the warning isn't repeated.
  expect(getFilmAdvanceBookingPeriod("film")).toBe(paid);
  const message = "Cannot access advance booking period with unknown restriction 'Staff'.";
  // Comparing the whole list also proves that there was just one warning.
  expect(warn.mock.calls.map(([text]) => text)).toEqual([expect.stringContaining(message)]);
});

// The only period takes paid bookings, so in the mode "Unpaid" none is left and the showtime is
// closed even to holders of the reward.
it.each<{ showtime: string; reward?: string; mode?: BookingMode; isClosed: boolean }>([
  { showtime: "restricted", isClosed: true },
  { showtime: "restricted", reward: "preview", isClosed: false },
  { showtime: "restricted", reward: "preview", mode: "Unpaid", isClosed: true },
  { showtime: "open", isClosed: false },
  // Nobody knows the rules of these, so the server decides.
  { showtime: "lost", isClosed: false },
  { showtime: "none", isClosed: false },
])("$showtime, for holders of $reward, $mode: closed is $isClosed", (guest) => {
  storePeriods([forMembers]);
  giveReward(guest.reward);
  expect(isClosedToGuest(guest.showtime, guest.mode)).toBe(guest.isClosed);
  // The exact opposite here, because the only period has begun: nobody is left waiting for one.
  expect(canBookShowtime(guest.showtime, guest.mode)).toBe(!guest.isClosed);
});

it("refuses nothing that a member's rewards may open, until these are loaded", () => {
  giveReward();
  // Signed in, but it isn't known yet which rewards the member has.
  runInAction(() => (stores.loyaltyTemporary.data.memberRewards = createNotLoaded()));
  storePeriods([forMembers, unpaid]);
  // The members' period has begun and a reward might open it, so both still count as bookable.
  expect([canBookShowtime("restricted"), isFilmBookable("film")]).toEqual([true, true]);
  // Only the unpaid period is left in this mode. No reward matters for it, so its start is known
  // even now.
  expect(getPendingBookingPeriod("restricted", "Unpaid")).toBe(unpaid);
  giveReward("popcorn");
  // The loaded rewards don't include "preview". What remains is the unpaid period, which starts
  // tomorrow.
  expect([canBookShowtime("restricted"), isFilmBookable("film")]).toEqual([false, false]);
});

it("fails for records that are not loaded", () => {
  storePeriods([]);
  expect(() => isFilmBookable("other")).toThrow(
    "Cannot find film availability with filmId: other.",
  );
  // Stricter than canBookShowtime, which allows a showtime that isn't stored.
  expect(() => isUnpaidBookingAvailable("none")).toThrow("Cannot find showtime with ID 'none'.");
});

// The wait ends with the earliest start, not that of the first showtime listed. One showtime that
// is open, or whose period began this morning, means that there is nothing to wait for.
it.each([
  { showtimes: ["later", "sooner"], waitsUntil: "2026-03-02T10:00:00Z" },
  { showtimes: ["later", "sooner", "open"], waitsUntil: undefined },
  { showtimes: ["later", "begun"], waitsUntil: undefined },
])("$showtimes can't be booked until $waitsUntil", ({ showtimes, waitsUntil }) => {
  const starts = {
    later: "2026-03-09T10:00:00Z",
    sooner: "2026-03-02T10:00:00Z",
    begun: "2026-03-01T10:00:00Z",
  };
  // Each showtime gets the rule with its own ID, and so its own start. "open" has no such rule,
  // but without the restriction none is looked up.
  storeBrowsingRecords({
    filmAdvanceBookingRules: Object.entries(starts).map(([id, startsAt]) => ({
      id,
      bookingPeriods: [period(startsAt)],
    })),
    showtimes: ["open", ...Object.keys(starts)].map((id) => ({
      id,
      restrictions: id === "open" ? [] : ["FilmAdvanceBookingRule"],
      filmAdvanceBookingRuleId: id,
    })),
  });
  const records = showtimes.map((id) => getShowtime(id)!);
  expect(getFirstPendingBookingPeriod(records)?.startsAt).toBe(waitsUntil);
});

// With a limit of 60, a showtime 61 minutes away is available and one 59 minutes away isn't. A
// limit of 0 never applies here, not even ten minutes after the start.
it.each([
  { cutoff: 60, minutesBefore: 61, isAvailable: true },
  { cutoff: 60, minutesBefore: 59, isAvailable: false },
  { cutoff: 0, minutesBefore: -10, isAvailable: true },
])("$minutesBefore minutes before a showtime with a limit of $cutoff", (booking) => {
  // The clock stands at 18:00 UTC, so 61 minutes before gives a start at 19:01, and -10 gives
  // 17:50.
  const startsAt = new Date(Date.now() + booking.minutesBefore * 60_000).toISOString();
  storeBrowsingRecords({ showtimes: [{ id: "s", schedule: { startsAt } as never }] });
  configurationSettings.setConfig({
    api: { url: "/ulkapi", authTokenProvider: async () => "" },
    cdn: { wexel: { url: "/media" } },
    order: { unpaidBookingCutoffTime: booking.cutoff },
  });
  expect(isUnpaidBookingAvailable("s")).toBe(booking.isAvailable);
});
