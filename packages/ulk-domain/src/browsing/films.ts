/*
 * Loads films from the sales API and reads them from the browsing store. Lists, for one cinema or
 * for all, are kept as ids, and the films themselves in filmsById, so a film loaded by any route
 * is found by getFilm. A film that the server doesn't know is noted separately in the temporary
 * store, which lets a page tell it from one that isn't loaded yet.
 */
import { runInAction } from "mobx";
import { mapDefined, toList } from "../records/lists.ts";
import type { FilmsResponse } from "../sales-api/contract/films.ts";
import { isNotFound } from "../sales-api/failures.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { mergeBrowsingRelatedData } from "../stores/relatedData.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { getListedRecords } from "./getListedRecords.ts";
import { reloadSitesIfNotFound } from "./sites.ts";

export const getFilm = (filmId: string) =>
  getLastPayload(stores.browsing.data.filmsById.get(filmId));

/**
 * True once loadFilm has been told that the film doesn't exist, until a later load of it succeeds.
 * False therefore doesn't mean that the film exists.
 */
export const isFilmUnknown = (filmId: string) =>
  stores.browsingTemporary.data.unknownFilms.has(filmId);

export const getFilms = selector((filmIds: readonly string[]) => mapDefined(filmIds, getFilm));

/** In the server's order; undefined until loaded. */
export const getAllFilms = selector(() =>
  getListedRecords(stores.browsing.data.allFilmIds, getFilm),
);

/** The films of a cinema; undefined until loaded. */
export const getSiteFilms = selector((siteId: string) =>
  getListedRecords(stores.browsing.data.filmIdsBySiteId.get(siteId), getFilm),
);

/**
 * Shared by both list loaders. The films go into the store with their related records, and the ids
 * returned become the list's payload, in the server's order.
 */
const storeFilms = ({ films, relatedData }: FilmsResponse, cacheDuration: number) => {
  mergeBrowsingRelatedData({ ...relatedData, films }, cacheDuration);
  return films.map(({ id }) => id);
};

export const loadAllFilms = async () =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.films.getAll(),
    state: stores.browsing.data.allFilmIds,
    cacheDuration: getCacheDuration("films"),
    onSuccess: storeFilms,
  });

const loadFilmsForSite = async (siteId: string, reload = false) => {
  assertIds("Cannot load films", { siteId });
  return loadWithCache({
    api: () =>
      ulkapiClient.instance.v1.browsing.masterData.films
        .getForSite(siteId)
        .catch(reloadSitesIfNotFound),
    state: ensureLoadable(stores.browsing.data.filmIdsBySiteId, siteId),
    cacheDuration: getCacheDuration("films"),
    onSuccess: storeFilms,
    reloadCachedData: reload,
  });
};

/** Those of the given cinemas; without any, all. */
export const loadFilms = async (siteIds: readonly string[] = []) => {
  // One failing cinema makes the whole call fail, but the requests for the others go on and can
  // still store their films.
  await (siteIds.length > 0
    ? Promise.all(siteIds.map((siteId) => loadFilmsForSite(siteId)))
    : loadAllFilms());
};

const noteUnknownFilm = async (filmId: string, failure: unknown): Promise<never> => {
  // The await matters: a bare promise is truthy, so a lost connection would also mark the film as
  // unknown.
  if (await isNotFound(failure))
    runInAction(() => stores.browsingTemporary.data.unknownFilms.set(filmId, true));
  // Thrown again so that loadWithCache and the caller still see the failure. By then the film is
  // already noted.
  throw failure;
};

export const loadFilm = async (filmId: string, reload = false) => {
  assertIds("Cannot load film", { filmId });
  return loadWithCache({
    api: () =>
      ulkapiClient.instance.v1.browsing.masterData.films
        .getById(filmId)
        .catch((failure) => noteUnknownFilm(filmId, failure)),
    state: ensureLoadable(stores.browsing.data.filmsById, filmId),
    cacheDuration: getCacheDuration("films"),
    onSuccess: ({ film, relatedData }, cacheDuration) => {
      // A single film comes with one censor rating and one event, where the merge takes lists, so
      // these two are wrapped.
      const { censorRating, event, ...lists } = relatedData;
      mergeBrowsingRelatedData(
        { ...lists, censorRatings: toList(censorRating), events: toList(event) },
        cacheDuration,
      );
      // The server has the film after all, so an earlier note is withdrawn.
      stores.browsingTemporary.data.unknownFilms.delete(filmId);
      return film;
    },
    reloadCachedData: reload,
  });
};
