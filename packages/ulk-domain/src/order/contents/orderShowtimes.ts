import { OrderType, SeatSwapUnavailableReason } from "../../sales-api/contract/orders.ts";
import type { Order, OrderShowtime, OrderTicketLine } from "../../sales-api/contract/orders.ts";
import type { OrderSeat, Seat } from "../../sales-api/contract/seats.ts";
import { selector } from "../../stores/selector.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isCompletedStandardOrder, isStandardOrder } from "../lifecycle/orderKinds.ts";

const seatSwapStatus = {
  isAvailable: false,
  unavailableReason: SeatSwapUnavailableReason.OrderNotCompleted,
};

/**
 * The showtimes of the order in progress, with the unsaved choice in the place of what the order
 * has for its showtime. Every count, limit and total of seats and tickets reads these.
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

type Choice = Partial<
  Pick<OrderTicketLine, "ticketTypeId" | "rewardId" | "voucherId" | "ticketRedemptionCardId">
>;

/** The ticket lines of the order in progress that have all given ids, such as a voucher's. */
export const getOrderTicketLinesWith = (choice: Choice) => {
  const ids = Object.entries(choice).filter(([, id]) => id !== undefined);
  return getOrderTicketLines().filter((line) =>
    ids.every(([field, id]) => line[field as keyof Choice] === id),
  );
};

/** A subscription is not such an order, though it has no showtimes either. */
export const isOrderWithoutShowtimes = (order: Order) =>
  order.type === OrderType.GiftShop || (isStandardOrder(order) && !order.showtimes?.length);

export const getCompletedOrderShowtimes = (order: Order) =>
  isCompletedStandardOrder(order) ? (order.showtimes ?? []) : [];

export const getShowtimeSeatsOfOrder = (order: Order, showtimeId: string) =>
  order.showtimes?.find((showtime) => showtime.showtimeId === showtimeId)?.seats ?? [];

/** Distinguishes an order's seat from a layout's. Its label can be missing, its seat id can't. */
export const isOrderSeat = (seat: OrderSeat | Seat): seat is OrderSeat => "seatId" in seat;
