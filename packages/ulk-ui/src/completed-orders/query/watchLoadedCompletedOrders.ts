import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { completedOrderQuery, storedCopyUpdatedAt } from "./completedOrderQuery.ts";

const [queryName] = completedOrderQuery({}).queryKey;

/**
 * Calls the listener with each completed order that arrives from the server, also after a change.
 * Returns a function that removes it.
 */
export const watchLoadedCompletedOrders = (onLoaded: (record: CompletedOrderRecord) => void) =>
  queryClient.getQueryCache().subscribe((event) => {
    if (event.type !== "updated" || event.action.type !== "success") return;
    const { queryKey, state } = event.query;
    if (queryKey[0] === queryName && state.dataUpdatedAt !== storedCopyUpdatedAt)
      onLoaded(state.data as CompletedOrderRecord);
  });
