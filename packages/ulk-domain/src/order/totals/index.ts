export { getOrderBookingFee, isBookingFeeApplicable } from "./bookingFee.ts";
export { getOrderSubtotal, getOrderTotalSavings } from "./orderPrices.ts";
export {
  getOrderOutstandingAmount,
  getOrderTotal,
  isPaymentRequired,
  isUnpaidStandardBooking,
} from "./orderTotal.ts";
