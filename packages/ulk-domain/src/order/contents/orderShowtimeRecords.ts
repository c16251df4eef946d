import { mapDefined } from "../../records/lists.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderFilm, getOrderShowtimeRecord, sortOrderShowtimesByStart } from "./orderRecords.ts";
import { getOrderShowtimes } from "./orderShowtimes.ts";
import { getTicketType } from "./ticketTypes.ts";

/** As the order knows it: it may not be sold any more. */
export const getOrderTicketType = (ticketTypeId: string) =>
  getLastPayload(stores.order.data.ticketTypesById.get(ticketTypeId)) ??
  getTicketType(ticketTypeId);

export const getOrderShowtimeFilm = (showtimeId: string) => {
  const showtime = getOrderShowtimeRecord(showtimeId);
  return showtime && getOrderFilm(showtime.filmId);
};

/** Unknown ones are left out. */
export const getOrderRelatedShowtimes = selector((showtimeIds: readonly string[]) =>
  mapDefined(showtimeIds, getOrderShowtimeRecord),
);

/** The one of the order in progress that starts first. */
export const getFirstOrderShowtime = selector(
  () => sortOrderShowtimesByStart(getOrderShowtimes())[0],
);
