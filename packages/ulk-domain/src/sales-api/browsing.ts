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
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";

/** What is on, where and when. */
export const browsing = ({ getPublic: get }: Transport) => ({
  availability: {
    films: {
      getAll: () => get<FilmAvailabilitiesResponse>(path`films/availability`),
      getForFilm: (filmId: string) =>
        get<FilmAvailabilityResponse>(path`films/${filmId}/availability`),
      getForSite: (siteId: string) =>
        get<FilmAvailabilitiesResponse>(path`sites/${siteId}/films/availability`),
    },
    showtimes: {
      getAll: (query?: object) =>
        get<unknown>(path`showtimes/availability`, { queryParams: query }),
      getForShowtime: (showtimeId: string) =>
        get<unknown>(path`showtimes/${showtimeId}/availability`),
    },
  },
  masterData: {
    events: {
      getAll: () => get<EventsResponse>(path`events`),
      getById: (eventId: string) => get<EventResponse>(path`events/${eventId}`),
      getShowtimes: (eventId: string, query: Pick<ShowtimeQuery, "siteIds">) =>
        get<EventShowtimesResponse>(path`events/${eventId}/showtimes`, { queryParams: query }),
    },
    films: {
      getAll: () => get<FilmsResponse>(path`films`),
      getForSite: (siteId: string) => get<FilmsResponse>(path`sites/${siteId}/films`),
      getById: (filmId: string) => get<FilmResponse>(path`films/${filmId}`),
    },
    filmScreeningDates: {
      getAll: (query: ShowtimeQuery) =>
        get<FilmScreeningDatesResponse>(path`film-screening-dates`, { queryParams: query }),
    },
    showtimes: {
      getById: (showtimeId: string) => get<ShowtimeResponse>(path`showtimes/${showtimeId}`),
      /** The date is year-month-day. */
      getForBusinessDate: (businessDate: string, query: ShowtimeQuery) =>
        get<ShowtimesResponse>(path`showtimes/by-business-date/${businessDate}`, {
          queryParams: query,
        }),
      /** Undefined if no day has showtimes. */
      getForFirstBusinessDate: (query: ShowtimeQuery) =>
        get<FirstShowtimesResponse | undefined>(path`showtimes/by-business-date/first`, {
          queryParams: query,
        }),
      getForScreen: (screenId: string) =>
        get<ShowtimesResponse>(path`showtimes/by-screen/${screenId}`),
    },
    sites: {
      getAll: () => get<SitesResponse>(path`sites`),
      getById: (siteId: string) => get<SiteResponse>(path`sites/${siteId}`),
    },
  },
});
