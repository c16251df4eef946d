export {
  fetchCompletedOrder,
  fetchCompletedOrderCustomer,
  isOrderFullyRefunded,
} from "./completedOrders.ts";
export type { CompletedOrderIdentifiers } from "./completedOrders.ts";
export { hasOrderRecords, loadOrderRecords } from "./loadOrderRecords.ts";
export { groupOrderLines, itemModifierGroupKey, ticketLineGroupKey } from "./orderLineGroups.ts";
export {
  getItemLineModifiers,
  getOrderItemCount,
  getOrderItemLines,
  getOrderItems,
  hasItemsRequiringPreparation,
  hasOrderItems,
} from "./orderItems.ts";
export {
  getMemberBalancePayment,
  getOrderPayments,
  hasMemberBalancePayment,
  isPaymentReduced,
} from "./orderPayments.ts";
export {
  findOrderTicketType,
  getFirstOrderShowtime,
  getOrderShowtimeFilm,
  getOrderRelatedShowtimes,
} from "./orderRecords.ts";
export {
  getMatchingTicketCount,
  getOrderCartCount,
  getOrderShowtimeSeatCount,
  getOrderShowtimeSeats,
  getOrderShowtimeTicketCount,
  getSavedOrderSeatIds,
} from "./orderShowtimeContents.ts";
export { getOrderShowtimes, isOrderWithoutShowtimes } from "./orderShowtimes.ts";
export {
  getOrderTicketRedemptionCard,
  getRedemptionCardTicketTypeAvailability,
  getTicketRedemptionCardTicketCount,
} from "./orderTicketRedemptionCards.ts";
export { countOrderTickets } from "./orderTickets.ts";
export type { TicketOption } from "./orderTickets.ts";
export {
  getDealVouchers,
  getOrderVoucher,
  getOrderVoucherRedemptionDetails,
  getOrderVouchers,
  getVoucherTicketCount,
} from "./orderVouchers.ts";
export { isParentOrderRefunded } from "./refundedParentOrder.ts";
export { requestCompletedOrder } from "./requestCompletedOrder.ts";
export type { OrderAnswer } from "./requestCompletedOrder.ts";
export {
  getItemModifierGroup,
  getOrderRelatedItem,
  getSalesItem,
  getSiteItemProfile,
} from "./salesItems.ts";
export { findTicketItem, findTicketType, getTicketType } from "./ticketTypes.ts";
