/*
 * Shows the film list in both layouts, without films and while loading. The examples use the parts
 * inside `FilmList` directly with ready films, so nothing has to be requested for the list itself.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { UlkRootContext, useUlkContext } from "../../../frame/useUlkContext.ts";
import { exampleFilms, storeExampleFilms } from "../exampleFilms.ts";
import { filmListDefaults, FilmListMode } from "./FilmList.defaults.ts";
import { FilmListSkeleton } from "./FilmListSkeleton.tsx";
import { LoadedFilmList } from "./LoadedFilmList.tsx";
import { NoFilmsMessage } from "./NoFilmsMessage.tsx";

// Runs on import, before an example is drawn, because parts of the list read the domain stores and
// not just their props.
storeExampleFilms();

const trailers: Film["trailers"] = [{ provider: "External", uri: "/media/trailers/ferry.mp4" }];
/**
 * Copies, so that the shared example films keep their own trailers.
 */
const films = Object.values(exampleFilms).map((film) => ({ ...film, trailers }));

/**
 * The trailer button is shown in the grid only, so the two examples cover the list with and
 * without it.
 */
const configFor = (mode: FilmListMode) => ({
  ...filmListDefaults.config,
  mode,
  playTrailerButton: {
    ...filmListDefaults.config.playTrailerButton,
    show: mode === FilmListMode.Grid,
  },
});

/**
 * Draws the list with watchlist buttons allowed. The context is copied at each level that changes,
 * as the original is shared with the other examples.
 */
const List = ({ mode }: { mode: FilmListMode }) => {
  const context = useUlkContext();
  const film = { ...context.config.film, showWatchlistButtons: true };
  return (
    <UlkRootContext value={{ ...context, config: { ...context.config, film } }}>
      <LoadedFilmList {...filmListDefaults} config={configFor(mode)} films={films} />
    </UlkRootContext>
  );
};

export const filmListExamples = {
  "In a grid": <List mode={FilmListMode.Grid} />,
  "In a row": <List mode={FilmListMode.Carousel} />,
  Empty: <NoFilmsMessage {...filmListDefaults} />,
  Loading: <FilmListSkeleton config={configFor(FilmListMode.Grid)} />,
  "Loading, in a row": <FilmListSkeleton config={configFor(FilmListMode.Carousel)} />,
};
