import { getFilm } from "../../browsing/films.ts";
import { getShowtime } from "../../browsing/showtimes.ts";
import { compareShowtimesByStart } from "../../browsing/showtimeTimes.ts";
import type { OrderShowtime } from "../../sales-api/contract/orders.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";

/** As the order knows it: a film or showtime may have left the programme meanwhile. */
export const getOrderFilm = (filmId: string) =>
  getLastPayload(stores.order.data.filmsById.get(filmId)) ?? getFilm(filmId);

export const getOrderShowtimeRecord = (showtimeId: string) =>
  getLastPayload(stores.order.data.showtimesById.get(showtimeId)) ?? getShowtime(showtimeId);

/** The earliest first. One that isn't known keeps its place. */
export const sortOrderShowtimesByStart = (orderShowtimes: readonly OrderShowtime[]) =>
  [...orderShowtimes].sort((a, b) => {
    const [first, second] = [a, b].map(({ showtimeId }) => getOrderShowtimeRecord(showtimeId));
    return first && second ? compareShowtimesByStart(first, second) : 0;
  });
