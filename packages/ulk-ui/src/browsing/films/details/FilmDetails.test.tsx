/*
 * Checks the whole text that the public detail components draw for a film, one table row per case.
 * A row names the element, the expected text and, where needed, another film or runtime format.
 * The film is handed over through the context as on a page, while genres, people and ratings come
 * from the stores, which are filled once before the table runs.
 */
import type { ReactNode } from "react";
import type { Film } from "ulk-domain/sales-api/contract";
import { expect, test } from "vitest";
import { draw } from "../../../root/testing/draw.tsx";
import { FilmComponentContext } from "../context/FilmContextValue.ts";
import { exampleFilms, storeExampleFilms } from "../exampleFilms.ts";
import { WexelFilmClassificationDescriptionComponent } from "./FilmClassificationDescription.tsx";
import { WexelFilmGenresComponent } from "./FilmGenres.tsx";
import { WexelFilmActorsComponent, WexelFilmDirectorsComponent } from "./FilmPeople.tsx";
import { WexelFilmReleaseDateComponent } from "./FilmReleaseDate.tsx";
import { WexelFilmRuntimeComponent } from "./FilmRuntime.tsx";
import { WexelFilmSynopsisComponent } from "./FilmSynopsis.tsx";

storeExampleFilms();
const { ferry } = exampleFilms;
/**
 * Has no genres, directors, full synopsis or note on its rating, so it covers the cases where a
 * detail disappears or falls back to something else.
 */
const shortOnly: Film = {
  ...exampleFilms.signal,
  shortSynopsis: { text: "A diver hears her own voice.", translations: [] },
  censorRatingId: "16",
};

/**
 * Gives nothing but the length. The rows still expect the label, so the defaults have to fill in
 * the rest of the config.
 */
const synopsis = (length: "Shortest" | "Longest" | "FullOnly") => (
  <WexelFilmSynopsisComponent config={{ length }} />
);
interface Case {
  what: string;
  detail: ReactNode;
  /**
   * The ferry if left out.
   */
  film?: Film;
  /**
   * Replaces the format among the film texts. The ferry's 112 minutes become 1h 52m with hours in
   * the format, but stay 112 with minutes alone.
   */
  runtimeFormat?: string;
  /**
   * Label and content follow each other without a space, as textContent joins them. Empty means
   * that the detail draws nothing, not even its label.
   */
  text: string;
}

test.each<Case>([
  { what: "directors", detail: <WexelFilmDirectorsComponent />, text: "DirectorsHanne Rosvold" },
  {
    what: "a cast, with its label for screen readers",
    detail: <WexelFilmActorsComponent config={{ showLabel: false, inDescriptionList: true }} />,
    text: "CastIda Kjelstrup, Tomasz Wieczorek, Marguerite Oyelaran",
  },
  { what: "no directors", detail: <WexelFilmDirectorsComponent />, film: shortOnly, text: "" },
  { what: "genres", detail: <WexelFilmGenresComponent />, text: "DramaMysterySeafaring" },
  { what: "no genres", detail: <WexelFilmGenresComponent />, film: shortOnly, text: "" },
  { what: "hours and minutes", detail: <WexelFilmRuntimeComponent />, text: "Runtime1h 52m" },
  {
    what: "minutes only",
    detail: <WexelFilmRuntimeComponent />,
    runtimeFormat: "${minutes} min",
    text: "Runtime112 min",
  },
  {
    what: "the day of release",
    detail: <WexelFilmReleaseDateComponent />,
    text: "Release date17 December 2026",
  },
  {
    what: "the shorter synopsis",
    detail: synopsis("Shortest"),
    text: `Synopsis${ferry.shortSynopsis.text}`,
  },
  {
    what: "the longer synopsis",
    detail: synopsis("Longest"),
    text: `Synopsis${ferry.synopsis.text}`,
  },
  {
    what: "the only synopsis",
    detail: synopsis("Longest"),
    film: shortOnly,
    text: `Synopsis${shortOnly.shortSynopsis.text}`,
  },
  { what: "no full synopsis", detail: synopsis("FullOnly"), film: shortOnly, text: "" },
  {
    what: "the film's own note on its rating",
    detail: <WexelFilmClassificationDescriptionComponent />,
    text: "Moderate peril, one strong scene at sea",
  },
  {
    what: "what its rating means",
    detail: <WexelFilmClassificationDescriptionComponent />,
    film: shortOnly,
    text: "From 16 years",
  },
])("shows $what", async ({ detail, film = ferry, runtimeFormat, text }) => {
  // The wrapping element is there even if the detail draws nothing, so an empty result can be told
  // from a failed drawing.
  const { container } = await draw(
    <FilmComponentContext value={{ film }}>
      <div data-testid="detail">{detail}</div>
    </FilmComponentContext>,
    {
      excludeDomainConfig: true,
      displayText: runtimeFormat ? { film: { runtimeFormat } } : {},
    },
  );
  // Compares the whole text, so a label left behind without content fails too. A missing wrapper
  // gives undefined, which doesn't pass for an empty text.
  expect(container.querySelector("[data-testid]")?.textContent).toBe(text);
});
