/*
 * Wraps the film list's structured-data hook in a component that draws nothing, so that a parent
 * can load it on demand and switch it on simply by rendering it.
 */
import { observer } from "mobx-react-lite";
import type { Film } from "ulk-domain/sales-api/contract";
import { useFilmListStructuredData } from "../structured-data/useFilmStructuredData.ts";

interface FilmListStructuredDataProps {
  films: readonly Film[];
  filmUrlFactory?: (film: Film) => string;
}

const enabled = { enable: true };

export const FilmListStructuredData = observer((props: FilmListStructuredDataProps) => {
  useFilmListStructuredData(enabled, props.films, props.filmUrlFactory);
  return null;
});
FilmListStructuredData.displayName = "FilmListStructuredData";
