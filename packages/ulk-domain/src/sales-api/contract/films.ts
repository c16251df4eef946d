/*
 * Describes films as the sales API sends them, with their availability, advance booking and
 * screening dates. Films refer to cast, genres, ratings and events by id, and a response carries
 * those records once under `relatedData`, so a reader has to join the two. Availability and
 * screening dates arrive in responses of their own and point back by `filmId`.
 */
import type { ShowtimeAttribute } from "./attributes.ts";
import type { CinemaEvent } from "./events.ts";
import type { BookingMode, PersonName, TranslatableText } from "./shared.ts";

/**
 * The type below is built from the keys, so key and value must be spelt alike; otherwise the
 * constant's own members wouldn't fit the type.
 */
export const FilmCategory = {
  NowShowing: "NowShowing",
  ComingSoon: "ComingSoon",
  AdvanceBooking: "AdvanceBooking",
} as const;
export type FilmCategory = keyof typeof FilmCategory;

export const BookingPeriodRestriction = {
  None: "None",
  MemberReward: "MemberReward",
} as const;
export type BookingPeriodRestriction = keyof typeof BookingPeriodRestriction;

export const TrailerProvider = {
  Quorvex: "Quorvex",
  External: "External",
} as const;
export type TrailerProvider = keyof typeof TrailerProvider;

export interface Trailer {
  provider: TrailerProvider;
  uri: string;
}

export interface Film {
  id: string;
  title: TranslatableText;
  synopsis: TranslatableText;
  shortSynopsis: TranslatableText;
  releaseDate: string;
  runtimeInMinutes?: number;
  genreIds: string[];
  /**
   * Optional, so a lookup among the ratings must cope with a film that has none.
   */
  censorRatingId?: string;
  censorRatingNote?: TranslatableText;
  actors: { castAndCrewMemberId: string }[];
  directors: { castAndCrewMemberId: string }[];
  trailers: Trailer[];
  /** The lower, the earlier in a list. */
  displayPriority: number;
  eventId?: string;
  /** `quorvexReleaseId` names the film at the release-media service. */
  externalIds?: { quorvexReleaseId?: string };
}

export interface CastAndCrewMember {
  id: string;
  name: PersonName;
}

export interface Genre {
  id: string;
  name: TranslatableText;
}

export interface CensorRating {
  id: string;
  classification: TranslatableText;
  classificationDescription: TranslatableText;
}

/** When a film can be booked before its general sale, and by whom. */
export interface AdvanceBookingPeriod {
  /**
   * No end is given beside it; the period says only when booking opens.
   */
  startsAt: string;
  restriction: BookingPeriodRestriction;
  /** Set when only holders of this member reward may book. */
  rewardId?: string;
  orderBookingModes: BookingMode[];
}

export interface FilmAvailability {
  filmId: string;
  /** Absent or null when the record counts for all sites together. */
  siteId?: string | null;
  /**
   * A list, so one film can be, say, both NowShowing and AdvanceBooking.
   */
  categories: FilmCategory[];
  advanceBookingPeriods: AdvanceBookingPeriod[];
  showtimeAttributeIds: string[];
}

/** Showtimes with the restriction FilmAdvanceBookingRule name their rule. */
export interface FilmAdvanceBookingRule {
  id: string;
  bookingPeriods: AdvanceBookingPeriod[];
}

/**
 * Grouped by day, then film, then site. The attribute ids belong to one film at one site on that
 * day, so they can't be merged across sites without losing where they apply.
 */
export interface FilmScreeningDate {
  businessDate: string;
  filmScreenings: {
    filmId: string;
    sites: { siteId: string; showtimeAttributeIds: string[] }[];
  }[];
}

export interface FilmsResponse {
  films: Film[];
  relatedData: {
    castAndCrew: CastAndCrewMember[];
    censorRatings: CensorRating[];
    genres: Genre[];
    events: CinemaEvent[];
  };
}

/**
 * The rating and the event are single optional records here, as a film refers to at most one of
 * each, while FilmsResponse has lists of them. Code that serves both can't read `relatedData` in
 * the same way.
 */
export interface FilmResponse {
  film: Film;
  relatedData: {
    castAndCrew: CastAndCrewMember[];
    censorRating?: CensorRating;
    genres: Genre[];
    event?: CinemaEvent;
  };
}

export interface FilmAvailabilitiesResponse {
  filmAvailabilities: FilmAvailability[];
  relatedData: { attributes: ShowtimeAttribute[] };
}

export interface FilmAvailabilityResponse {
  filmAvailability: FilmAvailability;
  relatedData: { attributes: ShowtimeAttribute[] };
}

export interface FilmScreeningDatesResponse {
  filmScreeningDates: FilmScreeningDate[];
}
