import { useLayoutEffect } from "react";
import { buildShowtimeFilter } from "ulk-domain/filters";
import type { Showtime } from "ulk-domain/sales-api/contract";
import type { ShowtimePickerSettings } from "./showtimePickerSchema.ts";

/** Lets guests filter by what these showtimes offer. What they have selected stays. */
export const useShowtimeFilter = (
  filter: ShowtimePickerSettings["config"]["filter"],
  showtimes: readonly Showtime[],
) =>
  // Before the first drawing is seen, as fixed values may leave out some showtimes.
  useLayoutEffect(() => {
    if (filter) buildShowtimeFilter(filter.filterId, showtimes, filter.options);
  }, [filter, showtimes]);
