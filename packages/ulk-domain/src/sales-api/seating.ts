/*
 * Reads seat layouts and the availability of seats, for a showtime in general or as one order sees
 * it. The requests change nothing; failures pass through failAs, except for a layout read by its
 * id.
 */
import { SeatAvailabilityError, SeatLayoutError } from "./contract/errors/seats.ts";
import type { SeatLayoutResponse, ShowtimeSeatAvailability } from "./contract/seats.ts";
import { seatLayoutResponse, showtimeSeatAvailability } from "./defaults/seats.ts";
import type { Transport } from "./createTransport.ts";
import { failAs } from "./failures.ts";
import { path } from "./path.ts";

export const seating = ({ get }: Transport) => ({
  availability: {
    // The optional query is sent as parameters. It can be any object, so the compiler doesn't
    // check its keys.
    getForShowtime: (showtimeId: string, query?: object) =>
      get<ShowtimeSeatAvailability>(path`showtimes/${showtimeId}/seat-availability`, {
        defaults: showtimeSeatAvailability,
        queryParams: query,
      }).catch(failAs(SeatAvailabilityError)),
    /** The seats that the order holds are free for it. */
    getForOrder: (orderId: string, showtimeId: string) =>
      get<ShowtimeSeatAvailability>(
        path`orders/${orderId}/showtimes/${showtimeId}/seat-availability`,
        { defaults: showtimeSeatAvailability },
      ).catch(failAs(SeatAvailabilityError)),
  },
  masterData: {
    seatLayout: {
      // Has no typed error, unlike getForShowtime: a failure arrives as the transport raised it.
      getById: (seatLayoutId: string) =>
        get<SeatLayoutResponse>(path`seat-layouts/${seatLayoutId}`, {
          defaults: seatLayoutResponse,
        }),
      // Saves the caller from having to know the layout's id.
      getForShowtime: (showtimeId: string) =>
        get<SeatLayoutResponse>(path`showtimes/${showtimeId}/seat-layout`, {
          defaults: seatLayoutResponse,
        }).catch(failAs(SeatLayoutError)),
    },
  },
});
