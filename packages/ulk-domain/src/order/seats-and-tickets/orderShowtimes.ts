import { OrderType } from "../../sales-api/contract/orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { OrderSeat, Seat } from "../../sales-api/contract/seats.ts";
import { isCompletedStandardOrder, isStandardOrder } from "../lifecycle/orderKinds.ts";

/** A subscription is not such an order, though it has no showtimes either. */
export const isOrderWithoutShowtimes = (order: Order) =>
  order.type === OrderType.GiftShop || (isStandardOrder(order) && !order.showtimes?.length);

export const getCompletedOrderShowtimes = (order: Order) =>
  isCompletedStandardOrder(order) ? (order.showtimes ?? []) : [];

export const getShowtimeSeatsOfOrder = (order: Order, showtimeId: string) =>
  order.showtimes?.find((showtime) => showtime.showtimeId === showtimeId)?.seats ?? [];

/** Tells a seat of an order from one of a layout. Its label can be missing, its seat id cannot. */
export const isOrderSeat = (seat: OrderSeat | Seat): seat is OrderSeat => "seatId" in seat;
