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

/** The showtimes of which orders have taken seats, so that all others need no counting. */
const orderedShowtimesOf = perChain(() => new Set<string>());

/** Gives an order these seats of a showtime in place of those it had. */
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

/** Who has a seat, as one order sees it: its own seats count as free. */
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
