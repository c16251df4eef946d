import { loadAllFilmAvailabilities, loadFilmAvailabilities } from "../browsing/filmAvailability.ts";
import { getFenraFilmsForComponent, loadFenraFilmsForComponent } from "../browsing/fenraFilms.ts";
import { loadFilms } from "../browsing/films.ts";
import { getSelectedSiteIds } from "../browsing/selectedSites.ts";
import { EntityType } from "../marketing-rules/experiences.ts";
import { FilterType } from "../stores/Filter.ts";
import type { FilmFilter, FilmFilterKey, FilterValues } from "../stores/Filter.ts";
import { hasBeenLoaded } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { buildFilmFilter } from "./buildFilmFilter.ts";
import { filterFilms, getFilmsForSites } from "./filterFilms.ts";
import { getFilter } from "./getFilter.ts";

interface FilmListFilter {
  filterId: string;
  /** Values that always apply. */
  options?: FilterValues<FilmFilterKey>;
  /** Values that are offered even if no film has them. */
  alwaysVisibleFilterValues?: FilterValues<FilmFilterKey>;
  /** Whether only films at the guest's cinemas are listed, once they have chosen some. */
  filterBySelectedSites?: boolean;
}

interface FilmList {
  /** Lists the films of this cinema only. */
  siteId?: string;
  filter?: FilmListFilter;
  /** Identifies the list to the service that promotes films. */
  componentId?: string;
}

/** The cinemas whose films are listed; undefined for all. */
export const getFilmListSiteIds = ({ siteId, filter }: FilmList) => {
  if (siteId !== undefined) return [siteId];
  const selectedSiteIds = filter?.filterBySelectedSites ? getSelectedSiteIds() : [];
  return selectedSiteIds.length > 0 ? selectedSiteIds : undefined;
};

/** The latest load for each filter. An earlier one that ends later has the films of other cinemas. */
const latestLoads = new Map<string, symbol>();

const areFilmsLoaded = (list: FilmList) => {
  const { siteId } = list;
  const { data } = stores.browsing;
  const siteIds = getFilmListSiteIds(list);
  return [
    ...(siteIds ?? []).flatMap((id) => [
      data.filmIdsBySiteId.get(id),
      data.filmAvailabilitiesBySiteId.get(id),
    ]),
    ...(siteIds ? [] : [data.allFilmIds]),
    ...(siteId === undefined ? [data.allFilmAvailabilities] : []),
  ].every(hasBeenLoaded);
};

const buildFilter = (list: FilmList) => {
  if (!list.filter) return;
  const { filterId, options, alwaysVisibleFilterValues } = list.filter;
  const siteIds = getFilmListSiteIds(list);
  const films = getFilmsForSites(siteIds) ?? [];
  buildFilmFilter(filterId, films, siteIds, options, alwaysVisibleFilterValues);
};

/** The films of an earlier start can be filtered at once, while they are loaded again. */
export const loadFilmList = async (list: FilmList) => {
  const { siteId, filter, componentId } = list;
  const load = Symbol("film list");
  if (filter) latestLoads.set(filter.filterId, load);
  if (areFilmsLoaded(list)) buildFilter(list);
  const siteIds = getFilmListSiteIds(list);
  await Promise.all([
    loadFilms(siteIds),
    loadFilmAvailabilities(siteIds),
    // Says which films are now showing, unless the list is about one cinema.
    siteId === undefined && loadAllFilmAvailabilities(),
    loadFenraFilmsForComponent(EntityType.FilmList, componentId),
  ]);
  if (filter && latestLoads.get(filter.filterId) === load) buildFilter(list);
};

/** The filter may still be that of the cinemas which were listed before. */
const filterFilmsAtSites = selector((filter: FilmFilter, siteIds?: readonly string[]) =>
  filterFilms({ ...filter, siteIds: [...(siteIds ?? [])] }, getFilmsForSites(siteIds) ?? []),
);

/** The films of a list that pass its filter; undefined until everything for it is loaded. */
export const getFilmListFilms = (list: FilmList) => {
  const { componentId } = list;
  // Lists wait for the promoted films, so that none moves when these arrive.
  if (componentId && !getFenraFilmsForComponent(componentId)) return undefined;
  if (!areFilmsLoaded(list)) return undefined;
  const siteIds = getFilmListSiteIds(list);
  if (!list.filter) return getFilmsForSites(siteIds);
  const filter = getFilter(list.filter.filterId, FilterType.Film);
  return filter && filterFilmsAtSites(filter, siteIds);
};
