/*
 * Splits the price of a completed order into subtotal, booking fee, tip and total for one of three
 * display modes. The fee and the tip are each first divided into a present and a refunded part,
 * and the mode then picks the part and the price that go together. Orders that aren't completed
 * standard orders take a simpler path without fee or tip. The delivery fee and whether the booking
 * fee is refundable are added for either kind.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { BookingFeeMode } from "../../configuration/vocabulary.ts";
import {
  isZeroMonetaryValue,
  subtractMonetaryValue,
  sumMonetaryValues,
  zeroMonetaryValue,
} from "../../money/money.ts";
import { OrderType } from "../../sales-api/contract/orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import { hasPostalItemDelivery } from "../deliveries/itemDeliveryMethods.ts";
import { isCompletedStandardOrder } from "../lifecycle/orderKinds.ts";

/** The order as it is now, what a refund of everything would return, or what has been refunded. */
export const CompletedOrderTotalsDisplayMode = {
  NotRefunded: "NotRefunded",
  Refundable: "Refundable",
  Refunded: "Refunded",
} as const;
export type CompletedOrderTotalsDisplayMode = keyof typeof CompletedOrderTotalsDisplayMode;

/**
 * Also called for orders of other kinds, which may have no booking, hence the fallbacks. An
 * original fee of 3.75 with 2.50 left gives a refunded fee of 1.25. If there is no original fee,
 * the present one is subtracted from itself and nothing counts as refunded.
 */
const getFees = ({ booking, refundAvailability }: Order) => {
  const { totalBookingFee, originalBookingFee } = booking ?? {};
  return {
    fee: sumMonetaryValues(totalBookingFee),
    // An order without refunds may have no original fee.
    refundedFee: subtractMonetaryValue(originalBookingFee ?? totalBookingFee, totalBookingFee),
    isFeeRefundable: refundAvailability?.isBookingFeeRefundable ?? false,
  };
};

/**
 * The tip is on one side or the other, never split: it counts as refunded in full or not at all.
 */
const getTips = ({ tip }: Order) => {
  const amount = sumMonetaryValues(tip?.amount);
  return tip?.refundStatus === RefundStatus.Refunded
    ? { tip: zeroMonetaryValue, refundedTip: amount }
    : { tip: amount, refundedTip: zeroMonetaryValue };
};

/**
 * A fee of zero is still returned for postal delivery, where it means that delivery is free.
 * Otherwise undefined tells that there is no delivery fee to show.
 */
const getDeliveryFee = (order: Order) => {
  const fee = order.type === OrderType.GiftShop ? order.totalItemDeliveryFee : undefined;
  return fee && (!isZeroMonetaryValue(fee) || hasPostalItemDelivery(order)) ? fee : undefined;
};

/** Other orders have neither a booking fee nor a tip, and can't be refunded. */
const getTotalsOfOtherOrder = (order: Order) => ({
  bookingFee: zeroMonetaryValue,
  tip: zeroMonetaryValue,
  subtotal: subtractMonetaryValue(
    order.totalPrice,
    order.type === OrderType.GiftShop ? order.totalItemDeliveryFee : undefined,
  ),
  total: order.totalPrice,
});

const getTotalsOfStandardOrder = (order: Order, mode: CompletedOrderTotalsDisplayMode) => {
  const { fee, refundedFee, isFeeRefundable } = getFees(order);
  const { tip, refundedTip } = getTips(order);
  const isFeeSeparate =
    configurationSettings.data.order.bookingFeeMode === BookingFeeMode.Exclusive;
  const isRefundedMode = mode === CompletedOrderTotalsDisplayMode.Refunded;
  // A fee that can't be refunded isn't part of what a refund returns, so it comes off the total as
  // well as the subtotal.
  const isFeeKept = mode === CompletedOrderTotalsDisplayMode.Refundable && !isFeeRefundable;

  // Fee, tip and price must all come from the same side. Mixing a present fee with the refunded
  // price would give a subtotal that doesn't add up.
  const bookingFee = isRefundedMode ? refundedFee : fee;
  const shownTip = isRefundedMode ? refundedTip : tip;
  const price = isRefundedMode ? order.totalRefunded : order.totalPrice;
  // With a price of 30, a fee of 2.50 and a tip of 1.50, the subtotal is 26 if the fee is separate
  // and 28.50 if it is in the prices, with a total of 30. If the fee is kept, the subtotal is 26
  // in both cases and the total 27.50.
  return {
    bookingFee,
    tip: shownTip,
    subtotal: subtractMonetaryValue(
      price,
      sumMonetaryValues(shownTip, isFeeSeparate || isFeeKept ? bookingFee : undefined),
    ),
    total: subtractMonetaryValue(price, isFeeKept ? fee : undefined),
  };
};

/** The sums of a completed order. The subtotal includes the booking fee if the prices do. */
export const getCompletedOrderTotals = (order: Order, mode: CompletedOrderTotalsDisplayMode) => ({
  ...(isCompletedStandardOrder(order)
    ? getTotalsOfStandardOrder(order, mode)
    : getTotalsOfOtherOrder(order)),
  deliveryFee: getDeliveryFee(order),
  isBookingFeeRefundable: getFees(order).isFeeRefundable,
});
