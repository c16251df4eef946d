export {
  canBookShowtime,
  getFilmAdvanceBookingPeriod,
  getFirstPendingBookingPeriod,
  getPendingBookingPeriod,
  isClosedToGuest,
  isFilmBookable,
} from "./advanceBooking.ts";
export { isMemberRewardBookingPeriod } from "./advanceBookingPeriods.ts";
export { BusinessDateChoice, selectBusinessDate } from "./BusinessDateChoice.ts";
export {
  businessDateSchema,
  formatBusinessDate,
  getToday,
  isToday,
  parseBusinessDate,
} from "./businessDates.ts";
export { getAllEvents, getEvent, loadAllEvents, loadEvent } from "./events.ts";
export { getFenraFilmsForComponent, loadFenraFilmsForComponent } from "./fenraFilms.ts";
export {
  areFilmAvailabilitiesLoaded,
  getFilmAvailability,
  getListedFilmAvailability,
  loadAllFilmAvailabilities,
  loadFilmAvailabilities,
  loadFilmAvailabilityForFilm,
  loadFilmWithAvailability,
} from "./filmAvailability.ts";
export {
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
export { getAllFilms, getFilm, getFilms, getSiteFilms, isFilmUnknown, loadFilms } from "./films.ts";
export { isUnpaidBookingAvailable } from "./isUnpaidBookingAvailable.ts";
export {
  checkShowtime,
  loadEventShowtimesForSite,
  loadFilmScreeningDates,
  loadShowtime,
} from "./loadShowtimes.ts";
export {
  loadShowtimesForBusinessDate,
  loadShowtimesForFirstBusinessDate,
  loadShowtimesForScreeningDate,
} from "./loadShowtimesForBusinessDate.ts";
export { areEventShowtimesFromToday } from "./programmeOfToday.ts";
export { getAdjacentScreeningDate } from "./screeningDates.ts";
export {
  getSelectedSiteIds,
  getSelectedSites,
  isMaximumSelectedSitesReached,
  isSiteSelected,
  selectSite,
  setSelectedSiteIds,
  toggleSelectedSite,
  unselectSite,
} from "./selectedSites.ts";
export { createShowtimeQuery, getFilmScreeningDates } from "./showtimeQuery.ts";
export { getAttributeById, getAttributesByIds, getScreen, getShowtime } from "./showtimes.ts";
export { compareShowtimesByStart, getInSeatDeliveryWindow } from "./showtimeTimes.ts";
export { getAllSites, getSingleSite, getSite, loadSite, loadSites } from "./sites.ts";
export { getSiteNow } from "./siteTime.ts";
export { FilmSortingMethod, sortFilms, sortFilmsByMarketingOrder } from "./sortFilms.ts";
