/*
 * Shows the showtimes of one film or one cinema by setting up the toolkit's picker. Shared
 * settings and handlers come from useShowtimePickerProps; this component lays its own over them,
 * and the caller's events go on top. The first day comes from what was stored for the film or
 * cinema, and a tap on a date stores the new one, so that the next picker for it begins there.
 */
import { observer } from "mobx-react-lite";
import { useBrowsingConfiguration, useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { useMemo, useState } from "react";
import type { ComponentProps } from "react";
import { BusinessDateChoice, getSelectedSiteIds } from "ulk-domain/browsing";
import type { FilmSortingMethod } from "ulk-domain/browsing";
import { WexelDateShowtimePickerComponent } from "ulk-ui/browsing/showtimes";
import {
  getInitialBusinessDateForFilm,
  getInitialBusinessDateForSite,
  storeLastSelectedFilmBusinessDate,
  storeLastSelectedSiteBusinessDate,
} from "./lastBusinessDates.ts";
import { useShowtimePickerProps } from "./useShowtimePickerProps.ts";
import "./MobileDateShowtimePicker.css";

interface MobileDateShowtimePickerProps {
  /** Shows this film at the guest's cinemas. */
  filmId?: string;
  /** Shows all films at this cinema. */
  siteId?: string;
  showFilmDetails: boolean;
  showSiteDetails: boolean;
  showFilmActionLink: boolean;
  showActionButton: boolean;
  showActionButtonOnMessage: boolean;
  /** Each replaces the app's own handler of that event. */
  events?: ComponentProps<typeof WexelDateShowtimePickerComponent>["events"];
}

/**
 * The cinema wins if both ids are given: with film "ferry" and cinema "schauburg" the picker
 * begins with the day stored for "schauburg". Without either it is today, though nothing is drawn
 * then.
 */
const getInitialBusinessDate = ({ filmId, siteId }: MobileDateShowtimePickerProps) => {
  if (siteId) return getInitialBusinessDateForSite(siteId);
  return filmId ? getInitialBusinessDateForFilm(filmId) : BusinessDateChoice.Today;
};

/** Stays while the cinemas do. Others begin with the day that the guest has chosen since. */
const useInitialBusinessDate = (props: MobileDateShowtimePickerProps) => {
  // Read while the observer renders, so that a change of the selected cinemas draws the picker
  // again.
  const siteIds = getSelectedSiteIds();
  const create = () => ({ siteIds, businessDate: getInitialBusinessDate(props) });
  // Passed as a function, so that React calls it for the first render only and the storage isn't
  // read on each one.
  const [initial, setInitial] = useState(create);
  // Setting state during the render makes React start over with the new day before it draws any
  // children. The arrays are compared by identity, so this needs getSelectedSiteIds to return the
  // same array while the selection is unchanged; a new one on each call would never settle.
  if (initial.siteIds !== siteIds) setInitial(create());
  return initial.businessDate;
};

/** The days of a film or cinema with their showtimes; a tap on one starts the booking. */
export const MobileDateShowtimePicker = observer((props: MobileDateShowtimePickerProps) => {
  const { filmId, siteId, showFilmDetails, showSiteDetails, showFilmActionLink } = props;
  const { showActionButton, showActionButtonOnMessage } = props;
  const { dateShowtimePicker } = useBrowsingLanguageText().showtimes.omnichannel;
  const { filmSortingMethod } = useBrowsingConfiguration().films;
  const { config, events } = useShowtimePickerProps();
  const selectedBusinessDate = useInitialBusinessDate(props);
  // Keeps the same array between renders, so that the picker doesn't take an equal list for a new
  // one.
  const filmIds = useMemo(() => (filmId ? [filmId] : undefined), [filmId]);
  // The film takes precedence here: with both ids the picker is given the film alone.
  const siteIds = useMemo(() => (siteId && !filmId ? [siteId] : undefined), [siteId, filmId]);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!filmId && !siteId) return null;
  return (
    <WexelDateShowtimePickerComponent
      filmIds={filmIds}
      siteIds={siteIds}
      config={{
        ...config,
        filmDetails: { ...config.filmDetails, show: showFilmDetails },
        siteDetails: { show: showSiteDetails },
        filmActionLink: { show: showFilmActionLink },
        actionButton: { show: showActionButton, showOnMessage: showActionButtonOnMessage },
        allFilmsToggle: { show: false, initialValue: false },
        datePicker: { selectedBusinessDate },
        sortingMethod: filmSortingMethod as FilmSortingMethod,
      }}
      displayText={dateShowtimePicker}
      events={{
        ...events,
        onFilmActionLinkClicked: siteId ? events.onFilmClicked : undefined,
        // With both ids the day is stored for both. The day passed to the picker doesn't follow
        // the tap; it stays until the cinemas change. A caller that brings its own onDateClicked
        // replaces this one, and then nothing is stored.
        onDateClicked: (businessDate) => {
          if (filmId) storeLastSelectedFilmBusinessDate(filmId, businessDate);
          if (siteId) storeLastSelectedSiteBusinessDate(siteId, businessDate);
        },
        ...props.events,
      }}
    />
  );
});
MobileDateShowtimePicker.displayName = "MobileDateShowtimePicker";
