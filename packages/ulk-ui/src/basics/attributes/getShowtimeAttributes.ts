import { getAttributesByIds } from "ulk-domain/browsing";
import type { Showtime } from "ulk-domain/sales-api/contract";

/** The attributes of all showtimes, without duplicates. */
export const getShowtimeAttributes = (showtimes: readonly Showtime[]) =>
  getAttributesByIds([...new Set(showtimes.flatMap(({ attributeIds }) => attributeIds))]);
