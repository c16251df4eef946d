import { use } from "react";
import type { Film, FilmAvailability } from "ulk-domain/sales-api/contract";
import { createComponentContext } from "../../../frame/createComponentContext.ts";

export const FilmComponentContext = createComponentContext<{
  filmId?: string;
  film?: Film;
  filmAvailability?: FilmAvailability;
}>();

/** The film that the surrounding component is about, once loaded. */
export const useFilmContext = () => use(FilmComponentContext);
