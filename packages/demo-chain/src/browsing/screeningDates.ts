/*
 * Groups showings by day, then film, then cinema, and collects the distinct attributes of each
 * group. Nested maps do the grouping and are then unrolled into the arrays of the response.
 */
import type { FilmScreeningDate } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { getOrCreate } from "../chain/getOrCreate.ts";
import { dateOf } from "./days.ts";
import type { Showing } from "./programme.ts";

/** The days on which the films run, and what is special about their showtimes at each cinema. */
export const toScreeningDates = (chain: Chain, showings: Showing[]): FilmScreeningDate[] => {
  const days = new Map<number, Map<string, Map<string, Set<string>>>>();
  for (const { day, film, hall, attributeIds } of showings) {
    const films = getOrCreate(days, day, () => new Map());
    const sites = getOrCreate(films, film.id, () => new Map());
    // Created before any attribute is added, so a cinema whose showings have none is still listed,
    // with an empty array.
    const attributes = getOrCreate(sites, hall.siteId, () => new Set());
    for (const id of attributeIds) attributes.add(id);
  }
  // Showings may arrive cinema by cinema, which mixes up the days, so they are sorted by number
  // before becoming dates.
  return [...days]
    .sort(([one], [other]) => one - other)
    .map(([day, films]) => ({
      businessDate: dateOf(chain, day),
      filmScreenings: Array.from(films, ([filmId, sites]) => ({
        filmId,
        sites: Array.from(sites, ([siteId, attributes]) => ({
          siteId,
          showtimeAttributeIds: [...attributes],
        })),
      })),
    }));
};
