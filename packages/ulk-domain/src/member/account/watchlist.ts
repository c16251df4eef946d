/*
 * Loads the member's watchlist and derives the films and their ids from the store, which keeps
 * them as an object by film id. A response may be older than a change made on this device, so
 * loading works together with `changeWatchlist.ts`, which lays recent changes over what the server
 * returns.
 */
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { mergeBrowsingRelatedData } from "../../stores/relatedData.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { clearConfirmedChanges, withRecentChanges } from "./changeWatchlist.ts";
import { loadMemberData } from "./loadMemberData.ts";
import { getMemberData } from "./memberDetails.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";

/** Undefined until loaded, like the two below. */
export const getWatchlistFilms = selector(() => {
  const films = getMemberData(stores.loyalty.data.memberWatchlistFilmsById);
  return films && Object.values(films);
});

export const getWatchlistFilmIds = selector(() => getWatchlistFilms()?.map(({ filmId }) => filmId));

/**
 * Undefined, not false, while the list isn't loaded.
 */
export const isFilmInWatchlist = (filmId: string) => getWatchlistFilmIds()?.includes(filmId);

export const loadWatchlistFilms = async (reload = false) => {
  assertMemberSignedIn("Cannot load watchlist films when member isn't signed in.");
  const state = stores.loyalty.data.memberWatchlistFilmsById;
  return loadMemberData({
    api: () => {
      // Has to come before the request: a change confirmed while it is running may be missing from
      // the response, and must still be there for `withRecentChanges`.
      clearConfirmedChanges(state);
      return ulkapiClient.instance.v1.loyalty.members.watchlistFilms.getAll();
    },
    state,
    toPayload: ({ films }) =>
      withRecentChanges(state, Object.fromEntries(films.map((film) => [film.filmId, film]))),
    storeRelatedData: ({ relatedData }, cacheDuration) =>
      mergeBrowsingRelatedData(relatedData, cacheDuration),
    reload,
  });
};
