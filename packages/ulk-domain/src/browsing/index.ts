export {
  getFilmAdvanceBookingPeriod,
  getFirstPendingBookingPeriod,
  getPendingBookingPeriod,
  getShowtimeAdvanceBookingPeriod,
  isFilmBookable,
  isFilmInAdvanceBooking,
} from "./advanceBooking.ts";
export { isMemberRewardBookingPeriod } from "./advanceBookingPeriods.ts";
export {
  businessDateSchema,
  formatBusinessDate,
  isToday,
  parseBusinessDate,
} from "./businessDates.ts";
export { getAllEvents, getEvent, loadAllEvents, loadEvent } from "./events.ts";
export { getFenraFilmsForComponent, loadFenraFilmsForComponent } from "./fenraFilms.ts";
export {
  areFilmAvailabilitiesLoaded,
  getFilmAvailability,
  loadAllFilmAvailabilities,
  loadFilmAvailabilities,
  loadFilmAvailabilityForFilm,
  loadFilmWithAvailability,
} from "./filmAvailability.ts";
export {
  getCastAndCrewMember,
  getCastAndCrewMembers,
  getCensorRating,
  getFilmActors,
  getFilmCensorRating,
  getFilmDirectors,
  getGenre,
  getGenres,
} from "./filmDetails.ts";
export {
  FilmPromotedTagType,
  FilmStatusType,
  getFilmPromotedTagType,
  getFilmStatus,
} from "./filmStatus.ts";
export {
  getAllFilms,
  getFilm,
  getFilms,
  getSiteFilms,
  loadAllFilms,
  loadFilm,
  loadFilms,
} from "./films.ts";
export { isUnpaidBookingAvailable } from "./isUnpaidBookingAvailable.ts";
export {
  loadEventShowtimesForSite,
  loadFilmScreeningDates,
  loadShowtime,
  loadShowtimesForScreen,
} from "./loadShowtimes.ts";
export {
  loadShowtimesForBusinessDate,
  loadShowtimesForFirstBusinessDate,
  loadShowtimesForScreeningDate,
  setShowtimeIdsForBusinessDate,
} from "./loadShowtimesForBusinessDate.ts";
export { getAdjacentScreeningDate } from "./screeningDates.ts";
export {
  getCurrentShowtimeForScreen,
  getInSeatDeliveryShowtimeForScreen,
} from "./screenShowtimes.ts";
export {
  getSelectedSiteIds,
  getSelectedSites,
  getUnselectedSites,
  isMaximumSelectedSitesReached,
  isSiteSelected,
  selectSite,
  setSelectedSiteIds,
  toggleSelectedSite,
  unselectSite,
} from "./selectedSites.ts";
export { createShowtimeQuery, getFilmScreeningDates } from "./showtimeQuery.ts";
export {
  getAttributeById,
  getAttributesByIds,
  getScreen,
  getShowtime,
  getShowtimeFilm,
  getShowtimeLoadable,
} from "./showtimes.ts";
export { compareShowtimesByStart, getInSeatDeliveryWindow } from "./showtimeTimes.ts";
export { getAllSites, getSingleSite, getSite, loadSite, loadSites } from "./sites.ts";
export { getSiteNow, getSiteTimeZone, toSiteDateTime } from "./siteTime.ts";
export {
  compareFilms,
  FilmSortingMethod,
  sortFilms,
  sortFilmsByDisplayPriority,
  sortFilmsByMarketingOrder,
} from "./sortFilms.ts";
