/*
 * Puts loaded showtimes and the data that came with them into the browsing stores, so that lists
 * need to hold only ids.
 */
import type { Showtime, ShowtimesResponse } from "../sales-api/contract/showtimes.ts";
import { mergeBrowsingRelatedData, mergeById } from "../stores/relatedData.ts";
import type { BrowsingRelatedData } from "../stores/relatedData.ts";
import { stores } from "../stores/stores.ts";

/** Stores showtimes with their related data, and returns their ids for the lists. */
export const storeShowtimes = (
  showtimes: readonly Showtime[],
  relatedData: BrowsingRelatedData,
  cacheDuration: number,
) => {
  mergeById(stores.browsing.data.showtimesById, showtimes, cacheDuration);
  // A showtime that is stored again stops counting as cancelled.
  for (const { id } of showtimes) stores.browsingTemporary.data.cancelledShowtimes.delete(id);
  mergeBrowsingRelatedData(relatedData, cacheDuration);
  // Keeps the order of the showtimes passed in, which a list built from the ids takes over.
  return showtimes.map(({ id }) => id);
};

export const storeShowtimesResponse = (
  { showtimes, relatedData }: ShowtimesResponse,
  cacheDuration: number,
) => storeShowtimes(showtimes, relatedData, cacheDuration);
