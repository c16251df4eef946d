/*
 * Shows which seats of a showtime are available and puts the chosen ones, with their tickets, into
 * an order. Reading and choosing both rely on `statusOfSeat`, which gets the order's id so that a
 * guest can keep or swap seats the order already has. A change first passes the checks, then waits
 * for `beforeWrite`, and only then moves the seat holds and saves the order with its deals applied
 * again.
 */
import type {
  OrderSeat,
  SetShowtimeRequest,
  Showtime,
  ShowtimeSeatAvailability,
} from "ulk-domain/sales-api/contract";
import { isOnSale } from "../browsing/advanceBooking.ts";
import { findShowtime } from "../browsing/schedule.ts";
import { spendCaptcha } from "../captcha/responses.ts";
import type { Chain } from "../chain/chain.ts";
import { found, notFound, operations, refuse, Refusal } from "../chain/operations.ts";
import { check, list, optional, record, text } from "../chain/shapes.ts";
import { isPast } from "../chain/time.ts";
import { moveSeatDeliveries } from "../items/deliveries.ts";
import { memberOf } from "../members/session.ts";
import { applyDeals } from "../redemptions/deals.ts";
import { layoutOf, seatsOf } from "../seats/layouts.ts";
import { checkAreas } from "../tickets/checkAreas.ts";
import { createTicketLines } from "../tickets/ticketLines.ts";
import { saveOrder } from "./orderResponse.ts";
import { findOrder, orderInProgress } from "./orders.ts";
import { replaceSeats, statusOfSeat } from "./seatHolds.ts";

/**
 * The default refusal of `seatsForOrder`; a caller can pass another code.
 */
const seatsUnavailable = 10000;

const setShowtimeRequest = record<SetShowtimeRequest>({
  seats: list(text),
  tickets: list(
    record<SetShowtimeRequest["tickets"][number]>({
      id: optional(text),
      ticketTypeId: text,
      rewardId: optional(text),
      voucherId: optional(text),
      ticketRedemptionCardId: optional(text),
      discountId: optional(text),
    }),
  ),
});

/** The seats of a showtime for one order, whose own seats count as available. */
export const availabilityOf = (
  chain: Chain,
  showtimeId: string,
  orderId?: string,
): ShowtimeSeatAvailability => {
  const showtime = found(findShowtime(chain, showtimeId), "showtime");
  if (!showtime.isAllocatedSeating)
    throw new Refusal(400, { message: "This showtime has no seats to choose." });
  const seats = [...seatsOf(layoutOf(chain, showtime.seatLayoutId)).values()];
  // The area category is needed only for the summaries below and is left out of the seats
  // returned.
  const seatAvailabilities = seats.map((seat) => ({
    seatId: seat.id,
    status: statusOfSeat(chain, showtime, seat, orderId),
    areaCategoryId: seat.areaCategoryId,
  }));
  // Of three seats with one sold, this gives a total of 3 and 2 available.
  const summarise = (of: typeof seatAvailabilities) => ({
    totalCount: of.length,
    availableCount: of.filter(({ status }) => status === "Available").length,
  });
  const summary = summarise(seatAvailabilities);
  // Sold out is meant from the order's view: if it holds the last seat, the count is 1 and this is
  // false.
  return {
    seatAvailabilities: seatAvailabilities.map(({ seatId, status }) => ({ seatId, status })),
    isSoldOut: summary.availableCount === 0,
    summary,
    areaCategorySummaries: showtime.areaCategories.map(({ areaCategoryId }) => ({
      areaCategoryId,
      ...summarise(seatAvailabilities.filter((seat) => seat.areaCategoryId === areaCategoryId)),
    })),
  };
};

/** The seats for an order; refuses if one of them is unavailable. */
export const seatsForOrder = (
  chain: Chain,
  showtime: Showtime,
  seatIds: string[],
  orderId: string,
  refusal = seatsUnavailable,
): OrderSeat[] => {
  const layout = layoutOf(chain, showtime.seatLayoutId);
  // One bad seat refuses the whole list, so callers get either a seat for each id, in the order
  // requested, or none.
  return seatIds.map((seatId, index) => {
    const seat = seatsOf(layout).get(seatId);
    // For `["a", "a"]` the second has index 1 but is first found at 0. The status can't reveal
    // this, because neither is held yet.
    const isDuplicate = seatIds.indexOf(seatId) !== index;
    if (!seat || isDuplicate || statusOfSeat(chain, showtime, seat, orderId) !== "Available")
      throw refuse(refusal);
    const area = found(
      layout.areas.find(({ number }) => number === seat.position.areaNumber),
      "area",
    );
    return {
      seatId,
      seatLabel: seat.label,
      rowLabel: seat.rowLabel ?? "",
      position: seat.position,
      areaCategoryId: seat.areaCategoryId,
      areaName: area.name,
    };
  });
};

export const seatOperations = operations({
  "GET showtimes/{showtimeId}/seat-availability": ({ chain, path }) =>
    availabilityOf(chain, path.showtimeId),

  /** Also for a completed order, whose guest wants other seats. */
  "GET orders/{orderId}/showtimes/{showtimeId}/seat-availability": ({ chain, path }) => {
    // Only a check: without it, an unknown or expired order would still get an answer.
    found(findOrder(chain, path.orderId), "order");
    return availabilityOf(chain, path.showtimeId, path.orderId);
  },

  /** Replaces seats and tickets together, or changes nothing. */
  "PUT orders/{orderId}/showtimes/{showtimeId}": async ({
    chain,
    path,
    body,
    headers,
    beforeWrite,
  }) => {
    const request = check(body, setShowtimeRequest);
    const entry = orderInProgress(chain, path.orderId);
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    // Compares with the end, so a showtime that has already begun passes this check.
    if (isPast(chain, showtime.schedule.endsAt)) throw notFound("showtime to come");
    if (entry.order.type !== "Standard" || entry.order.siteId !== showtime.siteId)
      throw new Refusal(400, { message: "This order is not for showtimes of that cinema." });
    // The member comes from this request, as the order may have been created without one. Without
    // a member, the list of rewards is empty.
    const member = memberOf(chain, headers);
    const rewardIds = (member?.rewards ?? []).map(({ rewardId }) => rewardId);
    if (!isOnSale(chain, showtime, entry.order.booking.mode, rewardIds))
      throw new Refusal(400, { message: "This showtime is not on sale yet." });
    // Comes after the checks above, so a request that they refuse doesn't get this far, while one
    // with an unavailable seat does.
    spendCaptcha(chain, headers);
    const { id: orderId, showtimes } = entry.order;
    const seats = seatsForOrder(chain, showtime, request.seats, orderId);
    const buyer = { order: entry.order, member };
    const tickets = createTicketLines(chain, showtime, request.tickets, buyer);
    checkAreas(seats, tickets);

    await beforeWrite();
    const saved = showtimes.find(({ showtimeId }) => showtimeId === showtime.id);
    // Old seats are released before new ones are held. Changing from a and b to b and c therefore
    // frees b briefly but ends with it held.
    replaceSeats(chain, showtime, orderId, saved?.seats ?? [], seats);
    const others = showtimes.filter((one) => one !== saved);
    // Choosing no seats and no tickets removes the showtime from the order. Two tickets without
    // seats give 2, so the showtime stays.
    const isEmpty = seats.length + tickets.length === 0;
    const changed = isEmpty ? others : [...others, { showtimeId: showtime.id, seats, tickets }];
    // Must go along with the new seats, or food would still be bound for the old ones. A delivery
    // whose seat list ends up empty prevents completion.
    const itemDeliveries = moveSeatDeliveries(entry.order.itemDeliveries, showtime.id, seats);
    // Some members sign in only after the order was created.
    entry.memberId ??= member?.id;
    return saveOrder(
      chain,
      entry,
      applyDeals({ ...entry.order, showtimes: changed, itemDeliveries }),
    );
  },
});
