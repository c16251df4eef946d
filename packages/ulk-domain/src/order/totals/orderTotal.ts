import { sumAmounts, sumMonetaryValues } from "../../money/money.ts";
import { BookingMode } from "../../sales-api/contract/shared.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderPayments } from "../contents/orderPayments.ts";
import { getOrderDeliveryFee } from "../deliveries/postalDelivery.ts";
import { getOrderTipAmount } from "../deliveries/tipAmounts.ts";
import { getOrder, getOrderBookingMode } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { getOrderBookingFee } from "./bookingFee.ts";
import { getOrderSubtotal } from "./orderPrices.ts";

const getTotal = selector((hasBookingFee: boolean, hasDeliveryFee: boolean) =>
  sumMonetaryValues(
    getOrderSubtotal(),
    hasBookingFee ? getOrderBookingFee() : undefined,
    getOrderTipAmount(),
    hasDeliveryFee ? getOrderDeliveryFee() : undefined,
  ),
);

/** The price of the order in progress, including unsaved selections. */
export const getOrderTotal = ({ excludeBookingFee = false, excludeDeliveryFee = false } = {}) =>
  getTotal(!excludeBookingFee, !excludeDeliveryFee);

/** The total, with tax, if the tip were this amount. */
export const getOrderTotalWithTip = (tip: number) =>
  sumAmounts(
    getOrderTotal().valueIncludingTax,
    -(getOrderTipAmount()?.valueIncludingTax ?? 0),
    tip,
  );

const getOrderPaymentsTotal = () =>
  sumAmounts(...(getOrderPayments() ?? []).map(({ value }) => value));

/** What is still to be paid, with tax. Negative if the order has become cheaper since. */
export const getOrderOutstandingAmount = () =>
  sumAmounts(getOrderTotal().valueIncludingTax, -getOrderPaymentsTotal());

/** A booking that is paid at the cinema. */
export const isUnpaidStandardBooking = () =>
  isStandardOrder(getOrder()) && getOrderBookingMode() !== BookingMode.Paid;

export const isPaymentRequired = () =>
  getOrderOutstandingAmount() > 0 && !isUnpaidStandardBooking();
