export { buildFilmFilter } from "./buildFilmFilter.ts";
export { buildShowtimeFilter } from "./buildShowtimeFilter.ts";
export {
  clearFilterSections,
  selectFilterValues,
  setFilterSectionClearable,
  setFilterValue,
} from "./changeFilter.ts";
export * from "../stores/Filter.ts";
export { filterFilms } from "./filterFilms.ts";
export { countSelectedFilterOptions, getSelectedFilterValues } from "./filterSections.ts";
export { filterShowtimes } from "./filterShowtimes.ts";
export { filterSubscriptionBillingOptions } from "./filterSubscriptionBillingOptions.ts";
export { getEventShowtimesForSite, getShowtimesForBusinessDate } from "./filteredShowtimes.ts";
export { getFilmsForSites } from "./filterFilms.ts";
export { getFilter } from "./getFilter.ts";
export { matchesFilterSection } from "./filterSections.ts";
