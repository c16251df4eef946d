/*
 * Loads showtimes one business date at a time and files their ids under the query's key and the
 * date. A known date goes through loadWithCache; the first day is asked for without a date, and
 * only its answer tells which entry to fill. The path for a day strip looks at the screening dates
 * before it asks for showtimes. It also waits for a running load of the first day, so that the
 * entry is filled by the time the cache is asked for it.
 */
import { runInAction } from "mobx";
import { getRetryCount } from "../http/retries.ts";
import type { FilmScreeningDate } from "../sales-api/contract/films.ts";
import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import {
  createLoadable,
  ensureLoadable,
  ensureMap,
  mergeLoadableInAction,
} from "../stores/loadable.ts";
import type { Loadable } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { queryKey } from "../stores/queryKey.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { loadFilmScreeningDates } from "./loadShowtimes.ts";
import { getLastScreeningDates } from "./showtimeQuery.ts";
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
  // Without an answer nothing is stored and the promise still fulfils, so the caller finds no new
  // entry rather than a failure.
  if (!response) return;
  const cacheDuration = getCacheDuration("showtimes");
  // The records and the list of their ids change in one action, so observers don't react between
  // the two.
  runInAction(() => {
    const ids = storeShowtimesResponse(response, cacheDuration);
    setShowtimeIdsForBusinessDate(createLoadable(ids, cacheDuration), query, response.businessDate);
  });
};

/** The running loads. */
const firstDays = new Map<string, Promise<void>>();
/**
 * The retry count is part of the key, so a load that starts after the count has changed doesn't
 * join one from before.
 */
const getRunKey = (query: ShowtimeQuery) => `${getRetryCount()} ${queryKey(query)}`;

/** Loads the first day that has showtimes, for a page that doesn't know yet which one that is. */
export const loadShowtimesForFirstBusinessDate = (query: ShowtimeQuery) => {
  const key = getRunKey(query);
  // Callers that join get the same promise, and with it the same rejection. The entry is removed
  // when the load settles, also after a failure, so the next call sends a new request. The removal
  // runs asynchronously and can't come before the line that sets the entry.
  const running = firstDays.get(key) ?? loadFirstDay(query).finally(() => firstDays.delete(key));
  firstDays.set(key, running);
  return running;
};

const listDays = (dates: readonly FilmScreeningDate[] = []) =>
  dates.map(({ businessDate }) => businessDate).toSorted();

/**
 * Loads a day of a strip. One without screenings needs no request, nor does the first one while it is
 * being loaded as such.
 */
export const loadShowtimesForScreeningDate = async (query: ShowtimeQuery, businessDate: string) => {
  let days = listDays(getLastScreeningDates(query));
  // Only the server's latest answer says that a day has no screenings.
  if (!days.includes(businessDate)) days = listDays(await loadFilmScreeningDates(query));
  if (!days.includes(businessDate)) return;
  // With days 2026-10-30 and 2026-11-01, only 2026-10-30 waits, and only while such a load is
  // running. If that load fails, the failure is dropped here and the day is requested by its date.
  if (businessDate === days[0]) await firstDays.get(getRunKey(query))?.catch(() => undefined);
  await loadShowtimesForBusinessDate(query, businessDate);
};

export const setShowtimeIdsForBusinessDate = (
  entry: Loadable<string[]>,
  query: ShowtimeQuery,
  businessDate: string,
) => mergeLoadableInAction(ensureLoadable(ensureDays(query), businessDate), entry);
