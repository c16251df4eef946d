/**
 * Describes whether something has been refunded and whether it still can be. Tickets, items and
 * booking fees share one availability shape, and a whole order extends it with its own set of
 * reasons and the methods on offer. The status and the availability are separate values, so
 * neither should be derived from the other.
 */
export const RefundStatus = {
  NotRefunded: "NotRefunded",
  Refunded: "Refunded",
} as const;
export type RefundStatus = keyof typeof RefundStatus;

export const RefundMethod = {
  Full: "Full",
  Partial: "Partial",
} as const;
export type RefundMethod = keyof typeof RefundMethod;

/**
 * Reasons for a whole order; ActiveChildOrders concerns orders that name this one as their
 * parentOrderId.
 */
export const RefundUnavailableReason = {
  NotApplicable: "NotApplicable",
  NotEnabled: "NotEnabled",
  AlreadyRefunded: "AlreadyRefunded",
  UnsupportedPaymentMethod: "UnsupportedPaymentMethod",
  NoRefundableOrderLines: "NoRefundableOrderLines",
  UnpaidBooking: "UnpaidBooking",
  OrderExpired: "OrderExpired",
  ActiveChildOrders: "ActiveChildOrders",
} as const;
export type RefundUnavailableReason = keyof typeof RefundUnavailableReason;

export const ItemRefundUnavailableReason = {
  NotApplicable: "NotApplicable",
  NotEnabled: "NotEnabled",
  OrderNotCompleted: "OrderNotCompleted",
  AlreadyCollected: "AlreadyCollected",
  AlreadyRefunded: "AlreadyRefunded",
  ItemDeliveryPreparationStarted: "ItemDeliveryPreparationStarted",
  ShowtimeRefundWindowEnded: "ShowtimeRefundWindowEnded",
  VoucherRedeemed: "VoucherRedeemed",
  RedeemableItemIssued: "RedeemableItemIssued",
  OrderExpired: "OrderExpired",
  WeightBasedItem: "WeightBasedItem",
} as const;
export type ItemRefundUnavailableReason = keyof typeof ItemRefundUnavailableReason;

/** Whether a ticket, an item or a booking fee can be refunded. */
export interface RefundAvailability<Reason = ItemRefundUnavailableReason> {
  isAvailable: boolean;
  /**
   * Present even when isAvailable is true, so check that flag first and don't take a reason as
   * proof of refusal.
   */
  unavailableReason: Reason;
}

/** Whether a completed order as a whole can be refunded. */
export interface OrderRefundAvailability extends RefundAvailability<RefundUnavailableReason> {
  availableMethods: RefundMethod[];
  isBookingFeeRefundable: boolean;
}
