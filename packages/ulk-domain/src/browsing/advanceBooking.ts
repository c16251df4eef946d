import { mapDefined } from "../records/lists.ts";
import { hasPassed } from "../records/now.ts";
import { FilmCategory } from "../sales-api/contract/films.ts";
import type { FilmAvailability } from "../sales-api/contract/films.ts";
import type { BookingMode } from "../sales-api/contract/shared.ts";
import { ShowtimeRestriction } from "../sales-api/contract/showtimes.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { getBookablePeriod, getFirstPeriod } from "./advanceBookingPeriods.ts";
import { requireFilmAvailability } from "./filmAvailability.ts";
import { getShowtime } from "./showtimes.ts";

/** When this guest may first book a film before its general sale; undefined if never. */
export const getFilmAdvanceBookingPeriod = (
  filmId: string,
  siteId?: string,
  bookingMode?: BookingMode,
) => getBookablePeriod(requireFilmAvailability(filmId, siteId).advanceBookingPeriods, bookingMode);

/** Whether this guest can book a film with this availability already, before its general sale. */
export const isInAdvanceBooking = (
  { categories, advanceBookingPeriods }: FilmAvailability,
  bookingMode?: BookingMode,
) =>
  categories.includes(FilmCategory.AdvanceBooking) &&
  hasPassed(getBookablePeriod(advanceBookingPeriods, bookingMode)?.startsAt);

/** The same for a film whose availability is loaded. */
export const isFilmInAdvanceBooking = (
  filmId: string,
  siteId?: string,
  bookingMode?: BookingMode,
) => isInAdvanceBooking(requireFilmAvailability(filmId, siteId), bookingMode);

export const isFilmBookable = (filmId: string, siteId?: string) =>
  requireFilmAvailability(filmId, siteId).categories.includes(FilmCategory.NowShowing) ||
  isFilmInAdvanceBooking(filmId, siteId);

/**
 * From when this guest may book a showtime. Undefined for one that is open to all, and also when no
 * period is open to this guest: then the server decides.
 */
export const getShowtimeAdvanceBookingPeriod = (showtimeId: string, bookingMode?: BookingMode) => {
  const showtime = getShowtime(showtimeId);
  if (!showtime?.restrictions.includes(ShowtimeRestriction.FilmAdvanceBookingRule))
    return undefined;
  const rules = stores.browsing.data.filmAdvanceBookingRulesById;
  const rule = getLastPayload(rules.get(showtime.filmAdvanceBookingRuleId ?? ""));
  return rule && getBookablePeriod(rule.bookingPeriods, bookingMode);
};

/** The period that this guest has to wait for; undefined once the showtime can be booked. */
export const getPendingBookingPeriod = (showtimeId: string) => {
  const period = getShowtimeAdvanceBookingPeriod(showtimeId);
  return hasPassed(period?.startsAt) ? undefined : period;
};

/** The first one of several showtimes, unless one of them can be booked already. */
export const getFirstPendingBookingPeriod = (showtimes: readonly Showtime[]) => {
  const periods = mapDefined(showtimes, ({ id }) => getPendingBookingPeriod(id));
  return periods.length === showtimes.length ? getFirstPeriod(periods) : undefined;
};
