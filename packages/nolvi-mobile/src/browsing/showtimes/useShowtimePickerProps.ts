import {
  useBrowsingConfiguration,
  useSharedConfiguration,
  useTicketsConfiguration,
} from "nolvi-mobile-core/settings";
import type { Showtime } from "ulk-domain/sales-api/contract";
import type { FilmThumbnailMediaType } from "ulk-ui/browsing/films";
import { useOnShowtimeClicked } from "../../navigation/useOnShowtimeClicked.ts";
import { useOpenFilm } from "../films/useOpenFilm.ts";
import { useWatchlistEvents } from "../films/useWatchlistEvents.ts";

/** What all showtime pickers share: the chain's settings, and where taps lead. For observers. */
export const useShowtimePickerProps = () => {
  const { showtimePicker } = useBrowsingConfiguration().showtimes;
  const { filmThumbnailMediaType } = useSharedConfiguration().browsing;
  const { allowUnpaidBookings = false } = useTicketsConfiguration().unpaidBookings;
  const watchlistEvents = useWatchlistEvents();
  const onFilmClicked = useOpenFilm();
  const startBooking = useOnShowtimeClicked();
  const config = {
    showScreenName: showtimePicker.showScreenName,
    playTrailerButton: { show: showtimePicker.showPlayTrailerButton },
    attributeLegend: { show: showtimePicker.showAttributeLegend },
    filmDetails: { mediaType: filmThumbnailMediaType as FilmThumbnailMediaType },
  };
  const events = {
    ...watchlistEvents,
    onFilmClicked,
    onShowtimeClicked: (showtime: Showtime) => startBooking(showtime, allowUnpaidBookings),
  };
  return { config, events };
};
