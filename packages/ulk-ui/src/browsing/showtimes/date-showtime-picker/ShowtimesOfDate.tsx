/*
 * Shows the films and showtimes of one business date, with a toggle that widens the list to all
 * films. Showtimes and film ids are read from the domain while drawing, and undefined film ids
 * mean that something is still to be loaded. Loaded gets the load function, its arguments and
 * those ids, and hands the ids on to LoadedShowtimesOfDate. The toggle's state belongs to the
 * caller, which gets it back as false if the films can't be loaded.
 */
import { observer } from "mobx-react-lite";
import { loadFilms, loadShowtimesForScreeningDate } from "ulk-domain/browsing";
import { getShowtimesForBusinessDate } from "ulk-domain/filters";
import { logger } from "ulk-domain/logger";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import type { ShowtimeQuery } from "ulk-domain/sales-api/contract";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { notificationId } from "../../../basics/notification/notificationId.ts";
import { ToggleInput } from "../../../forms/toggle/ToggleInput.tsx";
import { noShowtimes } from "../picker/noShowtimes.ts";
import { ShowtimePicker } from "../picker/ShowtimePicker.tsx";
import { getAllFilmIds, getShownFilmIds } from "./getShownFilmIds.ts";
import { LoadedShowtimesOfDate } from "./LoadedShowtimesOfDate.tsx";
import type { SelectedDateProps } from "./LoadedShowtimesOfDate.tsx";

export interface AllFilmsProps {
  showAllFilms: boolean;
  setShowAllFilms: (showAllFilms: boolean) => void;
}

const failedToShowAllFilms = notificationId(
  "date-showtime-picker",
  NotificationType.Error,
  "show-all-films",
);

/** The films of a day, or all films with their showtimes on that day. */
export const ShowtimesOfDate = observer((props: SelectedDateProps & AllFilmsProps) => {
  const { query, businessDate, config, displayText, showAllFilms, setShowAllFilms } = props;
  const { filmIds, siteIds } = query;
  const { allFilmsToggle, filter } = config;

  // Undefined means all films, whatever the cinema. The same value must go to getAllFilmIds and to
  // loadFilms, or the ids could wait for films that were not asked for.
  const siteIdsOfAllFilms = allFilmsToggle.filterToSelectedSites ? siteIds : undefined;
  const showtimes = getShowtimesForBusinessDate(businessDate, filmIds, siteIds, filter?.filterId);
  // All films don't depend on the showtimes here, but the other branch stays undefined until these
  // are there. An empty list of showtimes is truthy, so a day without any gives a list of ids and
  // not a lasting loading state.
  const shownFilmIds = showAllFilms
    ? getAllFilmIds(siteIdsOfAllFilms, filter?.filterId)
    : showtimes && getShownFilmIds(showtimes, filmIds, filter?.filterId);

  // Catches its own failure, so that Promise.all below isn't rejected by it and the showtimes of
  // the day can still be shown.
  const loadAllFilms = async () => {
    try {
      await loadFilms(siteIdsOfAllFilms);
    } catch {
      const messages = [displayText.failedToLoadDataMessage];
      showErrorNotification({ id: failedToShowAllFilms, messages });
      // Goes back to the ids taken from the showtimes. With the toggle left on, the ids could stay
      // undefined and the toggle would keep loading.
      setShowAllFilms(false);
    }
  };
  return (
    <>
      {!filmIds && allFilmsToggle.show && (
        <ToggleInput
          className="wx-date-showtime-picker__all-films-toggle"
          label={displayText.allFilmsToggleLabel}
          value={showAllFilms}
          loading={showAllFilms && !shownFilmIds}
          onChangeValue={setShowAllFilms}
        />
      )}
      <Loaded
        load={(ofQuery: ShowtimeQuery, date: string, withAllFilms: boolean) =>
          Promise.all([
            loadShowtimesForScreeningDate(ofQuery, date),
            withAllFilms && loadAllFilms(),
          ])
        }
        args={[query, businessDate, showAllFilms]}
        data={showtimes && shownFilmIds}
        loading={
          <ShowtimePicker
            {...props}
            filmIds={filmIds ?? []}
            siteIds={siteIds}
            showtimes={noShowtimes}
            filmsLoadingState="Loading"
          />
        }
        failed={getFailedMessage(props, "wx-showtime-picker-message")}
        onError={(error) => logger.error("Get Showtimes Error:", error)}
      >
        {(loadedFilmIds) => (
          <LoadedShowtimesOfDate
            {...props}
            showtimes={showtimes ?? noShowtimes}
            shownFilmIds={loadedFilmIds}
          />
        )}
      </Loaded>
    </>
  );
});
ShowtimesOfDate.displayName = "ShowtimesOfDate";
