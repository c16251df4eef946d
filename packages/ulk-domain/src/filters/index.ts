export * from "../stores/Filter.ts";
export { buildFilmFilter } from "./buildFilmFilter.ts";
export { buildShowtimeFilter } from "./buildShowtimeFilter.ts";
export {
  clearFilterSections,
  replaceFilterValues,
  selectFilterValues,
  setFilterSectionClearable,
  setFilterValue,
  withSelectedValues,
} from "./changeFilter.ts";
export { countFilterResults } from "./countFilterResults.ts";
export { getEventShowtimesForSite, getShowtimesForBusinessDate } from "./filteredShowtimes.ts";
export { getFilmListFilms, getFilmListSiteIds, loadFilmList } from "./filmList.ts";
export { filterFilms, getFilmsForSites } from "./filterFilms.ts";
export {
  countSelectedFilterOptions,
  getFilterSection,
  getSelectedFilterValues,
} from "./filterSections.ts";
export { getFilteredScreeningDates } from "./filterScreeningDates.ts";
export { getShowtimeFilterForFilms } from "./getShowtimeFilterForFilms.ts";
export { getFilter } from "./getFilter.ts";
