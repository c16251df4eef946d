/*
 * Draws a list whose films are already there: the filter first, then the films in a grid or a
 * carousel, plus structured data if the config enables it. Whether release dates appear is decided
 * once here and reaches the films through drawFilm, which both layouts take as their child
 * function. The grid and the structured data come through dynamic imports, while the carousel is
 * imported with this module.
 */
import { observer } from "mobx-react-lite";
import { FilterType, getFilter, getSelectedFilterValues } from "ulk-domain/filters";
import { FilmCategory } from "ulk-domain/sales-api/contract";
import type { Film } from "ulk-domain/sales-api/contract";
import { lazyComponent, optionalComponent } from "../../../frame/lazyComponent.tsx";
import { FilmListMode } from "./FilmList.defaults.ts";
import type { FilmListProps } from "./FilmList.defaults.ts";
import { FilmListCarousel } from "./FilmListCarousel.tsx";
import { FilmListFilm } from "./FilmListFilm.tsx";
import { FilmListFilter } from "./FilmListFilter.tsx";
import "./FilmList.css";

interface LoadedFilmListProps extends FilmListProps {
  films: readonly Film[];
}

// Late: an app begins with a row of films, and only websites describe them to search engines.
const FilmListGrid = lazyComponent(async () => (await import("./FilmListGrid.tsx")).FilmListGrid);
const FilmListStructuredData = optionalComponent(
  async () => (await import("./FilmListStructuredData.tsx")).FilmListStructuredData,
);

/** Guests want to know when a film comes, not when it came. */
const hasReleaseDates = ({ filter, showReleaseDate }: FilmListProps["config"]) => {
  // The filter is looked up only if the config asks for dates and names a filter, and a missing
  // piece at any step means no dates.
  const stored = showReleaseDate && filter && getFilter(filter.filterId, FilterType.Film);
  if (!stored) return false;
  // NowShowing anywhere in the selection hides the dates: NowShowing beside AdvanceBooking gives
  // false, an empty selection gives true.
  return !getSelectedFilterValues(stored).category.includes(FilmCategory.NowShowing);
};

export const LoadedFilmList = observer(({ films, ...props }: LoadedFilmListProps) => {
  const { mode, structuredData, filmUrlFactory } = props.config;
  const showReleaseDate = hasReleaseDates(props.config);
  const drawFilm = (film: Film) => (
    <FilmListFilm {...props} film={film} showReleaseDate={showReleaseDate} />
  );
  return (
    <>
      {structuredData.enable && (
        <FilmListStructuredData films={films} filmUrlFactory={filmUrlFactory} />
      )}
      <FilmListFilter {...props} />
      {mode === FilmListMode.Grid ? (
        <FilmListGrid films={films}>{drawFilm}</FilmListGrid>
      ) : (
        <FilmListCarousel config={props.config} films={films}>
          {drawFilm}
        </FilmListCarousel>
      )}
    </>
  );
});
LoadedFilmList.displayName = "LoadedFilmList";
