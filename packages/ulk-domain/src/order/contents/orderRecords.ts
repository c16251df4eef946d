import { getFilm } from "../../browsing/films.ts";
import { getShowtime } from "../../browsing/showtimes.ts";
import { compareShowtimesByStart } from "../../browsing/showtimeTimes.ts";
import { mapDefined } from "../../records/lists.ts";
import type { OrderShowtime } from "../../sales-api/contract/orders.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { getOfOffer } from "../../stores/Offer.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderCinema } from "../lifecycle/menuPlace.ts";
import { getOrderShowtimes } from "./orderShowtimes.ts";
import { findTicketType } from "./ticketTypes.ts";

// As stored with the order: they may no longer be in the programme or on sale.

const getOrderFilm = (filmId: string) =>
  getLastPayload(stores.order.data.filmsById.get(filmId)) ?? getFilm(filmId);

export const getOrderShowtimeRecord = (showtimeId: string) =>
  getLastPayload(stores.order.data.showtimesById.get(showtimeId)) ?? getShowtime(showtimeId);

/** Unsaved tickets are those that a showtime of the order sells. */
export const findOrderTicketType = (ticketTypeId: string) =>
  getOfOffer(stores.order.data.ticketTypesByOffer, getOrderCinema(), ticketTypeId) ??
  mapDefined(getOrderShowtimes(), ({ showtimeId }) => findTicketType(showtimeId, ticketTypeId))[0];

/** The earliest first. An unknown one keeps its place. */
const sortOrderShowtimesByStart = (orderShowtimes: readonly OrderShowtime[]) =>
  [...orderShowtimes].sort((a, b) => {
    const [first, second] = [a, b].map(({ showtimeId }) => getOrderShowtimeRecord(showtimeId));
    return first && second ? compareShowtimesByStart(first, second) : 0;
  });

export const getOrderShowtimeFilm = (showtimeId: string) => {
  const showtime = getOrderShowtimeRecord(showtimeId);
  return showtime && getOrderFilm(showtime.filmId);
};

/** Unknown ones are left out. */
export const getOrderRelatedShowtimes = selector((showtimeIds: readonly string[]) =>
  mapDefined(showtimeIds, getOrderShowtimeRecord),
);

/** The showtime of the order in progress that starts first. */
export const getFirstOrderShowtime = selector(
  () => sortOrderShowtimesByStart(getOrderShowtimes())[0],
);
