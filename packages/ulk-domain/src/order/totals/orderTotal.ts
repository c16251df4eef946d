import { sumAmounts, sumMonetaryValues } from "../../money/money.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { BookingMode } from "../../sales-api/contract/shared.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderPayments } from "../contents/orderPayments.ts";
import { getOrderDeliveryFee } from "../deliveries/postalDelivery.ts";
import { getOrderTipAmount } from "../deliveries/tipAmounts.ts";
import { getOrder, getOrderBookingMode, getOrderSelections } from "../lifecycle/currentOrder.ts";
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

/** Whether the total has no unsaved choice in it. */
const isTotalSaved = ({ tip }: Readonly<Order>) => {
  const { showtime, items, itemPostalDeliveryMethod, subscription } = getOrderSelections();
  const chosenTip = getOrderTipAmount();
  return (
    [showtime, items, itemPostalDeliveryMethod, subscription].every((one) => one === undefined) &&
    // An old request can leave a tip on an order without food.
    (!chosenTip || chosenTip.valueIncludingTax === (tip?.amount.valueIncludingTax ?? 0))
  );
};

/** What is still to be paid for a saved order, with tax. Unknown if the server has left out its total. */
export const getOutstandingAmountOf = ({ totalPrice, payments }: Readonly<Order>) =>
  totalPrice?.valueIncludingTax === undefined
    ? undefined
    : sumAmounts(totalPrice.valueIncludingTax, ...(payments ?? []).map(({ value }) => -value));

/**
 * What is still to be paid, with tax, including unsaved selections. Once all is saved, it is what the
 * server will charge. Negative if the order has become cheaper since a payment.
 */
export const getOrderOutstandingAmount = () => {
  const order = getOrder();
  const isSaved = order && !isUnpaidStandardBooking() && isTotalSaved(order);
  const saved = isSaved ? getOutstandingAmountOf(order) : undefined;
  if (saved !== undefined) return saved;
  const paid = (getOrderPayments() ?? []).map(({ value }) => -value);
  return sumAmounts(getOrderTotal().valueIncludingTax, ...paid);
};

/** A booking that is paid at the cinema. */
export const isUnpaidStandardBooking = () =>
  isStandardOrder(getOrder()) && getOrderBookingMode() !== BookingMode.Paid;

export const isPaymentRequired = () =>
  getOrderOutstandingAmount() > 0 && !isUnpaidStandardBooking();

/** The order has become cheaper since a payment, and can't be completed before the guest removes one. */
export const isOrderOverpaid = () => getOrderOutstandingAmount() < 0 && !isUnpaidStandardBooking();
