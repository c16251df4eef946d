import type { FilmAvailabilitiesResponse } from "../sales-api/contract/films.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import {
  ensureLoadable,
  getLastPayload,
  hasBeenLoaded,
  mergeLoadableMaps,
  toLoadableMap,
} from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { queryKey } from "../stores/queryKey.ts";
import { mergeBrowsingRelatedData } from "../stores/relatedData.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { loadFilm } from "./films.ts";
import { reloadSitesIfNotFound } from "./sites.ts";

/** A film's availability at a cinema; without one, across all cinemas. */
export const getFilmAvailability = (filmId: string, siteId?: string) =>
  getLastPayload(stores.browsing.data.filmAvailabilitiesByQuery.get(queryKey({ filmId, siteId })));

/** Undefined also for a film that the server no longer lists as available there. */
export const getListedFilmAvailability = (filmId: string, siteId?: string) => {
  const { data } = stores.browsing;
  const [films, availabilities] = siteId
    ? [data.filmIdsBySiteId.get(siteId), data.filmAvailabilitiesBySiteId.get(siteId)]
    : [data.allFilmIds, data.allFilmAvailabilities];
  const availableIds = getLastPayload(availabilities);
  // Films of which none is available are a fault of the server. A cinema that has closed has no films either.
  const listedIds = availableIds?.length === 0 ? getLastPayload(films) : availableIds;
  const isListed = listedIds?.includes(filmId) ?? true;
  return isListed ? getFilmAvailability(filmId, siteId) : undefined;
};

/** Fails while it is not loaded. */
export const requireFilmAvailability = (filmId: string, siteId?: string) => {
  const availability = getFilmAvailability(filmId, siteId);
  if (!availability) throw new Error(`Cannot find film availability with filmId: ${filmId}.`);
  return availability;
};

/** Whether the availability of all films across all cinemas is known. */
export const areFilmAvailabilitiesLoaded = () =>
  hasBeenLoaded(stores.browsing.data.allFilmAvailabilities);

const storeFilmAvailabilities = (
  { filmAvailabilities, relatedData }: FilmAvailabilitiesResponse,
  cacheDuration: number,
) => {
  const availabilities = toLoadableMap(
    filmAvailabilities,
    ({ filmId, siteId }) => queryKey({ filmId, siteId }),
    cacheDuration,
  );
  mergeLoadableMaps(stores.browsing.data.filmAvailabilitiesByQuery, availabilities);
  mergeBrowsingRelatedData(relatedData, cacheDuration);
  return filmAvailabilities.map(({ filmId }) => filmId);
};

/** The availability of all films across all cinemas. */
export const loadAllFilmAvailabilities = async (reload = false) =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.availability.films.getAll(),
    state: stores.browsing.data.allFilmAvailabilities,
    cacheDuration: getCacheDuration("films"),
    onSuccess: storeFilmAvailabilities,
    reloadCachedData: reload,
  });

const loadFilmAvailabilitiesForSite = async (siteId: string) => {
  assertIds("Cannot load film availabilities", { siteId });
  return loadWithCache({
    api: () =>
      ulkapiClient.instance.v1.browsing.availability.films
        .getForSite(siteId)
        .catch(reloadSitesIfNotFound),
    state: ensureLoadable(stores.browsing.data.filmAvailabilitiesBySiteId, siteId),
    cacheDuration: getCacheDuration("films"),
    onSuccess: storeFilmAvailabilities,
  });
};

/** At each of the given cinemas; without any, across all. */
export const loadFilmAvailabilities = async (siteIds: readonly string[] = []) => {
  await (siteIds.length > 0
    ? Promise.all(siteIds.map((siteId) => loadFilmAvailabilitiesForSite(siteId)))
    : loadAllFilmAvailabilities());
};

/** Across all cinemas. */
export const loadFilmAvailabilityForFilm = async (filmId: string) => {
  assertIds("Cannot load film availability", { filmId });
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.availability.films.getForFilm(filmId),
    state: ensureLoadable(stores.browsing.data.filmAvailabilitiesByQuery, queryKey({ filmId })),
    cacheDuration: getCacheDuration("films"),
    onSuccess: ({ filmAvailability, relatedData }, cacheDuration) => {
      mergeBrowsingRelatedData(relatedData, cacheDuration);
      return filmAvailability;
    },
  });
};

export const loadFilmWithAvailability = (filmId: string) =>
  Promise.all([loadFilm(filmId), loadFilmAvailabilityForFilm(filmId)]);
