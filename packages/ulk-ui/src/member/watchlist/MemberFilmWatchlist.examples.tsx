/*
 * Shows one film's row and the loading state of the watchlist. The row is given the defaults by
 * hand, as it is not wrapped in publicComponent.
 */
import { exampleFilms } from "../../browsing/films/exampleFilms.ts";
import { memberFilmWatchlistDefaults } from "./MemberFilmWatchlist.defaults.ts";
import { MemberFilmWatchlistFilm } from "./MemberFilmWatchlistFilm.tsx";
import { MemberFilmWatchlistSkeleton } from "./MemberFilmWatchlistSkeleton.tsx";
import "./MemberFilmWatchlist.css";

export const memberFilmWatchlistExamples = {
  "No longer available": (
    <MemberFilmWatchlistFilm {...memberFilmWatchlistDefaults} film={exampleFilms.ferry} />
  ),
  Loading: <MemberFilmWatchlistSkeleton mediaType="Poster" />,
};
