/*
 * Loads the signed-in member's watchlist into the store as a record keyed by film id. Recent local
 * changes are laid over the response before it becomes the payload.
 */
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { mergeBrowsingRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { loadMemberData } from "./loadMemberData.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";
import { forgetConfirmedChanges, withRecentChanges } from "./changeWatchlist.ts";

export const loadWatchlistFilms = async (reload = false) => {
  assertMemberSignedIn("Cannot load watchlist films when member isn't signed in.");
  const state = stores.loyalty.data.memberWatchlistFilmsById;
  return loadMemberData({
    api: () => {
      forgetConfirmedChanges(state);
      return ulkapiClient.instance.v1.loyalty.members.watchlistFilms.getAll();
    },
    state,
    // If the server still lists films A and B while the removal of B is among the recent changes,
    // the payload holds only A.
    toPayload: ({ films }) =>
      withRecentChanges(state, Object.fromEntries(films.map((film) => [film.filmId, film]))),
    storeRelatedData: ({ relatedData }, cacheDuration) =>
      mergeBrowsingRelatedData(relatedData, cacheDuration),
    reload,
  });
};
