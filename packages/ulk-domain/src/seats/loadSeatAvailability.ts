/*
 * Loads which seats of a showtime are free, through the cache in the seating store. Both kinds of
 * request fill the same entry, which is keyed by the showtime alone and not by the order.
 */
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { ensureLoadable } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";

/** With an order, the seats that it holds count as free. */
export const loadSeatAvailability = async (
  showtimeId: string,
  orderId?: string,
  reload = false,
) => {
  assertIds("Cannot load seat availability", { showtimeId });
  const { availability } = ulkapiClient.instance.v1.seating;
  return loadWithCache({
    // Wrapped in a function, so that the request starts only when loadWithCache calls it.
    api: () =>
      orderId
        ? availability.getForOrder(orderId, showtimeId)
        : availability.getForShowtime(showtimeId),
    state: ensureLoadable(stores.seating.data.seatAvailabilities, showtimeId),
    cacheDuration: getCacheDuration("seatAvailabilities"),
    reloadCachedData: reload,
  });
};
