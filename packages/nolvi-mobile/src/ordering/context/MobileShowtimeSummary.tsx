import {
  useSharedConfiguration,
  useTicketsConfiguration,
  useTicketsLanguageText,
} from "nolvi-mobile-core/settings";
import type { FilmThumbnailMediaType } from "ulk-ui/browsing/films";
import { WexelShowtimeSummaryComponent } from "ulk-ui/order/showtime-summary";

interface MobileShowtimeSummaryProps {
  /** Off where seats are chosen: the first one would move the hall under the guest's finger. */
  showSeats?: boolean;
}

/** The film and showtime being booked. It needs the showtime's `MobileStandardOrderContext`. */
export const MobileShowtimeSummary = ({ showSeats = true }: MobileShowtimeSummaryProps) => {
  const { showtimeSummary } = useTicketsLanguageText().omnichannel;
  const { showShowtimeAttributeLegend } = useTicketsConfiguration();
  const { filmThumbnailMediaType } = useSharedConfiguration().browsing;
  return (
    <WexelShowtimeSummaryComponent
      displayText={showtimeSummary}
      config={{
        showOrderTotal: false,
        showSeatsSummary: showSeats,
        attributeLegend: { show: showShowtimeAttributeLegend },
        filmThumbnail: { mediaType: filmThumbnailMediaType as FilmThumbnailMediaType },
      }}
    />
  );
};
MobileShowtimeSummary.displayName = "ShowtimeSummary";
