/*
 * Gathers the chain's settings and the app's handlers into the config and events that a showtime
 * picker spreads into its own props. A tap on a film opens it; a tap on a showtime first makes
 * sure that the guest accepts losing food from the order, and then starts the booking.
 */
import {
  useBrowsingConfiguration,
  useSharedConfiguration,
  useTicketsConfiguration,
} from "nolvi-mobile-core/settings";
import { wouldLoseFood } from "ulk-domain/order/context";
import type { Showtime } from "ulk-domain/sales-api/contract";
import type { FilmThumbnailMediaType } from "ulk-ui/browsing/films";
import { useAskToLoseItems } from "../../frame/useAskToLoseItems.ts";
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
  const askToLoseItems = useAskToLoseItems();
  // A picker that adds to filmDetails has to spread this one into it, or it loses the media type.
  const config = {
    showScreenName: showtimePicker.showScreenName,
    playTrailerButton: { show: showtimePicker.showPlayTrailerButton },
    attributeLegend: { show: showtimePicker.showAttributeLegend },
    filmDetails: { mediaType: filmThumbnailMediaType as FilmThumbnailMediaType },
  };
  const events = {
    ...watchlistEvents,
    onFilmClicked,
    // The order is checked at the moment of the tap. The guest is asked only if food would be
    // lost, and a refusal ends here, before any booking is started.
    onShowtimeClicked: async (showtime: Showtime) => {
      if (wouldLoseFood({ showtimeId: showtime.id }) && !(await askToLoseItems("order"))) return;
      startBooking(showtime, allowUnpaidBookings);
    },
  };
  return { config, events };
};
