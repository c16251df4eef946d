/*
 * Loads showtimes, singly or by screen or by event and cinema, and the days on which films are
 * screened. Single showtimes are kept by their id, and the other results under the key they were
 * asked for, so that different questions don't overwrite each other. A showtime that the server no
 * longer finds can be marked as cancelled in the temporary store, and a later successful load
 * takes the mark away.
 */
import { runInAction } from "mobx";
import { logger } from "../logger/logger.ts";
import { toList } from "../records/lists.ts";
import { isResponseLost } from "../sales-api/confirmChange.ts";
import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { isNotFound } from "../sales-api/failures.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { ensureLoadable, ensureMap } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { queryKey } from "../stores/queryKey.ts";
import { mergeBrowsingRelatedData } from "../stores/relatedData.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { getProgrammeCacheDuration } from "./programmeOfToday.ts";
import { storeShowtimes, storeShowtimesResponse } from "./storeShowtimes.ts";

/**
 * The showtime returned from onSuccess is the payload of its own entry in showtimesById, so only
 * its related records need merging. With reload, the server is asked even if a cached showtime
 * would do.
 */
export const loadShowtime = async (showtimeId: string, reload = false) => {
  assertIds("Cannot load showtime", { showtimeId });
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.showtimes.getById(showtimeId),
    state: ensureLoadable(stores.browsing.data.showtimesById, showtimeId),
    cacheDuration: getCacheDuration("showtimes"),
    onSuccess: ({ showtime, relatedData }, cacheDuration) => {
      // These arrive as single records, whereas the merge takes a list of each kind.
      const { site, film, screen, censorRating, event, filmAdvanceBookingRule } = relatedData;
      mergeBrowsingRelatedData(
        {
          ...relatedData,
          sites: toList(site),
          films: toList(film),
          screens: toList(screen),
          censorRatings: toList(censorRating),
          events: toList(event),
          filmAdvanceBookingRules: toList(filmAdvanceBookingRule),
        },
        cacheDuration,
      );
      // A showtime that loads again isn't cancelled, so a mark left by checkShowtime must not
      // outlive this.
      stores.browsingTemporary.data.cancelledShowtimes.delete(showtimeId);
      return showtime;
    },
    reloadCachedData: reload,
  });
};

/**
 * For seats or tickets that couldn't be loaded or saved: if the server refused them, the cinema may have cancelled
 * the showtime, or moved it to another time or hall. Never fails.
 */
export const checkShowtime = async (showtimeId: string, failure: unknown) => {
  // Without an answer from the server, the failure says nothing about the showtime.
  if (isResponseLost(failure)) return;
  try {
    // Has to bypass the cache, which would just return the showtime as it was before the change.
    // Success also updates the stored time and screen.
    await loadShowtime(showtimeId, true);
  } catch (error) {
    logger.warn("Failed to look at a showtime again.", error);
    // Only "not found" counts as cancelled. After another failure, such as a server error, the
    // showtime keeps whatever mark it had.
    if (!(await isNotFound(error))) return;
    runInAction(() => stores.browsingTemporary.data.cancelledShowtimes.set(showtimeId, true));
  }
};

/** The showtimes in one auditorium. */
export const loadShowtimesForScreen = async (screenId: string, reload = false) => {
  assertIds("Cannot load showtimes", { screenId });
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.showtimes.getForScreen(screenId),
    state: ensureLoadable(stores.browsing.data.showtimeIdsByScreenId, screenId),
    cacheDuration: getCacheDuration("showtimes"),
    onSuccess: storeShowtimesResponse,
    reloadCachedData: reload,
  });
};

export const loadEventShowtimesForSite = async (
  eventId: string,
  siteId: string,
  reload = false,
) => {
  assertIds("Cannot load event showtimes", { eventId, siteId });
  // Nested maps, by cinema first and then by event: event "e1" at cinema "s1" is found under "s1",
  // then "e1". Swapping the two would file the list where readers by cinema don't look.
  const { showtimeIdsForEventBySite } = stores.browsing.data;
  return loadWithCache({
    api: () =>
      ulkapiClient.instance.v1.browsing.masterData.events.getShowtimes(eventId, {
        siteIds: [siteId],
      }),
    state: ensureLoadable(ensureMap(showtimeIdsForEventBySite, siteId), eventId),
    cacheDuration: getProgrammeCacheDuration(),
    onSuccess: ({ showtimes, relatedData }, cacheDuration) => {
      // The response names one event, so it is wrapped to be stored with the other related
      // records.
      const events = toList(relatedData.event);
      return storeShowtimes(showtimes, { ...relatedData, events }, cacheDuration);
    },
    reloadCachedData: reload,
  });
};

/** The days on which there are showtimes. */
export const loadFilmScreeningDates = async (query: ShowtimeQuery, reload = false) =>
  loadWithCache({
    // Nothing is merged into other maps here: the days are kept whole, under a key made from the
    // query, so each different query has its own list.
    api: () => ulkapiClient.instance.v1.browsing.masterData.filmScreeningDates.getAll(query),
    state: ensureLoadable(stores.browsing.data.filmScreeningDatesForQuery, queryKey(query)),
    cacheDuration: getProgrammeCacheDuration(),
    // A day without its date can't be chosen.
    onSuccess: ({ filmScreeningDates }) =>
      filmScreeningDates.filter(({ businessDate }) => businessDate),
    reloadCachedData: reload,
  });
