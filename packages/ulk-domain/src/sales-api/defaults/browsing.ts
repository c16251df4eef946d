/*
 * Supplies fallback values for what the server may leave out of its answers about sites, events,
 * films and showtimes. The record shapes come first, and the responses further down are put
 * together from them. A plain value fills a gap, a list with one entry describes the records of
 * that list, and a function marks a part that may be missing altogether. All are constants built
 * while the module loads, so whatever is used outside a function must be declared above its use.
 */
import type { ShowtimeAttribute } from "../contract/attributes.ts";
import type { CinemaEvent, EventResponse, EventsResponse } from "../contract/events.ts";
import type {
  AdvanceBookingPeriod,
  CensorRating,
  Film,
  FilmAdvanceBookingRule,
  FilmAvailabilitiesResponse,
  FilmAvailability,
  FilmAvailabilityResponse,
  FilmResponse,
  FilmScreeningDatesResponse,
  FilmsResponse,
} from "../contract/films.ts";
import type {
  EventShowtimesResponse,
  Showtime,
  ShowtimeResponse,
  ShowtimesResponse,
} from "../contract/showtimes.ts";
import type { Site, SiteResponse, SitesResponse } from "../contract/sites.ts";
import type { Defaults } from "./Defaults.ts";
import { areaCategory } from "./seats.ts";
import { named, optionalText, personal, text } from "./shared.ts";

export const site: Defaults<Site> = {
  name: text,
  contactDetails: {
    phoneNumbers: [],
    // The whole address may be missing, and so may each of its lines, so callers have to check
    // both. The phone numbers can be looped over without a check.
    addressV2: () => ({
      line1: optionalText,
      line2: optionalText,
      line3: optionalText,
      line4: optionalText,
    }),
  },
  allowedItemDeliveryMethods: [],
};

export const event: Defaults<CinemaEvent> = {
  name: text,
  description: optionalText,
  schedule: {},
};

export const film: Defaults<Film> = {
  title: text,
  synopsis: text,
  shortSynopsis: text,
  releaseDate: "",
  genreIds: [],
  censorRatingNote: optionalText,
  actors: [],
  directors: [],
  trailers: [],
};

export const censorRating: Defaults<CensorRating> = {
  classification: text,
  classificationDescription: text,
};

export const attribute: Defaults<ShowtimeAttribute> = {
  name: text,
  shortName: text,
  description: text,
};

/**
 * Shared by availabilities and advance booking rules, so a field added here reaches both. It must
 * stay above them, as their lists read it at load.
 */
const advanceBookingPeriod: Defaults<AdvanceBookingPeriod> = {
  startsAt: "",
  orderBookingModes: [],
};

export const filmAvailability: Defaults<FilmAvailability> = {
  categories: [],
  advanceBookingPeriods: [advanceBookingPeriod],
  showtimeAttributeIds: [],
};

export const filmAdvanceBookingRule: Defaults<FilmAdvanceBookingRule> = {
  bookingPeriods: [advanceBookingPeriod],
};

export const showtime: Defaults<Showtime> = {
  filmId: "",
  attributeIds: [],
  schedule: { startsAt: "", endsAt: "", filmStartsAt: "", filmEndsAt: "" },
  areaCategories: [],
  restrictions: [],
};

/**
 * The part that has the same form in every film and showtime response below. Ratings and events
 * are left to each response, because some have a list of them and others a single one.
 */
const relatedFilmData: Defaults<Pick<FilmsResponse["relatedData"], "castAndCrew" | "genres">> = {
  castAndCrew: [personal],
  genres: [named],
};

/**
 * Also serves as the related data of both event responses, so a change here alters those too.
 */
export const sitesResponse: Defaults<SitesResponse> = { sites: [site] };
export const siteResponse: Defaults<SiteResponse> = { site: () => site };

export const eventsResponse: Defaults<EventsResponse> = {
  events: [event],
  relatedData: sitesResponse,
};
export const eventResponse: Defaults<EventResponse> = {
  event: () => event,
  relatedData: sitesResponse,
};

export const filmsResponse: Defaults<FilmsResponse> = {
  films: [film],
  relatedData: { ...relatedFilmData, censorRatings: [censorRating], events: [event] },
};
export const filmResponse: Defaults<FilmResponse> = {
  film: () => film,
  relatedData: { ...relatedFilmData, censorRating: () => censorRating, event: () => event },
};

export const filmAvailabilitiesResponse: Defaults<FilmAvailabilitiesResponse> = {
  filmAvailabilities: [filmAvailability],
  relatedData: { attributes: [attribute] },
};
export const filmAvailabilityResponse: Defaults<FilmAvailabilityResponse> = {
  filmAvailability,
  relatedData: { attributes: [attribute] },
};

/**
 * The dates, screenings and sites are spelled out just to reach the innermost list, the attribute
 * ids of one film at one site on one date.
 */
export const filmScreeningDatesResponse: Defaults<FilmScreeningDatesResponse> = {
  filmScreeningDates: [{ filmScreenings: [{ sites: [{ showtimeAttributeIds: [] }] }] }],
};

/**
 * Leaves out events, because a list of showtimes has `events` while the showtimes of one event
 * have a single `event`. The two responses below each add their own.
 */
const relatedShowtimeData: Defaults<Omit<ShowtimesResponse["relatedData"], "events">> = {
  ...relatedFilmData,
  films: [film],
  sites: [site],
  attributes: [attribute],
  censorRatings: [censorRating],
  screens: [named],
  filmAdvanceBookingRules: [filmAdvanceBookingRule],
};

export const showtimesResponse: Defaults<ShowtimesResponse> = {
  showtimes: [showtime],
  relatedData: { ...relatedShowtimeData, events: [event] },
};
export const eventShowtimesResponse: Defaults<EventShowtimesResponse> = {
  showtimes: [showtime],
  relatedData: { ...relatedShowtimeData, event: () => event },
};
/**
 * Can't reuse `relatedShowtimeData`: one showtime has one film, site and screen, under singular
 * names. Only its attributes and area categories are lists.
 */
export const showtimeResponse: Defaults<ShowtimeResponse> = {
  showtime: () => showtime,
  relatedData: {
    ...relatedFilmData,
    site: () => site,
    film: () => film,
    screen: () => named,
    censorRating: () => censorRating,
    event: () => event,
    filmAdvanceBookingRule: () => filmAdvanceBookingRule,
    attributes: [attribute],
    areaCategories: [areaCategory],
  },
};
