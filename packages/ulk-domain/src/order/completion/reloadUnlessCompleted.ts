import { OrderCompletionStatus } from "../../sales-api/contract/completed-orders.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { refetchOrder } from "../lifecycle/refetchOrder.ts";

/**
 * An order that the server doesn't complete may differ from what the guest sees: on a bad network,
 * a repeated request can arrive late and undo later changes.
 */
export const reloadUnlessCompleted = async <Completion extends OrderCompletion | undefined>(
  order: Readonly<Order>,
  getCompletion: () => Promise<Completion>,
) => {
  let completion: Completion | undefined;
  try {
    completion = await getCompletion();
    return completion;
  } finally {
    if (completion?.status !== OrderCompletionStatus.Completed) void refetchOrder(order);
  }
};
