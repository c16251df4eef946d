import { observer } from "mobx-react-lite";
import { FilterType, getFilter, getSelectedFilterValues } from "ulk-domain/filters";
import { FilmCategory } from "ulk-domain/sales-api/contract";
import type { Film } from "ulk-domain/sales-api/contract";
import { RowList } from "../../../basics/row-list/RowList.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useFilmListStructuredData } from "../structured-data/useFilmStructuredData.ts";
import { FilmListMode } from "./FilmList.defaults.ts";
import type { FilmListProps } from "./FilmList.defaults.ts";
import { FilmListCarousel } from "./FilmListCarousel.tsx";
import { FilmListFilm } from "./FilmListFilm.tsx";
import "./FilmList.css";

interface LoadedFilmListProps extends FilmListProps {
  films: readonly Film[];
}

const gridCss = cssBlock("wx-film-list-grid");
const filmCss = cssBlock("wx-film-list-film");

/** Guests want to know when a film comes, not when it came. */
const hasReleaseDates = ({ filter, showReleaseDate }: FilmListProps["config"]) => {
  const stored = showReleaseDate && filter && getFilter(filter.filterId, FilterType.Film);
  if (!stored) return false;
  return !getSelectedFilterValues(stored).category.includes(FilmCategory.NowShowing);
};

export const LoadedFilmList = observer(({ films, ...props }: LoadedFilmListProps) => {
  const { mode, structuredData, filmUrlFactory } = props.config;
  useFilmListStructuredData(structuredData, films, filmUrlFactory);
  const showReleaseDate = hasReleaseDates(props.config);
  const drawFilm = (film: Film) => (
    <FilmListFilm {...props} film={film} showReleaseDate={showReleaseDate} />
  );
  if (mode === FilmListMode.Grid)
    return (
      <RowList items={films} className={gridCss.block()} itemClassName={filmCss.block()}>
        {drawFilm}
      </RowList>
    );
  return (
    <FilmListCarousel config={props.config} films={films}>
      {drawFilm}
    </FilmListCarousel>
  );
});
LoadedFilmList.displayName = "LoadedFilmList";
