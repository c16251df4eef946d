/*
 * Describes showtimes, the query that selects them and the responses that carry them. A showtime
 * holds the ids of its film, site, screen and event, while the records come beside it in
 * relatedData and are matched by id. Responses with several showtimes carry lists of records; the
 * response for a single one carries that showtime's own film, site and screen.
 */
import type { ShowtimeAttribute } from "./attributes.ts";
import type { CinemaEvent } from "./events.ts";
import type {
  CastAndCrewMember,
  CensorRating,
  Film,
  FilmAdvanceBookingRule,
  Genre,
} from "./films.ts";
import type { AreaCategory, Screen, ShowtimeAreaCategory } from "./seats.ts";
import type { Site } from "./sites.ts";

/**
 * The object gives the value at run time; the type of the same name allows just its keys, so each
 * key has to equal its value.
 */
export const ShowtimeRestriction = {
  FilmAdvanceBookingRule: "FilmAdvanceBookingRule",
} as const;
export type ShowtimeRestriction = keyof typeof ShowtimeRestriction;

export interface ShowtimeSchedule {
  /** The evening that a late show belongs to: year-month-day. */
  businessDate: string;
  startsAt: string;
  endsAt: string;
  filmStartsAt: string;
  filmEndsAt: string;
  /** While food can be brought to the seat. */
  inSeatItemDelivery?: { startsAt: string; endsAt: string };
}

export interface Showtime {
  id: string;
  filmId: string;
  siteId: string;
  screenId: string;
  seatLayoutId: string;
  eventId?: string;
  attributeIds: string[];
  schedule: ShowtimeSchedule;
  areaCategories: ShowtimeAreaCategory[];
  isSoldOut: boolean;
  isAllocatedSeating: boolean;
  restrictions: ShowtimeRestriction[];
  filmAdvanceBookingRuleId?: string;
}

/** Which showtimes to load. */
export interface ShowtimeQuery {
  /**
   * May be left out, unlike siteIds: a query without films is valid, one without a list of sites
   * doesn't compile.
   */
  filmIds?: readonly string[];
  siteIds: readonly string[];
}

interface ShowtimesRelatedData {
  films: Film[];
  sites: Site[];
  attributes: ShowtimeAttribute[];
  censorRatings: CensorRating[];
  genres: Genre[];
  castAndCrew: CastAndCrewMember[];
  screens: Screen[];
  filmAdvanceBookingRules: FilmAdvanceBookingRule[];
}

export interface ShowtimesResponse {
  showtimes: Showtime[];
  relatedData: ShowtimesRelatedData & { events: CinemaEvent[] };
}

/** The showtimes of the first day that has any. */
export interface FirstShowtimesResponse extends ShowtimesResponse {
  businessDate: string;
}

export interface EventShowtimesResponse {
  showtimes: Showtime[];
  /**
   * A single event replaces the list of ShowtimesResponse, so the two responses can't stand in for
   * each other.
   */
  relatedData: ShowtimesRelatedData & { event: CinemaEvent };
}

export interface ShowtimeResponse {
  showtime: Showtime;
  relatedData: {
    site: Site;
    film: Film;
    screen: Screen;
    censorRating?: CensorRating;
    event?: CinemaEvent;
    filmAdvanceBookingRule?: FilmAdvanceBookingRule;
    attributes: ShowtimeAttribute[];
    genres: Genre[];
    castAndCrew: CastAndCrewMember[];
    areaCategories: AreaCategory[];
  };
}
