import { completeRecord } from "../../sales-api/completeRecord.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import { completedOrderRecord } from "../../sales-api/defaults/orders.ts";

/** Earlier versions of the app have stored orders as the server sent them. */
export const completeStoredOrder = (record: CompletedOrderRecord) =>
  completeRecord(record, completedOrderRecord);
