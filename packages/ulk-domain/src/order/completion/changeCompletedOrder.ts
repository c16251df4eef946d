import { refreshMember } from "../../member/account/refreshMember.ts";
import { confirmChange } from "../../sales-api/confirmChange.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import { fetchCompletedOrder } from "../contents/completedOrders.ts";

/**
 * Runs a change of a completed order. If its response gets lost, the order itself shows whether the change was made,
 * and is returned instead.
 */
export const changeCompletedOrder = async <Result>(
  orderId: string,
  change: () => Promise<Result>,
  isMade: (record: CompletedOrderRecord) => boolean,
) => {
  try {
    return await confirmChange({
      send: change,
      findProof: async () => {
        const record = await fetchCompletedOrder({ orderId });
        return isMade(record) ? record : undefined;
      },
    });
  } finally {
    // A refund gives points and rewards back, maybe also one that seems to have failed.
    void refreshMember();
  }
};
