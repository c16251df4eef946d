/*
 * Works out for each film whether it is coming soon, bookable in advance or now showing, for the
 * whole chain or for one cinema. The upcoming showings are first reduced to a set of attributes
 * per film; the repertoire is then walked and each release day compared with the current business
 * day.
 */
import type { FilmAvailability, FilmCategory } from "ulk-domain/sales-api/contract";
import { getOrCreate } from "../chain/getOrCreate.ts";
import { advanceBookingRulesOf } from "./advanceBooking.ts";
import { currentDay } from "./days.ts";
import { homeZone, cinemasOf } from "./chainCinemas.ts";
import { perMinute } from "./perMinute.ts";
import { repertoireOf } from "./repertoire.ts";
import { showingsToCome } from "./schedule.ts";

/** The availability of all films, or at one cinema only of those that are showing or coming soon. */
export const filmAvailabilities = perMinute((chain, siteId): FilmAvailability[] => {
  const cinema = siteId ? cinemasOf(chain).get(siteId) : undefined;
  // The day depends on the place. At 22:00 UTC on a Friday in January it is 23:00 on Friday in
  // Berlin but 09:00 on Saturday in Sydney, so a film released that Saturday is already out at the
  // Sydney cinema and still to come for the chain.
  const today = currentDay(chain, cinema?.zone ?? homeZone);
  const siteIds = siteId ? [siteId] : [...cinemasOf(chain).keys()];
  const attributeIds = new Map<string, Set<string>>();
  for (const { film, attributeIds: ids } of siteIds.flatMap((id) => showingsToCome(chain, id))) {
    // The set is created even if a showing has no attributes. Its mere existence records that the
    // film has showings, which the categories below rely on.
    const known = getOrCreate(attributeIds, film.id, () => new Set());
    for (const id of ids) known.add(id);
  }
  return [...repertoireOf(chain).values()].flatMap(({ id, release }) => {
    const showtimeAttributeIds = attributeIds.get(id);
    const categories: FilmCategory[] = [];
    if (release > today) categories.push("ComingSoon");
    // Tests for the set and not for its size, as an empty set is truthy. If today is 3, a film
    // released on day 5 with showings is both ComingSoon and AdvanceBooking, and one released on
    // day 3 is NowShowing, because the release day itself counts as out.
    if (showtimeAttributeIds) categories.push(release > today ? "AdvanceBooking" : "NowShowing");
    // One cinema leaves out films that are released but have no showings there. The chain-wide
    // list keeps them with empty categories, so that a film can still be looked up.
    if (siteId && categories.length === 0) return [];
    // Becomes false without advance booking and undefined if the film has no rule. Both lead to an
    // empty list of periods below.
    const rule = categories.includes("AdvanceBooking") && advanceBookingRulesOf(chain).get(id);
    return {
      filmId: id,
      siteId,
      categories,
      advanceBookingPeriods: rule ? rule.bookingPeriods : [],
      showtimeAttributeIds: [...(showtimeAttributeIds ?? [])],
    };
  });
});
