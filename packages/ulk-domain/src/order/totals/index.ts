export { getOrderBookingFee, isBookingFeeApplicable, isBookingFeeInPrices } from "./bookingFee.ts";
export {
  CompletedOrderTotalsDisplayMode,
  getCompletedOrderTotals,
} from "./completedOrderTotals.ts";
export type { OrderPart } from "../../stores/orderStates.ts";
export { clearCorrectedParts, correctOrder, getCorrectedParts } from "./correctOrder.ts";
export { getOrderSubtotal, getOrderTotalSavings } from "./orderPrices.ts";
export {
  getOrderOutstandingAmount,
  getOrderTotal,
  getOrderTotalWithTip,
  isOrderOverpaid,
  isPaymentRequired,
  isUnpaidStandardBooking,
} from "./orderTotal.ts";
export {
  getRefundableTicketLinePrice,
  getTicketLineOriginalPrice,
  getTicketLinePrice,
  hasOrderLineDiscount,
} from "./ticketLinePrices.ts";
