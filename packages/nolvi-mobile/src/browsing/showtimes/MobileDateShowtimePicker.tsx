import { observer } from "mobx-react-lite";
import {
  useBrowsingConfiguration,
  useBrowsingLanguageText,
  useSharedConfiguration,
  useTicketsConfiguration,
} from "nolvi-mobile-core/settings";
import { useMemo, useState } from "react";
import type { ComponentProps } from "react";
import type { FilmSortingMethod } from "ulk-domain/browsing";
import type { FilmThumbnailMediaType } from "ulk-ui/browsing/films";
import { BusinessDateChoice, WexelDateShowtimePickerComponent } from "ulk-ui/browsing/showtimes";
import { useOnShowtimeClicked } from "../../navigation/useOnShowtimeClicked.ts";
import { useOpenFilm } from "../films/useOpenFilm.ts";
import { useWatchlistEvents } from "../films/useWatchlistEvents.ts";
import {
  getInitialBusinessDateForFilm,
  getInitialBusinessDateForSite,
  storeLastSelectedFilmBusinessDate,
  storeLastSelectedSiteBusinessDate,
} from "./lastBusinessDates.ts";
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

const reader = { contentName: "MobileDateShowtimePicker" };

const getInitialBusinessDate = ({ filmId, siteId }: MobileDateShowtimePickerProps) => {
  if (siteId) return getInitialBusinessDateForSite(siteId);
  return filmId ? getInitialBusinessDateForFilm(filmId) : BusinessDateChoice.Today;
};

const usePickerConfig = (props: MobileDateShowtimePickerProps) => {
  const { showFilmDetails, showSiteDetails, showFilmActionLink } = props;
  const { showActionButton, showActionButtonOnMessage } = props;
  const { films, showtimes } = useBrowsingConfiguration(reader);
  const { filmThumbnailMediaType } = useSharedConfiguration(reader).browsing;
  // Stays while the page is open, so a change of cinemas leads back to it.
  const [selectedBusinessDate] = useState(() => getInitialBusinessDate(props));
  return useMemo(() => {
    const { showScreenName, showPlayTrailerButton, showAttributeLegend } = showtimes.showtimePicker;
    return {
      showScreenName,
      playTrailerButton: { show: showPlayTrailerButton },
      attributeLegend: { show: showAttributeLegend },
      filmDetails: {
        show: showFilmDetails,
        mediaType: filmThumbnailMediaType as FilmThumbnailMediaType,
      },
      siteDetails: { show: showSiteDetails },
      filmActionLink: { show: showFilmActionLink },
      actionButton: { show: showActionButton, showOnMessage: showActionButtonOnMessage },
      allFilmsToggle: { show: false, initialValue: false },
      datePicker: { selectedBusinessDate },
      sortingMethod: films.filmSortingMethod as FilmSortingMethod,
    };
  }, [
    films,
    showtimes,
    filmThumbnailMediaType,
    selectedBusinessDate,
    showFilmDetails,
    showSiteDetails,
    showFilmActionLink,
    showActionButton,
    showActionButtonOnMessage,
  ]);
};

/** The days of a film or cinema with their showtimes; a tap on one starts the booking. */
export const MobileDateShowtimePicker = observer((props: MobileDateShowtimePickerProps) => {
  const { filmId, siteId, events } = props;
  const { dateShowtimePicker } = useBrowsingLanguageText(reader).showtimes.omnichannel;
  const { allowUnpaidBookings } = useTicketsConfiguration(reader).unpaidBookings;
  const config = usePickerConfig(props);
  const openFilm = useOpenFilm();
  const startBooking = useOnShowtimeClicked();
  const watchlistEvents = useWatchlistEvents();
  const filmIds = useMemo(() => (filmId ? [filmId] : undefined), [filmId]);
  const siteIds = useMemo(() => (siteId && !filmId ? [siteId] : undefined), [siteId, filmId]);
  if (!filmId && !siteId) return null;
  return (
    <WexelDateShowtimePickerComponent
      filmIds={filmIds}
      siteIds={siteIds}
      config={config}
      displayText={dateShowtimePicker}
      events={{
        ...watchlistEvents,
        onFilmClicked: openFilm,
        onFilmActionLinkClicked: siteId ? openFilm : undefined,
        onShowtimeClicked: (showtime) => startBooking(showtime, allowUnpaidBookings),
        onDateClicked: (businessDate) => {
          if (filmId) storeLastSelectedFilmBusinessDate(filmId, businessDate);
          if (siteId) storeLastSelectedSiteBusinessDate(siteId, businessDate);
        },
        ...events,
      }}
    />
  );
});
MobileDateShowtimePicker.displayName = "MobileDateShowtimePicker";
