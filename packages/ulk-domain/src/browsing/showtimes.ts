import { mapDefined } from "../records/lists.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getFilm } from "./films.ts";

/** The store's entry, for callers that need to know whether it is loaded and fresh. */
export const getShowtimeLoadable = (showtimeId: string) =>
  stores.browsing.data.showtimesById.get(showtimeId);

export const getShowtime = (showtimeId: string) => getLastPayload(getShowtimeLoadable(showtimeId));

/** Whether the cinema has cancelled it, though its record may still be readable. */
export const isShowtimeCancelled = (showtimeId: string) =>
  stores.browsingTemporary.data.cancelledShowtimes.has(showtimeId);

export const getShowtimeFilm = (showtimeId: string) => {
  const showtime = getShowtime(showtimeId);
  return showtime && getFilm(showtime.filmId);
};

export const getScreen = (screenId: string) =>
  getLastPayload(stores.browsing.data.screensById.get(screenId));

export const getAttributeById = (attributeId: string) =>
  getLastPayload(stores.browsing.data.attributesById.get(attributeId));

export const getAttributesByIds = selector((attributeIds: readonly string[]) =>
  mapDefined(attributeIds, getAttributeById),
);
