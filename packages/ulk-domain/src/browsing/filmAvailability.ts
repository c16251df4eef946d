import { getLastPayload } from "../stores/loadable.ts";
import { queryKey } from "../stores/queryKey.ts";
import { stores } from "../stores/stores.ts";

/** How a film stands at a cinema; without one, at all cinemas together. */
export const getFilmAvailability = (filmId: string, siteId?: string) =>
  getLastPayload(stores.browsing.data.filmAvailabilitiesByQuery[queryKey({ filmId, siteId })]);

/** Fails while it is not loaded. */
export const requireFilmAvailability = (filmId: string, siteId?: string) => {
  const availability = getFilmAvailability(filmId, siteId);
  if (!availability) throw new Error(`Cannot find film availability with filmId: ${filmId}.`);
  return availability;
};
