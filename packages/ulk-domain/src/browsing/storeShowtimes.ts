import { runInAction } from "mobx";
import type { Showtime, ShowtimesResponse } from "../sales-api/contract/showtimes.ts";
import { createMap } from "../stores/loadable.ts";
import type { LoadableMap, StoreMap } from "../stores/loadable.ts";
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
  mergeBrowsingRelatedData(relatedData, cacheDuration);
  return showtimes.map(({ id }) => id);
};

export const storeShowtimesResponse = (
  { showtimes, relatedData }: ShowtimesResponse,
  cacheDuration: number,
) => storeShowtimes(showtimes, relatedData, cacheDuration);

/** The lists under a key, created if missing. */
export const ensureLists = (lists: StoreMap<LoadableMap<string[]>>, key: string) => {
  const known = lists.get(key);
  if (known) return known;
  const added: LoadableMap<string[]> = createMap();
  runInAction(() => lists.set(key, added));
  return added;
};
