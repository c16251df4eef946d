import { lifecycleOperations } from "./lifecycle.ts";
import { seatOperations } from "./seats.ts";
import { subscriptionOperations } from "./subscriptions.ts";

/** Everything about orders in progress, besides what other subjects put into them. */
export const orderOperations = {
  ...lifecycleOperations,
  ...seatOperations,
  ...subscriptionOperations,
};
