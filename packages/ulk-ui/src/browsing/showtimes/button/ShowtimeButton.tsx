import type { MediaSizeOptions } from "ulk-domain/media";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { slot } from "../../../frame/slot.tsx";

export interface ShowtimeButtonProps {
  showtime: Showtime;
  /** Already shown above the cinema's showtimes. */
  hiddenAttributeIds?: readonly string[];
  /** The cinema's time zone. */
  ianaTimeZoneName?: string;
  displayText: { showtimeTimeFormat: string; showtimeAmPmFormat: string };
  config: { showtimeUrlFactory?: (showtime: Showtime) => string; showScreenName?: boolean };
  cdnOptions: Record<
    "attributeIcon" | "heroAttributeIcon" | "promotedAttributeIcon",
    MediaSizeOptions
  >;
  onShowtimeClicked?: (showtime: Showtime) => void;
}

export const ShowtimeButton = slot<ShowtimeButtonProps>("ShowtimeButton");
