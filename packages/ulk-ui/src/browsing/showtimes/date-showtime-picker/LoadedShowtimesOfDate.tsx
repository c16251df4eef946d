/*
 * Draws the showtimes of one date once they are there, and leads the guest to a film after a link
 * to that date was tapped. The showtimes are handed to the filter, and the films to show come
 * ready from the parent. The scrolling waits for an effect, as the film's element must be on the
 * page first.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { getShowtimesForBusinessDate } from "ulk-domain/filters";
import type { Showtime, ShowtimeQuery } from "ulk-domain/sales-api/contract";
import { getNoFilmsMessage } from "../picker/getNoFilmsMessage.ts";
import { noShowtimes } from "../picker/noShowtimes.ts";
import { ShowtimePicker } from "../picker/ShowtimePicker.tsx";
import type { ShowtimePickerProps } from "../picker/ShowtimePickerContext.ts";
import { showtimePickerFilmElementId } from "../picker/showtimePickerFilmElementId.ts";
import { useShowtimeFilter } from "../picker/useShowtimeFilter.ts";
import type { DateShowtimePickerProps } from "./DateShowtimePicker.defaults.ts";

export interface SelectedDateProps
  extends
    DateShowtimePickerProps,
    Pick<ShowtimePickerProps, "getNoShowtimesForSiteDisplayTextProps"> {
  query: ShowtimeQuery;
  businessDate: string;
  /** Scrolls to this film. */
  filmIdToShow?: string;
}

interface LoadedShowtimesOfDateProps extends SelectedDateProps {
  showtimes: readonly Showtime[];
  shownFilmIds: readonly string[];
}

export const LoadedShowtimesOfDate = observer((props: LoadedShowtimesOfDateProps) => {
  const { query, businessDate, config, shownFilmIds, filmIdToShow } = props;
  const { filmIds, siteIds } = query;
  // May be undefined, in which case the filter gets an empty list.
  const showtimesToFilter = getShowtimesForBusinessDate(businessDate, filmIds, siteIds);
  useShowtimeFilter(config.filter, showtimesToFilter ?? noShowtimes);
  useEffect(() => {
    if (!filmIdToShow) return;
    // Film ids may contain characters that mean something in a selector.
    const id = CSS.escape(showtimePickerFilmElementId(filmIdToShow));
    // The page of a cinema, which may lie beneath, lists the film, too.
    const film = [...document.querySelectorAll(`#${id}`)].find(
      (element) => element.getClientRects().length > 0,
    );
    // Moves the page no further than needed, and not at all if the film is in full view.
    film?.scrollIntoView({ block: "nearest" });
    // The link to this date had the focus, and is gone.
    const date = film
      ?.closest(".wx-date-picker")
      ?.querySelector<HTMLElement>("[aria-selected=true]");
    // Without preventScroll the browser could scroll back up to the strip and away from the film.
    // If the strip is switched off, there is no date to focus.
    date?.focus({ preventScroll: true });
  }, [businessDate, filmIdToShow]);
  return (
    <ShowtimePicker
      {...props}
      filmIds={shownFilmIds}
      siteIds={siteIds}
      filmsLoadingState="Success"
      invalidStateMessage={
        shownFilmIds.length === 0 ? getNoFilmsMessage(config, filmIds) : undefined
      }
    />
  );
});
LoadedShowtimesOfDate.displayName = "LoadedShowtimesOfDate";
