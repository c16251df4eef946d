import { EntityMap } from "../../records/EntityMap.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import type {
  Subscription,
  SubscriptionBillingOption,
} from "../../sales-api/contract/subscriptions.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { isStandardOrder, isSubscriptionOrder } from "../lifecycle/orderKinds.ts";
import { indexRelatedData } from "./completedOrderData.ts";
import { joinRelatedData } from "./joinStoredOrders.ts";

type RelatedData = ReturnType<typeof indexRelatedData>;

/** A stored order without its records can't be drawn, and must not take the others with it. */
const hasAllRecords = ({ order }: CompletedOrderRecord, relatedData: RelatedData) => {
  const { showtimes, films, items, sites } = relatedData;
  if (isSubscriptionOrder(order) || (isStandardOrder(order) && !sites.has(order.siteId)))
    return false;
  const visits = order.showtimes ?? [];
  // Only an order without tickets shows its food.
  return visits.length > 0
    ? visits.every(({ showtimeId }) => films.has(showtimes.getOptional(showtimeId)?.filmId ?? ""))
    : getOrderItemLines(order).every(({ itemId }) => items.has(itemId));
};

/** Orders from the phone with all their records, for a list. */
export const selectOrderList = (records: readonly CompletedOrderRecord[]) => {
  const relatedData = indexRelatedData(
    joinRelatedData(records.map((record) => record.relatedData)),
  );
  const orders = records
    .filter((record) => hasAllRecords(record, relatedData))
    .map(({ order }) => order);
  return {
    orders,
    relatedData: {
      ...relatedData,
      // The phone stores no subscriptions.
      subscriptions: new EntityMap<Subscription>("OrderRelatedSubscription", []),
      subscriptionBillingOptions: new EntityMap<SubscriptionBillingOption>(
        "OrderRelatedSubscriptionBillingOption",
        [],
      ),
    },
  };
};
