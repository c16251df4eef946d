import type { PromotedEntity } from "../marketing-rules/experiences.ts";
import type { ShowtimeAttribute } from "../sales-api/contract/attributes.ts";
import type { CinemaEvent } from "../sales-api/contract/events.ts";
import type {
  CastAndCrewMember,
  CensorRating,
  Film,
  FilmAdvanceBookingRule,
  FilmAvailability,
  FilmScreeningDate,
  Genre,
} from "../sales-api/contract/films.ts";
import type { Screen } from "../sales-api/contract/seats.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { Site } from "../sales-api/contract/sites.ts";
import { createMap, createNotLoaded } from "./loadable.ts";
import type { LoadableEntry, LoadableMap, StoreMap } from "./loadable.ts";

export interface BrowsingState {
  allSiteIds: LoadableEntry<string[]>;
  allFilmIds: LoadableEntry<string[]>;
  eventIdsForAllEvents: LoadableEntry<string[]>;
  /** The films whose availability across all sites the server lists. */
  allFilmAvailabilities: LoadableEntry<string[]>;
  /** The cinemas that the guest has chosen, in that order. */
  selectedSiteIds: readonly string[];

  sitesById: LoadableMap<Site>;
  filmsById: LoadableMap<Film>;
  filmAdvanceBookingRulesById: LoadableMap<FilmAdvanceBookingRule>;
  castAndCrewMembersById: LoadableMap<CastAndCrewMember>;
  genresById: LoadableMap<Genre>;
  censorRatingsById: LoadableMap<CensorRating>;
  showtimesById: LoadableMap<Showtime>;
  attributesById: LoadableMap<ShowtimeAttribute>;
  screensById: LoadableMap<Screen>;
  eventsById: LoadableMap<CinemaEvent>;

  filmIdsBySiteId: LoadableMap<string[]>;
  filmAvailabilitiesBySiteId: LoadableMap<string[]>;
  /** By the key of a film id and a site id. Also of films that no list has any more, for their own pages. */
  filmAvailabilitiesByQuery: LoadableMap<FilmAvailability>;
  /** By the key of film ids and site ids, then by business date. */
  showtimeIdsForQueryByBusinessDate: StoreMap<LoadableMap<string[]>>;
  showtimeIdsByScreenId: LoadableMap<string[]>;
  /** By site id, then by event id. */
  showtimeIdsForEventBySite: StoreMap<LoadableMap<string[]>>;
  filmScreeningDatesForQuery: LoadableMap<FilmScreeningDate[]>;
}

export const createBrowsingState = (): BrowsingState => ({
  allSiteIds: createNotLoaded(),
  allFilmIds: createNotLoaded(),
  eventIdsForAllEvents: createNotLoaded(),
  allFilmAvailabilities: createNotLoaded(),
  selectedSiteIds: [],
  sitesById: createMap(),
  filmsById: createMap(),
  filmAdvanceBookingRulesById: createMap(),
  castAndCrewMembersById: createMap(),
  genresById: createMap(),
  censorRatingsById: createMap(),
  showtimesById: createMap(),
  attributesById: createMap(),
  screensById: createMap(),
  eventsById: createMap(),
  filmIdsBySiteId: createMap(),
  filmAvailabilitiesBySiteId: createMap(),
  filmAvailabilitiesByQuery: createMap(),
  showtimeIdsForQueryByBusinessDate: createMap(),
  showtimeIdsByScreenId: createMap(),
  showtimeIdsForEventBySite: createMap(),
  filmScreeningDatesForQuery: createMap(),
});

export interface TemporaryBrowsingState {
  /** By the ids of showtimes that the server no longer has, nor sells their seats and tickets. */
  cancelledShowtimes: StoreMap<true>;
  /** By the ids of films that the server doesn't have, though the chain's content may name them. */
  unknownFilms: StoreMap<true>;
  fenraFilmsForComponent: LoadableMap<PromotedEntity[]>;
}
