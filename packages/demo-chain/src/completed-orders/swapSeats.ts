/*
 * Moves the tickets of a completed order to other seats of the same showtime. The order's current
 * state says whether a swap is possible at all; then the chosen seats are checked, and only after
 * that are the seats and the order changed. The guest gets the new record back.
 */
import type { OrderSeat } from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import { found, operations, refuse } from "../chain/operations.ts";
import { check, list, record, text } from "../chain/shapes.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { currentOrder } from "../orders/orders.ts";
import { replaceSeats } from "../orders/seatHolds.ts";
import { seatsForOrder } from "../orders/seats.ts";
import { layoutOf, seatsOf } from "../seats/layouts.ts";
import { recordOf } from "./record.ts";
import { orderNow } from "./state.ts";

/**
 * One code for each reason that seatSwap in the order's state can give, and for those of the
 * contract it doesn't use.
 */
const codes = {
  NotApplicable: 16000,
  NotEnabled: 16000,
  OrderNotCompleted: 16000,
  UnallocatedSeating: 16001,
  NoSeats: 16002,
  PackageTickets: 16003,
  InSeatDeliveryItems: 16004,
  OrderRefunded: 16005,
  ShowtimeEnded: 16010,
  UnpaidBooking: 16011,
};
const seatsDoNotExist = 16006;
const seatsInOtherCategory = 16007;
const seatsUnavailable = 16008;
const duplicateSeats = 16009;

/** The categories of the seats, sorted so that two selections can be compared. */
const categoriesOf = (seats: Pick<OrderSeat, "areaCategoryId">[]) =>
  seats
    .map((seat) => seat.areaCategoryId)
    .sort()
    .join();

export const swapSeatsOperations = operations({
  "PUT orders/completed/{orderId}/showtimes/{showtimeId}/seats": async ({
    chain,
    path,
    body,
    beforeWrite,
  }) => {
    const request = check(body, record<{ seats: string[] }>({ seats: list(text) }));
    const entry = currentOrder(chain, path.orderId);
    const order = orderNow(chain, entry.order);
    const bookedFor = found(
      order.showtimes.find(({ showtimeId }) => showtimeId === path.showtimeId),
      "showtime in this order",
    );
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    // A showtime without a swap status counts as not available and is refused with 16000.
    const { isAvailable, unavailableReason = "NotEnabled" } = bookedFor.seatSwapStatus ?? {};
    if (!isAvailable) throw refuse(codes[unavailableReason]);

    // Two times the same seat could otherwise match the categories of two booked seats.
    if (new Set(request.seats).size < request.seats.length) throw refuse(duplicateSeats);
    const seatsById = seatsOf(layoutOf(chain, showtime.seatLayoutId));
    if (request.seats.some((id) => !seatsById.has(id))) throw refuse(seatsDoNotExist);
    const seats = seatsForOrder(chain, showtime, request.seats, order.id, seatsUnavailable);
    // This also compares the number of seats: one seat for two booked ones gives a shorter text
    // and is refused with 16007.
    if (categoriesOf(seats) !== categoriesOf(bookedFor.seats)) throw refuse(seatsInOtherCategory);

    await beforeWrite();
    // The booked seats are still the old ones here, as the order is saved only afterwards.
    replaceSeats(chain, showtime, order.id, bookedFor.seats, seats);
    // Built from the stored showtimes, so that the computed swap and refund states aren't saved
    // with them.
    saveOrder(chain, entry, {
      showtimes: entry.order.showtimes.map((one) =>
        one.showtimeId === showtime.id ? { ...one, seats } : one,
      ),
    });
    return recordOf(chain, entry.order);
  },
});
