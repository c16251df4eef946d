import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { BookingFeeMode } from "../../configuration/vocabulary.ts";
import { isBookingFeeExempt } from "../../member/account/memberDetails.ts";
import { isZeroMonetaryValue, sumMonetaryValues, zeroMonetaryValue } from "../../money/money.ts";
import type { OrderShowtime } from "../../sales-api/contract/orders.ts";
import { BookingMode } from "../../sales-api/contract/shared.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderShowtimes } from "../contents/orderShowtimes.ts";
import { getOrder, getOrderBookingMode } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";

const sumOrderShowtimeBookingFees = (showtime: OrderShowtime) =>
  sumMonetaryValues(...(showtime.tickets ?? []).map((ticket) => ticket.bookingFee?.amount));

const getOrderTicketBookingFees = selector(() =>
  sumMonetaryValues(...getOrderShowtimes().map(sumOrderShowtimeBookingFees)),
);

/**
 * Whether the order in progress has a fee. Exempt members still pay the fees of saved tickets.
 * Cached, or the price of every ticket would be drawn again with each choice.
 */
export const isBookingFeeApplicable = selector(() => {
  const order = getOrder();
  if (order && !isStandardOrder(order)) return false;
  const isChargeable =
    getOrderBookingMode() === BookingMode.Paid ||
    configurationSettings.data.order.isBookingFeeApplicableToUnpaidBookings;
  return (
    isChargeable && !(isBookingFeeExempt() && isZeroMonetaryValue(getOrderTicketBookingFees()))
  );
});

/** Whether the chain shows tickets at prices with the fee in them, so that no total is without it. */
export const isBookingFeeInPrices = () =>
  configurationSettings.data.order.bookingFeeMode === BookingFeeMode.Inclusive;

/** The fee that is part of the total. */
export const getOrderBookingFee = () =>
  isBookingFeeApplicable() ? getOrderTicketBookingFees() : zeroMonetaryValue;
