import { takeStamp } from "../../records/takeStamp.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import { fetchCompletedOrder } from "./completedOrders.ts";
import type { CompletedOrderIdentifiers } from "./completedOrders.ts";

/** What the server says about a completed order. Of two answers, the one with the greater stamp is newer. */
export interface OrderAnswer {
  record: CompletedOrderRecord;
  /** The stamp of the request, or of the change that the server has answered with this. */
  asOf: number;
}

export const requestCompletedOrder = async (
  identifiers: CompletedOrderIdentifiers,
): Promise<OrderAnswer> => {
  // Before the request: what changes meanwhile is newer than the answer.
  const asOf = takeStamp();
  return { record: await fetchCompletedOrder(identifiers), asOf };
};
