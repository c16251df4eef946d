import { mapDefined } from "../records/lists.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";

export const getGenre = (genreId: string) =>
  getLastPayload(stores.browsing.data.genresById.get(genreId));

export const getGenres = selector((genreIds: readonly string[]) => mapDefined(genreIds, getGenre));

export const getCensorRating = (censorRatingId: string) =>
  getLastPayload(stores.browsing.data.censorRatingsById.get(censorRatingId));

export const getCastAndCrewMember = (memberId: string) =>
  getLastPayload(stores.browsing.data.castAndCrewMembersById.get(memberId));

export const getCastAndCrewMembers = selector((memberIds: readonly string[]) =>
  mapDefined(memberIds, getCastAndCrewMember),
);
