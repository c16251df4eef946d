/*
 * Shows the trailer button in two settings, each inside a film context, since the button takes its
 * film from there and not from its props.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { FilmComponentContext } from "../../films/context/FilmContextValue.ts";
import { exampleFilms } from "../../films/exampleFilms.ts";
import { WexelFilmTrailerButtonComponent } from "./FilmTrailerButton.tsx";

/**
 * Copies the film, so the shared examples stay as they are. The address includes the origin
 * because the player refuses a relative one.
 */
const withTrailer = (film: Film, file: string): Film => ({
  ...film,
  trailers: [{ provider: "External", uri: `${window.location.origin}/media/trailers/${file}` }],
});

const { ferry, steamer } = exampleFilms;

export const filmTrailerButtonExamples = {
  "With its label": (
    <FilmComponentContext value={{ film: withTrailer(ferry, "ferry.mp4") }}>
      <WexelFilmTrailerButtonComponent />
    </FilmComponentContext>
  ),
  "The icon alone, and a trailer that has gone": (
    <FilmComponentContext value={{ film: withTrailer(steamer, "gone.mp4") }}>
      <WexelFilmTrailerButtonComponent config={{ showLabel: false }} />
    </FilmComponentContext>
  ),
};
