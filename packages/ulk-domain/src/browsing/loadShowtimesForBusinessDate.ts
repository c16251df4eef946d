import { runInAction } from "mobx";
import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import {
  createLoadable,
  ensureLoadable,
  ensureMap,
  isValidLoadable,
  mergeLoadableInAction,
} from "../stores/loadable.ts";
import type { Loadable } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { queryKey } from "../stores/queryKey.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { getFilmScreeningDates } from "./showtimeQuery.ts";
import { storeShowtimesResponse } from "./storeShowtimes.ts";

const ensureDays = (query: ShowtimeQuery) =>
  ensureMap(stores.browsing.data.showtimeIdsForQueryByBusinessDate, queryKey(query));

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

const loadFirstDay = async (query: ShowtimeQuery) => {
  const { showtimes } = ulkapiClient.instance.v1.browsing.masterData;
  const response = await showtimes.getForFirstBusinessDate(query);
  if (!response) return;
  const cacheDuration = getCacheDuration("showtimes");
  runInAction(() => {
    const ids = storeShowtimesResponse(response, cacheDuration);
    setShowtimeIdsForBusinessDate(createLoadable(ids, cacheDuration), query, response.businessDate);
  });
};

/** The running loads, by query. */
const firstDays = new Map<string, Promise<void>>();

/** Loads the first day that has showtimes, for a page that doesn't know yet which one that is. */
export const loadShowtimesForFirstBusinessDate = (query: ShowtimeQuery) => {
  const key = queryKey(query);
  const running = firstDays.get(key) ?? loadFirstDay(query).finally(() => firstDays.delete(key));
  firstDays.set(key, running);
  return running;
};

/**
 * Loads a day of those that `loadFilmScreeningDates` has found. One without screenings needs no
 * request, nor does the first one while it is being loaded as such.
 */
export const loadShowtimesForScreeningDate = async (query: ShowtimeQuery, businessDate: string) => {
  const days = (getFilmScreeningDates(query) ?? []).map((date) => date.businessDate).toSorted();
  if (days.length > 0 && !days.includes(businessDate)) {
    // Each change is written to the phone's storage.
    if (isValidLoadable(ensureLoadable(ensureDays(query), businessDate))) return;
    const noShowtimes = createLoadable<string[]>([], getCacheDuration("showtimes"));
    setShowtimeIdsForBusinessDate(noShowtimes, query, businessDate);
    return;
  }
  if (businessDate === days[0]) await firstDays.get(queryKey(query))?.catch(() => undefined);
  await loadShowtimesForBusinessDate(query, businessDate);
};

export const setShowtimeIdsForBusinessDate = (
  entry: Loadable<string[]>,
  query: ShowtimeQuery,
  businessDate: string,
) => mergeLoadableInAction(ensureLoadable(ensureDays(query), businessDate), entry);
