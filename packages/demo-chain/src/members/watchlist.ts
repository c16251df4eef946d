/*
 * Reads and changes the watchlist on the signed-in member's entry. The list itself holds film ids
 * with a priority and the time of adding; the films and their cast, ratings and genres are looked
 * up on reading. Adding puts a film at the front, and removing needs it to be on the list.
 */
import type { MemberWatchlistResponse } from "ulk-domain/sales-api/contract";
import { filmsOf } from "../browsing/catalogue.ts";
import { relatedToFilms } from "../browsing/relatedToFilms.ts";
import { found, operations, Refusal } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { check, record, text } from "../chain/shapes.ts";
import { toUtcText } from "../chain/time.ts";
import { requireMember } from "./session.ts";

/** Adding this film always fails, to show how an app handles it. */
const unlistedFilm = "umbrella";

export const watchlistOperations = operations({
  "GET members/current/watchlist-films": ({ chain, headers }): MemberWatchlistResponse => {
    const { watchlist } = requireMember(chain, headers);
    const films = pick(
      filmsOf(chain),
      watchlist.map(({ filmId }) => filmId),
    );
    const { castAndCrew, censorRatings, genres } = relatedToFilms(chain, films);
    return { films: watchlist, relatedData: { films, castAndCrew, censorRatings, genres } };
  },

  "POST members/current/watchlist-films": ({ chain, headers, body }) => {
    const entry = requireMember(chain, headers);
    const { filmId } = check(body, record({ filmId: text }));
    // An id that is not in the catalogue is refused here, so the list takes in only films the
    // chain knows at that moment.
    found(filmsOf(chain).get(filmId), "film");
    if (filmId === unlistedFilm)
      throw new Refusal(400, { message: "This film can't be on a watchlist." });
    // Leaves out an earlier entry of the same film, so adding it twice keeps one entry: A, B
    // becomes B, A when B is added again, with a new time.
    const others = entry.watchlist.filter((one) => one.filmId !== filmId);
    const addedAt = toUtcText(chain.now());
    entry.watchlist = [{ filmId, displayPriority: 0, addedAt }, ...others];
  },

  "DELETE members/current/watchlist-films/{filmId}": ({ chain, headers, path }) => {
    const entry = requireMember(chain, headers);
    const film = found(
      entry.watchlist.find(({ filmId }) => filmId === path.filmId),
      "film on the watchlist",
    );
    entry.watchlist = entry.watchlist.filter((one) => one !== film);
  },
});
