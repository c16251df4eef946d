/*
 * Turns ids and queries into GET requests for films, events, showtimes and sites, and returns what
 * the transport's `getPublic` returns. The functions share that one function and keep no state, so
 * they can be called in any order. Most pass a `defaults` record next to the response type: the
 * two describe the same response and must change together. Queries go along as `queryParams`,
 * apart from the path.
 */
import type { EventResponse, EventsResponse } from "./contract/events.ts";
import type {
  FilmResponse,
  FilmAvailabilitiesResponse,
  FilmAvailabilityResponse,
  FilmsResponse,
  FilmScreeningDatesResponse,
} from "./contract/films.ts";
import type {
  EventShowtimesResponse,
  FirstShowtimesResponse,
  ShowtimeResponse,
  ShowtimeQuery,
  ShowtimesResponse,
} from "./contract/showtimes.ts";
import type { SiteResponse, SitesResponse } from "./contract/sites.ts";
import {
  eventResponse,
  eventShowtimesResponse,
  eventsResponse,
  filmAvailabilitiesResponse,
  filmAvailabilityResponse,
  filmResponse,
  filmScreeningDatesResponse,
  filmsResponse,
  showtimeResponse,
  showtimesResponse,
  siteResponse,
  sitesResponse,
} from "./defaults/browsing.ts";
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";

/** What is on, where and when. */
export const browsing = ({ getPublic: get }: Transport) => ({
  availability: {
    films: {
      // Availability of films comes in two shapes: the list type here and for a site, the single
      // type for one film. Each needs its own defaults.
      getAll: () =>
        get<FilmAvailabilitiesResponse>(path`films/availability`, {
          defaults: filmAvailabilitiesResponse,
        }),
      getForFilm: (filmId: string) =>
        get<FilmAvailabilityResponse>(path`films/${filmId}/availability`, {
          defaults: filmAvailabilityResponse,
        }),
      getForSite: (siteId: string) =>
        get<FilmAvailabilitiesResponse>(path`sites/${siteId}/films/availability`, {
          defaults: filmAvailabilitiesResponse,
        }),
    },
    showtimes: {
      // Typed as unknown and sent without defaults, as is the request for one showtime below: a
      // caller has to check the shape before reading a field.
      getAll: (query?: object) =>
        get<unknown>(path`showtimes/availability`, { queryParams: query }),
      getForShowtime: (showtimeId: string) =>
        get<unknown>(path`showtimes/${showtimeId}/availability`),
    },
  },
  masterData: {
    events: {
      getAll: () => get<EventsResponse>(path`events`, { defaults: eventsResponse }),
      getById: (eventId: string) =>
        get<EventResponse>(path`events/${eventId}`, { defaults: eventResponse }),
      // Of the showtime query, the type admits only the sites here; other filters don't compile in
      // a literal.
      getShowtimes: (eventId: string, query: Pick<ShowtimeQuery, "siteIds">) =>
        get<EventShowtimesResponse>(path`events/${eventId}/showtimes`, {
          defaults: eventShowtimesResponse,
          queryParams: query,
        }),
    },
    films: {
      // The list for all sites and the one for a single site share type and defaults, so code that
      // shows one can show the other.
      getAll: () => get<FilmsResponse>(path`films`, { defaults: filmsResponse }),
      getForSite: (siteId: string) =>
        get<FilmsResponse>(path`sites/${siteId}/films`, { defaults: filmsResponse }),
      getById: (filmId: string) =>
        get<FilmResponse>(path`films/${filmId}`, { defaults: filmResponse }),
    },
    filmScreeningDates: {
      // Unlike the lists of films and sites, this one requires a query, as do the showtimes by
      // business date.
      getAll: (query: ShowtimeQuery) =>
        get<FilmScreeningDatesResponse>(path`film-screening-dates`, {
          defaults: filmScreeningDatesResponse,
          queryParams: query,
        }),
    },
    showtimes: {
      getById: (showtimeId: string) =>
        get<ShowtimeResponse>(path`showtimes/${showtimeId}`, { defaults: showtimeResponse }),
      /** The date is year-month-day. */
      getForBusinessDate: (businessDate: string, query: ShowtimeQuery) =>
        get<ShowtimesResponse>(path`showtimes/by-business-date/${businessDate}`, {
          defaults: showtimesResponse,
          queryParams: query,
        }),
      /** Undefined if no day has showtimes. */
      getForFirstBusinessDate: (query: ShowtimeQuery) =>
        get<FirstShowtimesResponse | undefined>(path`showtimes/by-business-date/first`, {
          defaults: showtimesResponse,
          queryParams: query,
        }),
      // Takes no query, so a caller who wants fewer showtimes of the screen has to filter the
      // response.
      getForScreen: (screenId: string) =>
        get<ShowtimesResponse>(path`showtimes/by-screen/${screenId}`, {
          defaults: showtimesResponse,
        }),
    },
    sites: {
      getAll: () => get<SitesResponse>(path`sites`, { defaults: sitesResponse }),
      getById: (siteId: string) =>
        get<SiteResponse>(path`sites/${siteId}`, { defaults: siteResponse }),
    },
  },
});
