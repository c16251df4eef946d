import { mapDefined } from "../records/lists.ts";
import { hasPassed } from "../records/hasPassed.ts";
import { FilmCategory } from "../sales-api/contract/films.ts";
import type { FilmAvailability } from "../sales-api/contract/films.ts";
import type { BookingMode } from "../sales-api/contract/shared.ts";
import { ShowtimeRestriction } from "../sales-api/contract/showtimes.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import {
  canRewardsOpenOne,
  getBookablePeriod,
  getFirstPeriod,
  getPeriodsOfMode,
} from "./advanceBookingPeriods.ts";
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

/** Whether this guest can book a film before its general sale. Its availability has to be loaded. */
export const isFilmInAdvanceBooking = (
  filmId: string,
  siteId?: string,
  bookingMode?: BookingMode,
) => isInAdvanceBooking(requireFilmAvailability(filmId, siteId), bookingMode);

/** While a member's rewards are loading, also a film that these may open to them. */
export const isFilmBookable = (filmId: string, siteId?: string) => {
  const { categories, advanceBookingPeriods } = requireFilmAvailability(filmId, siteId);
  return (
    categories.includes(FilmCategory.NowShowing) ||
    isFilmInAdvanceBooking(filmId, siteId) ||
    (categories.includes(FilmCategory.AdvanceBooking) &&
      canRewardsOpenOne(advanceBookingPeriods.filter(({ startsAt }) => hasPassed(startsAt))))
  );
};

/**
 * When a showtime can be booked, in the given booking mode or in any. Undefined for one that is open
 * to all, and if it isn't known in which of its periods this guest may book: then the server decides.
 */
const getShowtimePeriods = (showtimeId: string, bookingMode?: BookingMode) => {
  const showtime = getShowtime(showtimeId);
  if (!showtime?.restrictions.includes(ShowtimeRestriction.FilmAdvanceBookingRule))
    return undefined;
  const rules = stores.browsing.data.filmAdvanceBookingRulesById;
  const rule = getLastPayload(rules.get(showtime.filmAdvanceBookingRuleId ?? ""));
  const periods = rule && getPeriodsOfMode(rule.bookingPeriods, bookingMode);
  return periods && !canRewardsOpenOne(periods) ? periods : undefined;
};

/** The period that this guest has to wait for; undefined once the showtime can be booked. */
export const getPendingBookingPeriod = (showtimeId: string, bookingMode?: BookingMode) => {
  const period = getBookablePeriod(getShowtimePeriods(showtimeId, bookingMode) ?? []);
  return hasPassed(period?.startsAt) ? undefined : period;
};

/** Whether only others can book a showtime: this guest has no period to wait for. */
export const isClosedToGuest = (showtimeId: string, bookingMode?: BookingMode) => {
  const periods = getShowtimePeriods(showtimeId, bookingMode);
  return periods !== undefined && !getBookablePeriod(periods);
};

/** Whether this guest can book a showtime now, in the given booking mode or in any. */
export const canBookShowtime = (showtimeId: string, bookingMode?: BookingMode) =>
  !isClosedToGuest(showtimeId, bookingMode) && !getPendingBookingPeriod(showtimeId, bookingMode);

/** The first one of several showtimes, unless one of them can be booked already. */
export const getFirstPendingBookingPeriod = (showtimes: readonly Showtime[]) =>
  showtimes.some(({ id }) => canBookShowtime(id))
    ? undefined
    : getFirstPeriod(mapDefined(showtimes, ({ id }) => getPendingBookingPeriod(id)));
