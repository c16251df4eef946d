import { CollectionStatus } from "../../sales-api/contract/orders.ts";
import { ItemRefundUnavailableReason, RefundStatus } from "../../sales-api/contract/refunds.ts";

/** What tickets, fees and items have in common until the order is completed. */
export const unsavedLine = {
  collectionStatus: CollectionStatus.NotCollected,
  refundStatus: RefundStatus.NotRefunded,
  refundAvailability: {
    isAvailable: false,
    unavailableReason: ItemRefundUnavailableReason.OrderNotCompleted,
  },
};
