/*
 * Works out what is possible with a completed order at the chain's current time. Stored orders
 * keep only what has happened; orderNow adds the state of deliveries, seat swaps, each line's
 * refund and the survey, and at last the refund of the order, which depends on its lines. Nothing
 * is saved here, so callers compute the state again whenever they need it.
 */
import type {
  Order,
  OrderRefundAvailability,
  OrderShowtime,
  RefundAvailability,
  RefundStatus,
  SeatSwapUnavailableReason,
  SurveyStatus,
} from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { day, hour, isPast } from "../chain/time.ts";
import { deliveryNow } from "../items/preparation.ts";
import { allOrders } from "../orders/orders.ts";

const refundEndsBeforeStart = hour;
const surveyEndsAfterFilm = 14 * day;

/** An order and the orders that added food to it, or that it added food to. */
export const ordersOfSameVisit = (chain: Chain, { id, parentOrderId }: Order) => {
  // An order without a parent is the parent of the visit. Starting from a food order therefore
  // finds the same orders as starting from the tickets.
  const parentId = parentOrderId ?? id;
  return allOrders(chain).filter(
    ({ order }) =>
      order.status === "Completed" && (order.id === parentId || order.parentOrderId === parentId),
  );
};

/** All tickets and items of an order. */
export const linesOf = ({ showtimes, items }: Order) => [
  ...showtimes.flatMap(({ tickets }) => tickets),
  ...items,
];

/**
 * Showtimes that are no longer found are left out, and a pure food order gives an empty list.
 */
const schedulesOf = (chain: Chain, order: Order) =>
  order.showtimes.flatMap(({ showtimeId }) => findShowtime(chain, showtimeId)?.schedule ?? []);

/** Tickets can be refunded until an hour before the showtime, food until it is being prepared. */
const lineRefund = (
  { refundStatus, voucherId }: { refundStatus: RefundStatus; voucherId?: string },
  isTooLate: boolean,
  isBeingMade: boolean,
): RefundAvailability => {
  // The first reason that applies wins, so a refunded ticket stays "AlreadyRefunded" after its
  // showtime has begun.
  const unavailableReason =
    (refundStatus === "Refunded" && "AlreadyRefunded") ||
    (voucherId !== undefined && "VoucherRedeemed") ||
    (isBeingMade && "ItemDeliveryPreparationStarted") ||
    (isTooLate && "ShowtimeRefundWindowEnded") ||
    "NotApplicable";
  return { isAvailable: unavailableReason === "NotApplicable", unavailableReason };
};

/**
 * Needs an order whose lines already have their current refund state. A refund is always for the
 * full order, so a single line that can't be refunded blocks it.
 */
const orderRefund = (chain: Chain, order: Order): OrderRefundAvailability => {
  // Food orders that were added have to be refunded before the order they belong to. A food order
  // itself doesn't wait for the others.
  const hasOpenChildren =
    !order.parentOrderId &&
    ordersOfSameVisit(chain, order).some(
      (other) => other.order.id !== order.id && !isRefunded(other.order),
    );
  const unavailableReason =
    (isRefunded(order) && "AlreadyRefunded") ||
    (order.booking.mode !== "Paid" && "UnpaidBooking") ||
    (isPast(chain, order.expiresAt) && "OrderExpired") ||
    (hasOpenChildren && "ActiveChildOrders") ||
    (linesOf(order).some((line) => !line.refundAvailability.isAvailable) &&
      "NoRefundableOrderLines") ||
    "NotApplicable";
  const isAvailable = unavailableReason === "NotApplicable";
  return {
    isAvailable,
    unavailableReason,
    availableMethods: isAvailable ? ["Full"] : [],
    isBookingFeeRefundable: false,
  };
};

/**
 * The total is set by the refund, even if it is zero, so its presence is what counts.
 */
export const isRefunded = (order: Order) => order.totalRefunded !== undefined;

/** Whether this order, or one that added food to it, has something brought to a seat. */
const isServedAtSeat = (chain: Chain, order: Order) =>
  ordersOfSameVisit(chain, order).some(
    ({ order: one }) =>
      !isRefunded(one) && one.itemDeliveries.some(({ method }) => method === "InSeatDelivery"),
  );

const seatSwap = (chain: Chain, order: Order, { showtimeId, seats, tickets }: OrderShowtime) => {
  const showtime = findShowtime(chain, showtimeId);
  // The first reason that applies wins. A showtime that can't be found counts as
  // "UnallocatedSeating". Unlike refunds, swaps stay possible until the showtime ends.
  const unavailableReason: SeatSwapUnavailableReason =
    (!showtime?.isAllocatedSeating && "UnallocatedSeating") ||
    (seats.length === 0 && "NoSeats") ||
    (isRefunded(order) && "OrderRefunded") ||
    (order.booking.mode !== "Paid" && "UnpaidBooking") ||
    (isPast(chain, showtime?.schedule.endsAt ?? "") && "ShowtimeEnded") ||
    (tickets.some(({ type }) => type === "Package") && "PackageTickets") ||
    (isServedAtSeat(chain, order) && "InSeatDeliveryItems") ||
    "NotApplicable";
  return { isAvailable: unavailableReason === "NotApplicable", unavailableReason };
};

const surveyOf = (chain: Chain, order: Order): SurveyStatus => {
  const ends = schedulesOf(chain, order).map(({ filmEndsAt }) => Date.parse(filmEndsAt));
  // Without this, the maximum of no times would be minus infinity, and food orders would have an
  // expired survey.
  if (ends.length === 0) return "NotApplicable";
  // With several showtimes, the last film counts. If it ends on the 1st at 22:00, the survey is
  // open until the 15th at 22:00.
  const end = Math.max(...ends);
  if (chain.now() < end) return "NotReady";
  if (chain.now() > end + surveyEndsAfterFilm) return "Expired";
  // What the guest has done so far shows only while the survey is open: after that, even a
  // completed one is "Expired".
  return order.surveyStatus ?? "Ready";
};

/** A completed order with its current state: refunds and changes are possible only for some time. */
export const orderNow = (chain: Chain, order: Order): Order => {
  const starts = schedulesOf(chain, order).map(({ startsAt }) => Date.parse(startsAt));
  // One showtime that starts too soon closes refunds for all lines, food included. For a start at
  // 20:00, 19:00 sharp is still in time. Orders without showtimes are never too late.
  const isTooLate = starts.some((start) => start - refundEndsBeforeStart < chain.now());
  const itemDeliveries = order.itemDeliveries.map((delivery) =>
    deliveryNow(chain, order, delivery),
  );
  const progressOf = (deliveryId?: string) =>
    itemDeliveries.find(({ id }) => id === deliveryId)?.preparation?.status;
  const withLines: Order = {
    ...order,
    itemDeliveries,
    showtimes: order.showtimes.map((showtime) => ({
      ...showtime,
      seatSwapStatus: seatSwap(chain, order, showtime),
      tickets: showtime.tickets.map((ticket) => ({
        ...ticket,
        refundAvailability: lineRefund(ticket, isTooLate, false),
      })),
    })),
    items: order.items.map((item) => {
      // Items without a delivery, or whose delivery needs no preparation, count as not started.
      const progress = progressOf(item.deliveryId) ?? "OnHold";
      // Every later status counts, also "Delivered", so food that has been handed over can't be
      // refunded.
      const isBeingMade = !["OnHold", "Requested"].includes(progress);
      return {
        ...item,
        collectionStatus: progress === "Delivered" ? "Collected" : item.collectionStatus,
        refundAvailability: lineRefund(item, isTooLate, isBeingMade),
      };
    }),
    surveyStatus: surveyOf(chain, order),
  };
  // This comes last because it reads the refund state of the lines set above.
  return { ...withLines, refundAvailability: orderRefund(chain, withLines) };
};
