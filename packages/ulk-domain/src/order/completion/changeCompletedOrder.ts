import { confirmChange } from "../../sales-api/confirmChange.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import { fetchCompletedOrder } from "./completedOrders.ts";

/**
 * Runs a change of a completed order. If its response gets lost, the order itself shows whether the change was made,
 * and is returned instead.
 */
export const changeCompletedOrder = <Result>(
  orderId: string,
  change: () => Promise<Result>,
  isMade: (record: CompletedOrderRecord) => boolean,
) =>
  confirmChange({
    send: change,
    findProof: async () => {
      const record = await fetchCompletedOrder({ orderId });
      return isMade(record) ? record : undefined;
    },
  });
