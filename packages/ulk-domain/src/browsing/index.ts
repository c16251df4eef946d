export {
  getFilmAdvanceBookingPeriod,
  getShowtimeAdvanceBookingPeriod,
  isFilmBookable,
  isFilmInAdvanceBooking,
} from "./advanceBooking.ts";
export { isMemberRewardBookingPeriod } from "./advanceBookingPeriods.ts";
export { businessDateSchema, formatBusinessDate, parseBusinessDate } from "./businessDates.ts";
export { getAllEvents, getEvent } from "./events.ts";
export { getFilmAvailability } from "./filmAvailability.ts";
export {
  getCastAndCrewMember,
  getCastAndCrewMembers,
  getCensorRating,
  getGenre,
  getGenres,
} from "./filmDetails.ts";
export { getAllFilms, getFilm, getFilms, getSiteFilms } from "./films.ts";
export { getFenraFilmsForComponent } from "./getFenraFilmsForComponent.ts";
export { isUnpaidBookingAvailable } from "./isUnpaidBookingAvailable.ts";
export { loadAllEvents, loadEvent } from "./loadEvents.ts";
export { loadFenraFilmsForComponent } from "./loadFenraFilmsForComponent.ts";
export {
  loadAllFilmAvailabilities,
  loadFilmAvailabilities,
  loadFilmAvailabilityForFilm,
} from "./loadFilmAvailabilities.ts";
export { loadAllFilms, loadFilm, loadFilms } from "./loadFilms.ts";
export {
  loadEventShowtimesForSite,
  loadFilmScreeningDates,
  loadShowtime,
  loadShowtimesForScreen,
} from "./loadShowtimes.ts";
export {
  loadShowtimesForBusinessDate,
  loadShowtimesForFirstBusinessDate,
  setShowtimeIdsForBusinessDate,
} from "./loadShowtimesForBusinessDate.ts";
export { loadSite, loadSites } from "./loadSites.ts";
export {
  getCurrentShowtimeForScreen,
  getInSeatDeliveryShowtimeForScreen,
} from "./screenShowtimes.ts";
export { selectSite, setSelectedSiteIds, unselectSite } from "./selectSite.ts";
export {
  getSelectedSiteIds,
  getSelectedSites,
  getUnselectedSites,
  isMaximumSelectedSitesReached,
  isSiteSelected,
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
export { compareShowtimesByStart } from "./showtimeTimes.ts";
export { getAllSites, getSingleSite, getSite } from "./sites.ts";
export { getSiteNow, getSiteTimeZone, toSiteDateTime } from "./siteTime.ts";
