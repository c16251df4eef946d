import type { EventAnswer, EventsAnswer } from "./contract/events.ts";
import type {
  FilmAnswer,
  FilmAvailabilitiesAnswer,
  FilmAvailabilityAnswer,
  FilmsAnswer,
  FilmScreeningDatesAnswer,
} from "./contract/films.ts";
import type {
  EventShowtimesAnswer,
  FirstShowtimesAnswer,
  ShowtimeAnswer,
  ShowtimeQuery,
  ShowtimesAnswer,
} from "./contract/showtimes.ts";
import type { SiteAnswer, SitesAnswer } from "./contract/sites.ts";
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";

/** What is on, where and when. */
export const browsing = ({ getPublic: get }: Transport) => ({
  availability: {
    films: {
      getAll: () => get<FilmAvailabilitiesAnswer>(path`films/availability`),
      getForFilm: (filmId: string) =>
        get<FilmAvailabilityAnswer>(path`films/${filmId}/availability`),
      getForSite: (siteId: string) =>
        get<FilmAvailabilitiesAnswer>(path`sites/${siteId}/films/availability`),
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
      getAll: () => get<EventsAnswer>(path`events`),
      getById: (eventId: string) => get<EventAnswer>(path`events/${eventId}`),
      getShowtimes: (eventId: string, query: Pick<ShowtimeQuery, "siteIds">) =>
        get<EventShowtimesAnswer>(path`events/${eventId}/showtimes`, { queryParams: query }),
    },
    films: {
      getAll: () => get<FilmsAnswer>(path`films`),
      getForSite: (siteId: string) => get<FilmsAnswer>(path`sites/${siteId}/films`),
      getById: (filmId: string) => get<FilmAnswer>(path`films/${filmId}`),
    },
    filmScreeningDates: {
      getAll: (query: ShowtimeQuery) =>
        get<FilmScreeningDatesAnswer>(path`film-screening-dates`, { queryParams: query }),
    },
    showtimes: {
      getById: (showtimeId: string) => get<ShowtimeAnswer>(path`showtimes/${showtimeId}`),
      /** The date is year-month-day. */
      getForBusinessDate: (businessDate: string, query: ShowtimeQuery) =>
        get<ShowtimesAnswer>(path`showtimes/by-business-date/${businessDate}`, {
          queryParams: query,
        }),
      /** Gives nothing when there are none on any day. */
      getForFirstBusinessDate: (query: ShowtimeQuery) =>
        get<FirstShowtimesAnswer | undefined>(path`showtimes/by-business-date/first`, {
          queryParams: query,
        }),
      getForScreen: (screenId: string) =>
        get<ShowtimesAnswer>(path`showtimes/by-screen/${screenId}`),
    },
    sites: {
      getAll: () => get<SitesAnswer>(path`sites`),
      getById: (siteId: string) => get<SiteAnswer>(path`sites/${siteId}`),
    },
  },
});
