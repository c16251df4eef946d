import { hasPassed } from "../records/now.ts";
import { FilmCategory } from "../sales-api/contract/films.ts";
import type { BookingMode } from "../sales-api/contract/shared.ts";
import { ShowtimeRestriction } from "../sales-api/contract/showtimes.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { getBookablePeriod } from "./advanceBookingPeriods.ts";
import { requireFilmAvailability } from "./filmAvailability.ts";
import { getShowtime } from "./showtimes.ts";

/** When this guest may first book a film before its general sale; undefined if never. */
export const getFilmAdvanceBookingPeriod = (
  filmId: string,
  siteId?: string,
  bookingMode?: BookingMode,
) => getBookablePeriod(requireFilmAvailability(filmId, siteId).advanceBookingPeriods, bookingMode);

/** Whether this guest can book the film already, before its general sale. */
export const isFilmInAdvanceBooking = (
  filmId: string,
  siteId?: string,
  bookingMode?: BookingMode,
) =>
  requireFilmAvailability(filmId, siteId).categories.includes(FilmCategory.AdvanceBooking) &&
  hasPassed(getFilmAdvanceBookingPeriod(filmId, siteId, bookingMode)?.startsAt);

export const isFilmBookable = (filmId: string, siteId?: string) =>
  requireFilmAvailability(filmId, siteId).categories.includes(FilmCategory.NowShowing) ||
  isFilmInAdvanceBooking(filmId, siteId);

/** From when this guest may book a showtime; undefined for one that is open to all. */
export const getShowtimeAdvanceBookingPeriod = (showtimeId: string, bookingMode?: BookingMode) => {
  const showtime = getShowtime(showtimeId);
  if (!showtime)
    throw new Error(`Cannot find advance booking period for showtime with ID: ${showtimeId}.`);
  if (!showtime.restrictions.includes(ShowtimeRestriction.FilmAdvanceBookingRule)) return undefined;

  const ruleId = showtime.filmAdvanceBookingRuleId ?? "";
  const rule = getLastPayload(stores.browsing.data.filmAdvanceBookingRulesById.get(ruleId));
  if (!rule) throw new Error(`Cannot find advance booking rule with ID: ${ruleId}.`);
  const period = getBookablePeriod(rule.bookingPeriods, bookingMode);
  if (!period) throw new Error(`Cannot find advance booking period for rule with ID: ${ruleId}.`);
  return period;
};
