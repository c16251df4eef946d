import type {
  OrderSeat,
  Seat,
  SeatAvailabilityStatus,
  Showtime,
} from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { statusWithoutOrders } from "../seats/houseSeats.ts";
import { layoutOf, seatsOf } from "../seats/layouts.ts";
import { hold, holderOf, release } from "./holds.ts";

const nameOf = (showtime: Showtime, seatId: string) => `seat ${showtime.id} ${seatId}`;

/** Showtimes with seats in orders. Only these can be sold out by orders. */
const orderedShowtimesOf = perChain(() => new Set<string>());

/** Replaces the seats that an order has for a showtime. */
export const replaceSeats = (
  chain: Chain,
  showtime: Showtime,
  orderId: string,
  before: OrderSeat[],
  after: OrderSeat[],
) => {
  for (const { seatId } of before) release(chain, nameOf(showtime, seatId), orderId);
  for (const { seatId } of after) hold(chain, nameOf(showtime, seatId), orderId);
  orderedShowtimesOf(chain).add(showtime.id);
};

/** The status of a seat for one order, whose own seats count as available. */
export const statusOfSeat = (
  chain: Chain,
  showtime: Showtime,
  seat: Seat,
  orderId?: string,
): SeatAvailabilityStatus => {
  const holder = holderOf(chain, nameOf(showtime, seat.id));
  return holder && holder !== orderId ? "Sold" : statusWithoutOrders(showtime, seat);
};

/** Whether orders have taken the last seats of the showtime. */
export const haveOrdersTakenAll = (chain: Chain, showtime: Showtime) =>
  orderedShowtimesOf(chain).has(showtime.id) &&
  [...seatsOf(layoutOf(chain, showtime.seatLayoutId)).values()].every(
    (seat) => statusOfSeat(chain, showtime, seat) !== "Available",
  );
