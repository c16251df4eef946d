import { fetchCompletedOrder } from "ulk-domain/order/contents";
import type { Answer } from "./changeOrders.ts";

/** Notes the time before the request: what has changed since is newer than the answer. */
export const requestOrder = async (orderId: string): Promise<Answer> => {
  const asOf = Date.now();
  return { record: await fetchCompletedOrder({ orderId }), asOf };
};
