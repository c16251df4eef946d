import { autorun, runInAction } from "mobx";
import type { FilmFilter, Filter, FilterOfType, FilterType } from "../stores/Filter.ts";
import { LoadingState } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";

/** The filters of a type by their ids, for callers that change one. */
export const getFiltersOfType = (type: FilterType): Map<string, Filter> => {
  const { filmFilters, showtimeFilters, subscriptionFilters } = stores.filter.data;
  return { Film: filmFilters, Showtime: showtimeFilters, Subscription: subscriptionFilters }[type];
};

/** Undefined if there is none, or if the films that it was built from are gone. */
export const getFilter = <Type extends FilterType>(filterId: string, type: Type) => {
  const filter: Filter | undefined = getFiltersOfType(type)?.get(filterId);
  const isStale = filter?.type === "Film" && isFilmFilterStale(filter);
  return isStale ? undefined : (filter as FilterOfType[Type] | undefined);
};

const isFilmFilterStale = selector(({ siteIds = [] }: FilmFilter) => {
  const { allFilmIds, filmIdsBySiteId } = stores.browsing.data;
  const lists = siteIds.length > 0 ? siteIds.map((id) => filmIdsBySiteId.get(id)) : [allFilmIds];
  return lists.some((list) => !list || list.loadingState === LoadingState.NotLoaded);
});

// Otherwise a stale filter would return with options that the films loaded next may lack.
autorun(() => {
  const { filmFilters } = stores.filter.data;
  const stale = [...filmFilters.values()].filter(isFilmFilterStale);
  if (stale.length > 0) runInAction(() => stale.forEach(({ id }) => filmFilters.delete(id)));
});
