import { getAttributesByIds } from "ulk-domain/browsing";
import type { Showtime } from "ulk-domain/sales-api/contract";

/** Those of all showtimes, each once, as they come. */
export const getShowtimeAttributes = (showtimes: readonly Showtime[]) =>
  getAttributesByIds([...new Set(showtimes.flatMap(({ attributeIds }) => attributeIds))]);
