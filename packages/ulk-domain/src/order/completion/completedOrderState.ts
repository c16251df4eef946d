/*
 * Computes what a completed order is worth now from its refunds, collection, expiry, payment and
 * showtimes. Orders without showtimes and gift shop orders are judged by their item lines and
 * deliveries alone. For the others, the showtimes are joined with their records, sorted by start
 * and divided into refunded, expired and active ones, from which the order status and the current
 * showtime follow. The result depends on the clock and the configured admitting duration, so it
 * holds only for the moment of the call.
 */
import { compareShowtimesByStart } from "../../browsing/showtimeTimes.ts";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { CompletedOrderItemDeliveryPreparationStatus } from "../../sales-api/contract/deliveries.ts";
import type { CensorRating, Film } from "../../sales-api/contract/films.ts";
import { CollectionStatus } from "../../sales-api/contract/orders.ts";
import type { Order, OrderShowtime } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import type { Screen } from "../../sales-api/contract/seats.ts";
import { BookingMode } from "../../sales-api/contract/shared.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { getCompletedShowtimeStatus } from "../../seats/completedShowtimeStatus.ts";
import type { CompletedShowtimeStatus } from "../../seats/completedShowtimeStatus.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { isOrderWithoutShowtimes } from "../contents/orderShowtimes.ts";
import { getOrderItemDeliveries } from "../deliveries/itemDeliveryMethods.ts";
import { isPreparedItemDelivery } from "../deliveries/itemDeliveryPreparation.ts";
import {
  hasExpiresAtPassed,
  isCompletedStandardOrder,
  isStandardOrGiftShopOrder,
} from "../lifecycle/orderKinds.ts";
import type { CompletedOrderData } from "./completedOrderData.ts";

export type CompletedOrderStatus = "active" | "unpaid" | "refunded" | "expired" | "collected";

/** A showtime of a completed order, with its records and what happens there now. */
export interface CompletedOrderShowtime {
  status: CompletedShowtimeStatus;
  orderShowtime: OrderShowtime;
  showtime: Showtime;
  film: Film;
  censorRating?: CensorRating;
  screen?: Screen;
}

/** What a completed order is worth at this moment. Each list begins with the earliest showtime. */
export interface CompletedOrderState {
  orderStatus: CompletedOrderStatus;
  /** Such as an order of only food, or one of the gift shop. */
  isItemOnly: boolean;
  /** The next one, or the last one when all are over. */
  currentShowtime?: CompletedOrderShowtime;
  activeShowtimes: CompletedOrderShowtime[];
  refundedShowtimes: CompletedOrderShowtime[];
  expiredShowtimes: CompletedOrderShowtime[];
}

/** Whether the guest can still use the order at the cinema. */
export const isActiveOrUnpaidOrderStatus = (status: CompletedOrderStatus) =>
  status === "active" || status === "unpaid";

/**
 * Only a standard order can be collected. Its lines must all be collected and its prepared
 * deliveries all delivered: collected items with a delivery that is merely Ready leave the order
 * active.
 */
const isCollected = (order: Order) =>
  isCompletedStandardOrder(order) &&
  getOrderItemLines(order).every(
    ({ collectionStatus }) => collectionStatus === CollectionStatus.Collected,
  ) &&
  getOrderItemDeliveries(order)
    .filter(isPreparedItemDelivery)
    .every(
      ({ preparation }) =>
        preparation?.status === CompletedOrderItemDeliveryPreparationStatus.Delivered,
    );

/**
 * The order of the checks sets which status wins: refunded before collected, collected before
 * expired. A collected order therefore stays collected after its expiry, and one refunded line out
 * of two isn't enough for refunded.
 */
const getItemOnlyStatus = (order: Order): CompletedOrderStatus => {
  const isRefunded = getOrderItemLines(order).every(
    ({ refundStatus }) => refundStatus === RefundStatus.Refunded,
  );
  if (isRefunded) return "refunded";
  if (isCollected(order)) return "collected";
  return hasExpiresAtPassed(order) ? "expired" : "active";
};

/**
 * A refund of one showtime is enough and wins over expiry, which in turn wins over the payment.
 * Any booking mode but Paid, or no booking at all, gives unpaid.
 */
const getStatusWithShowtimes = (order: Order, hasRefund: boolean): CompletedOrderStatus => {
  if (hasRefund) return "refunded";
  if (hasExpiresAtPassed(order)) return "expired";
  return order.booking?.mode === BookingMode.Paid ? "active" : "unpaid";
};

/** What happens there now, for a guest with these tickets. */
export const getOrderShowtimeStatus = (orderShowtime: OrderShowtime, showtime: Showtime) =>
  getCompletedShowtimeStatus(
    orderShowtime,
    showtime,
    configurationSettings.data.order.admittingDuration,
  );

/**
 * Sorting here is enough for all the lists of the state, as filtering them later keeps the order.
 */
const getShowtimes = ({ order, relatedData }: CompletedOrderData): CompletedOrderShowtime[] =>
  order.showtimes
    .map((orderShowtime) => {
      // The showtime and the film are required, and selectCompletedOrderData has passed the
      // related data through addUnknownRecords before indexing it.
      const showtime = relatedData.showtimes.get(orderShowtime.showtimeId);
      const film = relatedData.films.get(showtime.filmId);
      return {
        status: getOrderShowtimeStatus(orderShowtime, showtime),
        orderShowtime,
        showtime,
        film,
        // The guest is admitted without these, too.
        censorRating: relatedData.censorRatings.getOptional(film.censorRatingId ?? ""),
        screen: relatedData.screens.getOptional(showtime.screenId ?? ""),
      };
    })
    .toSorted((one, other) => compareShowtimesByStart(one.showtime, other.showtime));

/** The state changes with the time: it has to be computed again as long as the order is active. */
export const computeCompletedOrderState = (data: CompletedOrderData): CompletedOrderState => {
  const { order } = data;
  if (!isStandardOrGiftShopOrder(order))
    throw new Error(
      `Cannot get CompletedOrderState for unsupported order type '${(order as Order).type}'.`,
    );
  // The second condition sends a gift shop order this way too, so the code below deals with
  // completed standard orders that have showtimes.
  if (isOrderWithoutShowtimes(order) || !isCompletedStandardOrder(order))
    return {
      orderStatus: getItemOnlyStatus(order),
      isItemOnly: true,
      activeShowtimes: [],
      refundedShowtimes: [],
      expiredShowtimes: [],
    };

  const showtimes = getShowtimes(data);
  const refundedShowtimes = showtimes.filter(({ status }) => status === "refunded");
  const expiredShowtimes = showtimes.filter(({ status }) => status === "expired");
  // Active is whatever is left, such as pending, admitting or playing. Comparing by identity works
  // because the filters return the same objects.
  const activeShowtimes = showtimes.filter(
    (one) => !refundedShowtimes.includes(one) && !expiredShowtimes.includes(one),
  );
  // Without an active showtime, the current one is the last of all, whether refunded or expired.
  // With showtimes at 17:00 and 20:00 that are both over, it is the one at 20:00.
  return {
    orderStatus: getStatusWithShowtimes(order, refundedShowtimes.length > 0),
    isItemOnly: false,
    currentShowtime: activeShowtimes[0] ?? showtimes.at(-1),
    activeShowtimes,
    refundedShowtimes,
    expiredShowtimes,
  };
};
