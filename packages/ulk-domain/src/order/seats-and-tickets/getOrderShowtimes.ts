import { SeatSwapUnavailableReason } from "../../sales-api/contract/orders.ts";
import type { OrderShowtime } from "../../sales-api/contract/orders.ts";
import { selector } from "../../stores/selector.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";

const seatSwapStatus = {
  isAvailable: false,
  unavailableReason: SeatSwapUnavailableReason.OrderNotCompleted,
};

/**
 * The showtimes of the order in progress, with the unsaved choice in the place of what the order has
 * for its showtime. Every count, limit and total of seats and tickets reads these.
 */
export const getOrderShowtimes = selector((): readonly OrderShowtime[] => {
  const order = getOrder();
  const saved = isStandardOrder(order) ? (order.showtimes ?? []) : [];
  const { showtime: selection } = getOrderSelections();
  if (!selection) return saved;
  const others = saved.filter(({ showtimeId }) => showtimeId !== selection.showtimeId);
  return [...others, { ...selection, seatSwapStatus }];
});

export const getOrderShowtime = (showtimeId: string) =>
  getOrderShowtimes().find((showtime) => showtime.showtimeId === showtimeId);

/** The ticket lines of all showtimes, in their order. */
export const getOrderTicketLines = selector(() =>
  getOrderShowtimes().flatMap(({ tickets }) => tickets ?? []),
);
