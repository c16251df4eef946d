export { getOrderBookingFee, isBookingFeeApplicable } from "./bookingFee.ts";
export { getOrderSubscription } from "./getOrderSubscription.ts";
export { isBookingFeeExempt } from "./isBookingFeeExempt.ts";
export { getOrderSubtotal, getOrderTotalSavings } from "./orderPrices.ts";
export {
  getOrderOutstandingAmount,
  getOrderTotal,
  isPaymentRequired,
  isUnpaidStandardBooking,
} from "./orderTotal.ts";
