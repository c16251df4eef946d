/*
 * Turns planned showings into published showtime records, from the oldest day that orders may
 * refer to until the end of the days on sale. Records are cached by cinema and day without what
 * orders have taken, which is looked up again on each read. Lists of a day and lookups by id both
 * go through that cache, while coming showings are read straight from the programme.
 */
import type { Showtime, ShowtimesResponse } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { pick } from "../chain/pick.ts";
import { haveOrdersTakenAll } from "../orders/seatHolds.ts";
import { advanceBookingRulesOf } from "./advanceBooking.ts";
import { attributesById, eventsOf, filmsOf, screensOf, sitesOf } from "./catalogue.ts";
import { currentDay, dateOf, dayOf, daysOnSale } from "./days.ts";
import { placeOfShowing, showingsOn } from "./programme.ts";
import type { Showing } from "./programme.ts";
import { relatedToFilms } from "./relatedToFilms.ts";
import { endOf, toShowtime } from "./showtimeRecord.ts";

/** Old orders refer to showtimes this far back. */
const oldestDay = -100;
const daysKept = 3000;
const keptDays = perChain(() => new Map<string, Showtime[]>());

const recordsOn = (chain: Chain, siteId: string, businessDate: string): Showtime[] => {
  const site = sitesOf(chain).get(siteId);
  const day = dayOf(chain, businessDate);
  // Written as a negation because a text that is no date gives NaN, which fails the comparison and
  // so ends here too.
  if (!site || !(day >= oldestDay)) return [];
  // With today as day 10 and 7 days on sale, day 16 is the last one published. This is checked
  // before the cache is read, as today moves on while entries stay.
  if (day >= currentDay(chain, site.ianaTimeZoneName) + daysOnSale(chain)) return [];

  const key = `${siteId} ${day}`;
  let showtimes = keptDays(chain).get(key);
  if (!showtimes) {
    showtimes = showingsOn(chain, siteId, day).map((showing) => toShowtime(chain, site, showing));
    // Clears everything at once instead of tracking which entry is oldest; a dropped day is simply
    // built again from the same showings.
    if (keptDays(chain).size >= daysKept) keptDays(chain).clear();
    keptDays(chain).set(key, showtimes);
  }
  return showtimes;
};

/**
 * Copies the record, because the cached one is shared by later reads. A record that is already
 * sold out stays so, whatever the orders say.
 */
const asSold = (chain: Chain, showtime: Showtime): Showtime =>
  haveOrdersTakenAll(chain, showtime) ? { ...showtime, isSoldOut: true } : showtime;

/** All published showtimes of a cinema on a day, past ones included. */
export const showtimesOn = (chain: Chain, siteId: string, businessDate: string): Showtime[] =>
  recordsOn(chain, siteId, businessDate).map((showtime) => asSold(chain, showtime));

/** Any published showtime, also a past one, as old orders refer to them. */
export const findShowtime = (chain: Chain, showtimeId: string): Showtime | undefined => {
  // The id "schauburg-3-1005-3" leads to the cinema "schauburg" on day 1005 - 1000 = 5. It must
  // then match a showtime of that day exactly, so a well-formed id with too high a last number
  // finds nothing.
  const place = placeOfShowing(showtimeId);
  const day = place ? recordsOn(chain, place.siteId, dateOf(chain, place.day)) : [];
  const showtime = day.find(({ id }) => id === showtimeId);
  return showtime && asSold(chain, showtime);
};

/** The showtimes that haven't ended. */
export const notOver = (chain: Chain, showtimes: Showtime[]) =>
  showtimes.filter(({ schedule }) => Date.parse(schedule.endsAt) > chain.now());

/** What a cinema shows from now on, on all published days. */
export const showingsToCome = (chain: Chain, siteId: string): Showing[] => {
  const site = sitesOf(chain).get(siteId);
  if (!site) return [];
  const today = currentDay(chain, site.ianaTimeZoneName);
  // Index 0 is today, the one day that can hold showings that have ended, so later days skip the
  // comparison with the clock.
  return Array.from({ length: daysOnSale(chain) }, (_, index) =>
    showingsOn(chain, siteId, today + index).filter(
      (showing) => index > 0 || endOf(chain, site, showing) > chain.now(),
    ),
  ).flat();
};

/** The records that the showtimes refer to. */
export const relatedToShowtimes = (
  chain: Chain,
  showtimes: Showtime[],
): ShowtimesResponse["relatedData"] => {
  const named = <K extends keyof Showtime>(field: K) => showtimes.map((one) => one[field]);
  const films = pick(filmsOf(chain), named("filmId"));
  // The order of the fields counts: relatedToFilms returns events as well, and those named by the
  // showtimes replace them.
  return {
    films,
    ...relatedToFilms(chain, films),
    sites: pick(sitesOf(chain), named("siteId")),
    attributes: pick(attributesById, named("attributeIds").flat()),
    screens: pick(screensOf(chain), named("screenId")),
    filmAdvanceBookingRules: pick(advanceBookingRulesOf(chain), named("filmAdvanceBookingRuleId")),
    events: pick(eventsOf(chain), named("eventId")),
  };
};
