/*
 * Answers requests for showtimes: those of a given day, of the next day that has some, of one
 * auditorium today, or a single one by its id. Lists come from the schedule, are narrowed down by
 * the query or the screen, and are sent along with the records they refer to. The two requests by
 * date leave out showtimes that have ended, while the other two keep them.
 */
import type {
  FirstShowtimesResponse,
  Showtime,
  ShowtimeResponse,
  ShowtimesResponse,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { found, notFound, operations, Refusal } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { areaCategoriesById } from "../seats/areaCategories.ts";
import { sitesOf } from "./catalogue.ts";
import { currentDay, dateOf, dayOf } from "./days.ts";
import { hallsOf } from "./chainCinemas.ts";
import { filmFilter, requestedShowings, requestedSiteIds } from "./query.ts";
import { findShowtime, notOver, relatedToShowtimes, showtimesOn } from "./schedule.ts";

/**
 * Unlike requestedShowings, this reads finished records of one date, so films are compared by
 * filmId and ended showtimes are removed by their endsAt.
 */
const showtimesToCome = (chain: Chain, query: URLSearchParams, businessDate: string) => {
  const isRequested = filmFilter(query);
  const day = requestedSiteIds(chain, query).flatMap((id) => showtimesOn(chain, id, businessDate));
  return notOver(chain, day).filter(({ filmId }) => isRequested(filmId));
};

const showtimesResponse = (chain: Chain, showtimes: Showtime[]): ShowtimesResponse => ({
  showtimes,
  relatedData: relatedToShowtimes(chain, showtimes),
});

export const showtimeOperations = operations({
  "GET showtimes/by-business-date/{businessDate}": ({
    chain,
    path: { businessDate },
    query,
  }): ShowtimesResponse => {
    // Without this check the schedule would treat such a text as a day without showtimes, and the
    // guest would get an empty list instead of an error.
    if (Number.isNaN(dayOf(chain, businessDate)))
      throw new Refusal(400, { message: `"${businessDate}" is not a date.` });
    return showtimesResponse(chain, showtimesToCome(chain, query, businessDate));
  },

  /** The next day with showtimes; without one the response is empty. */
  "GET showtimes/by-business-date/first": ({
    chain,
    query,
  }): FirstShowtimesResponse | undefined => {
    // Showings are grouped by cinema, so the first one may not be the earliest. Only its day is
    // used: if cinema A starts on day 12 and cinema B on day 10, day 10 is answered with the
    // showtimes of both.
    const [first] = requestedShowings(chain, query).sort((one, other) => one.day - other.day);
    if (!first) return undefined;
    const businessDate = dateOf(chain, first.day);
    return {
      businessDate,
      ...showtimesResponse(chain, showtimesToCome(chain, query, businessDate)),
    };
  },

  /** The whole day of an auditorium, so that guests in it find the film they have just seen. */
  "GET showtimes/by-screen/{screenId}": ({ chain, path }): ShowtimesResponse => {
    // The screen leads to its cinema, whose time zone decides which date is today.
    const { siteId } = found(hallsOf(chain).get(path.screenId), "screen");
    const { ianaTimeZoneName } = found(sitesOf(chain).get(siteId), "site");
    const today = dateOf(chain, currentDay(chain, ianaTimeZoneName));
    // Not passed through notOver, as a showtime that has just ended must still be found.
    const day = showtimesOn(chain, siteId, today);
    return showtimesResponse(
      chain,
      day.filter(({ screenId }) => screenId === path.screenId),
    );
  },

  "GET showtimes/{showtimeId}": ({ chain, path }): ShowtimeResponse => {
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    const related = relatedToShowtimes(chain, [showtime]);
    const {
      films: [film],
      sites: [site],
      screens: [screen],
    } = related;
    // A showtime can't be presented without these three, so it counts as not found. A rating,
    // event or booking rule may be absent and is then undefined in the response.
    if (!film || !site || !screen) throw notFound("showtime");
    return {
      showtime,
      relatedData: {
        site,
        film,
        screen,
        censorRating: related.censorRatings[0],
        event: related.events[0],
        filmAdvanceBookingRule: related.filmAdvanceBookingRules[0],
        attributes: related.attributes,
        genres: related.genres,
        castAndCrew: related.castAndCrew,
        areaCategories: pick(
          areaCategoriesById,
          showtime.areaCategories.map((area) => area.areaCategoryId),
        ),
      },
    };
  },
});
