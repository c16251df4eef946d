/*
 * Turns the ids that a film carries into genres, censor ratings and people from the browsing
 * store. Nothing is loaded here, so a record that the store lacks comes back as undefined, or is
 * left out of a list.
 */
import { mapDefined } from "../records/lists.ts";
import type { Film } from "../sales-api/contract/films.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";

export const getGenre = (genreId: string) =>
  getLastPayload(stores.browsing.data.genresById.get(genreId));

export const getGenres = selector((genreIds: readonly string[]) => mapDefined(genreIds, getGenre));

export const getCensorRating = (censorRatingId: string) =>
  getLastPayload(stores.browsing.data.censorRatingsById.get(censorRatingId));

const getCastAndCrewMember = (memberId: string) =>
  getLastPayload(stores.browsing.data.castAndCrewMembersById.get(memberId));

const getCastAndCrewMembers = selector((memberIds: readonly string[]) =>
  mapDefined(memberIds, getCastAndCrewMember),
);

/** Undefined for a film that isn't rated yet. */
export const getFilmCensorRating = ({ censorRatingId }: Film) =>
  censorRatingId ? getCensorRating(censorRatingId) : undefined;

/**
 * The film's entries only refer to people by id. With three actors of whom the second isn't
 * loaded, the result has the other two, in the film's order.
 */
const getPeople = (people: Film["actors"]) =>
  getCastAndCrewMembers(people.map(({ castAndCrewMemberId }) => castAndCrewMemberId));

export const getFilmActors = ({ actors }: Film) => getPeople(actors);
export const getFilmDirectors = ({ directors }: Film) => getPeople(directors);
