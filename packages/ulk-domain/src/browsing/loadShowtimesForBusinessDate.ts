import { runInAction } from "mobx";
import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { createLoadable, ensureLoadable, mergeLoadable } from "../stores/loadable.ts";
import type { Loadable } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { queryKey } from "../stores/queryKey.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { ensureLists, storeShowtimesResponse } from "./storeShowtimes.ts";

const ensureDays = (query: ShowtimeQuery) =>
  ensureLists(stores.browsing.data.showtimeIdsForQueryByBusinessDate, queryKey(query));

export const loadShowtimesForBusinessDate = async (
  query: ShowtimeQuery,
  businessDate: string,
  reload = false,
) => {
  assertIds("Cannot load showtimes", { businessDate });
  const { showtimes } = ulkapiClient.instance.v1.browsing.masterData;
  return loadWithCache({
    api: () => showtimes.getForBusinessDate(businessDate, query),
    state: ensureLoadable(ensureDays(query), businessDate),
    cacheDuration: getCacheDuration("showtimes"),
    onSuccess: storeShowtimesResponse,
    reloadCachedData: reload,
  });
};

/** Loads the first day that has showtimes. */
export const loadShowtimesForFirstBusinessDate = async (query: ShowtimeQuery) => {
  const { showtimes } = ulkapiClient.instance.v1.browsing.masterData;
  const response = await showtimes.getForFirstBusinessDate(query);
  if (!response) return;
  const cacheDuration = getCacheDuration("showtimes");
  runInAction(() => {
    const ids = storeShowtimesResponse(response, cacheDuration);
    setShowtimeIdsForBusinessDate(createLoadable(ids, cacheDuration), query, response.businessDate);
  });
};

/**
 * Makes this the only day that needn't be loaded again. The others stay readable: a page beneath
 * may show one of them, and another may still be loading.
 */
export const setShowtimeIdsForBusinessDate = (
  entry: Loadable<string[]>,
  query: ShowtimeQuery,
  businessDate: string,
) =>
  runInAction(() => {
    const days = ensureDays(query);
    for (const day of days.values()) day.change({ expiresAt: undefined });
    mergeLoadable(ensureLoadable(days, businessDate), entry);
  });
