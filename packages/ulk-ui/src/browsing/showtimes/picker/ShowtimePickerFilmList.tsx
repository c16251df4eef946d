/*
 * Draws the films of a showtime picker as rows, each with the showtimes of that film. Film ids,
 * showtimes and the loading state come from the picker's context, and the film records are looked
 * up by id and sorted. The showtimes are grouped by film before that, so each row only has to take
 * its own group.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { getFenraFilmsForComponent, getFilms, sortFilms } from "ulk-domain/browsing";
import { groupBy } from "ulk-domain/records";
import { keepList } from "ulk-domain/stores";
import { RowList } from "../../../basics/row-list/RowList.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useConfig, useI18n } from "../../../frame/useUlkContext.ts";
import { noShowtimes } from "./noShowtimes.ts";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";
import { ShowtimePickerFilm } from "./ShowtimePickerFilm.tsx";
import { ShowtimePickerFilmListSkeleton } from "./ShowtimePickerFilmListSkeleton.tsx";

const css = cssBlock("wx-showtime-picker-film-list");

export const ShowtimePickerFilmList = observer(() => {
  const { filmIds, showtimes, filmsLoadingState, config } = useShowtimePicker();
  const { enableSkeletonLoadingIndicators } = useConfig();
  const i18n = useI18n();
  // Stays above the early return, as React needs the same hooks in the same order at each drawing.
  const showtimesByFilmId = useMemo(() => groupBy(showtimes, ({ filmId }) => filmId), [showtimes]);

  if (filmsLoadingState === "Loading")
    return enableSkeletonLoadingIndicators ? <ShowtimePickerFilmListSkeleton /> : null;

  const { componentId, sortingMethod } = config;
  // Without a component id there is nothing to look promoted films up by, so the sorting gets
  // undefined for them.
  const promotedFilms = componentId ? getFenraFilmsForComponent(componentId) : undefined;
  const films = keepList(sortFilms(getFilms(filmIds), i18n, { promotedFilms, sortingMethod }));
  return (
    <RowList items={films} className={css.block()} itemClassName={css.element("item")}>
      {(film) => (
        <ShowtimePickerFilm film={film} showtimes={showtimesByFilmId.get(film.id) ?? noShowtimes} />
      )}
    </RowList>
  );
});
ShowtimePickerFilmList.displayName = "ShowtimePickerFilmList";
