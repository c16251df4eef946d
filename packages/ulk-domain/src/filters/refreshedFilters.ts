import type { FilmFilter } from "../stores/Filter.ts";
import { stores } from "../stores/stores.ts";

const refreshedFilters = new Map<string, FilmFilter>();

/**
 * To be called before films are cleared to be loaded again. Their filters go with them, but what the
 * guest has chosen returns: a refresh must not lead to other films.
 */
export const rememberFilmFilters = () => {
  for (const [id, filter] of stores.filter.data.filmFilters) refreshedFilters.set(id, filter);
};

/** The filter as it was before the refresh; only once. */
export const takeRefreshedFilter = (filterId: string) => {
  const filter = refreshedFilters.get(filterId);
  refreshedFilters.delete(filterId);
  return filter;
};
