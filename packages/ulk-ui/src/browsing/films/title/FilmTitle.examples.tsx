/*
 * Shows the title with a rating, at length, without a rating, with a rating that has to fall back
 * to text, and while loading.
 */
import { exampleFilms, exampleRatings } from "../exampleFilms.ts";
import { FilmTitleSkeleton, FilmTitleUI } from "./FilmTitleUI.tsx";

const { ferry, steamer, signal } = exampleFilms;
const { from12, from16, from18 } = exampleRatings;

export const filmTitleExamples = {
  "With its rating": <FilmTitleUI as="h3" film={ferry} censorRating={from12} />,
  Long: <FilmTitleUI as="h3" film={steamer} censorRating={from16} />,
  "Not rated yet": <FilmTitleUI as="h3" film={signal} />,
  "A rating without an icon": <FilmTitleUI as="h3" film={steamer} censorRating={from18} />,
  Loading: <FilmTitleSkeleton />,
};
