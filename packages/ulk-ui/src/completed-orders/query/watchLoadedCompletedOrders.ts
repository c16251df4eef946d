import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { completedOrderQuery, getRequestTime, storedCopyUpdatedAt } from "./completedOrderQuery.ts";

const [queryName] = completedOrderQuery({}).queryKey;

/**
 * Calls the listener with each completed order that arrives from the server, also after a change, and since when the
 * server has it like that at least: in milliseconds since 1970, by the phone's clock. Returns a function that removes
 * the listener.
 */
export const watchLoadedCompletedOrders = (
  onLoaded: (record: CompletedOrderRecord, asOf: number) => void,
) =>
  queryClient.getQueryCache().subscribe((event) => {
    if (event.type !== "updated" || event.action.type !== "success") return;
    const { queryKey, state } = event.query;
    if (queryKey[0] !== queryName || state.dataUpdatedAt === storedCopyUpdatedAt) return;
    // The answer to a change is newer than all that was requested before it.
    const asOf = event.action.manual ? Date.now() : getRequestTime(queryKey);
    onLoaded(state.data as CompletedOrderRecord, asOf);
  });
