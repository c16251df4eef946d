import type { OrderItemLine } from "ulk-domain/sales-api/contract";

type LineState = Pick<OrderItemLine, "collectionStatus" | "refundStatus" | "refundAvailability">;

/** The state of each line while its order is in progress. */
export const unsoldLine: LineState = {
  collectionStatus: "NotCollected",
  refundStatus: "NotRefunded",
  refundAvailability: { isAvailable: false, unavailableReason: "OrderNotCompleted" },
};
