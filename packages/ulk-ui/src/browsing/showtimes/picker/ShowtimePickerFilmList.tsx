import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { getFenraFilmsForComponent, getFilms, sortFilms } from "ulk-domain/browsing";
import { groupBy } from "ulk-domain/records";
import { LoadingState } from "ulk-domain/stores";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useConfig, useI18n } from "../../../frame/useUlkContext.ts";
import { noShowtimes } from "./noShowtimes.ts";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";
import { ShowtimePickerFilm } from "./ShowtimePickerFilm.tsx";
import { showtimePickerFilmElementId } from "./showtimePickerFilmElementId.ts";
import { ShowtimePickerFilmListSkeleton } from "./ShowtimePickerFilmListSkeleton.tsx";

const css = cssBlock("wx-showtime-picker-film-list");

export const ShowtimePickerFilmList = observer(() => {
  const { filmIds, showtimes, filmsLoadingState, config } = useShowtimePicker();
  const { enableSkeletonLoadingIndicators } = useConfig();
  const i18n = useI18n();
  const showtimesByFilmId = useMemo(() => groupBy(showtimes, ({ filmId }) => filmId), [showtimes]);

  if (filmsLoadingState === LoadingState.Failure) return null;
  if (filmsLoadingState !== LoadingState.Success)
    return enableSkeletonLoadingIndicators ? <ShowtimePickerFilmListSkeleton /> : null;

  const { componentId, sortingMethod } = config;
  const promotedFilms = componentId ? getFenraFilmsForComponent(componentId) : undefined;
  const films = sortFilms(getFilms(filmIds), i18n, { promotedFilms, sortingMethod });
  return (
    <ul className={css.block()}>
      {films.map((film) => (
        <li key={film.id} id={showtimePickerFilmElementId(film.id)} className={css.element("item")}>
          <ShowtimePickerFilm
            film={film}
            showtimes={showtimesByFilmId.get(film.id) ?? noShowtimes}
          />
        </li>
      ))}
    </ul>
  );
});
ShowtimePickerFilmList.displayName = "ShowtimePickerFilmList";
