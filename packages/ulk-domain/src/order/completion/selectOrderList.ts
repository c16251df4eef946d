/*
 * Turns stored order records into what a list shows: the orders, and one set of related data
 * joined from the records and indexed for those orders.
 */
import { EntityMap } from "../../records/EntityMap.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import type {
  Subscription,
  SubscriptionBillingOption,
} from "../../sales-api/contract/subscriptions.ts";
import { isSubscriptionOrder } from "../lifecycle/orderKinds.ts";
import { indexRelatedData } from "./completedOrderData.ts";
import { joinRelatedData } from "./joinStoredOrders.ts";

/** Orders from the phone with their records, for a list. */
export const selectOrderList = (records: readonly CompletedOrderRecord[]) => {
  // The phone stores no subscriptions.
  const orders = records.map(({ order }) => order).filter((order) => !isSubscriptionOrder(order));
  // Joins the data of each record, including those whose order was filtered out above.
  const relatedData = indexRelatedData(
    orders,
    joinRelatedData(records.map((record) => record.relatedData)),
  );
  // Subscription orders are gone by now, so both maps can be empty; they keep these keys present
  // for lookups.
  return {
    orders,
    relatedData: {
      ...relatedData,
      subscriptions: new EntityMap<Subscription>("OrderRelatedSubscription", []),
      subscriptionBillingOptions: new EntityMap<SubscriptionBillingOption>(
        "OrderRelatedSubscriptionBillingOption",
        [],
      ),
    },
  };
};
