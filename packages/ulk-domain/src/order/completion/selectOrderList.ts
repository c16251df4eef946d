import { EntityMap } from "../../records/EntityMap.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import type {
  Subscription,
  SubscriptionBillingOption,
} from "../../sales-api/contract/subscriptions.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { indexRelatedData } from "./completedOrderData.ts";
import { joinRelatedData } from "./joinStoredOrders.ts";

type RelatedData = ReturnType<typeof indexRelatedData>;

/** A stored order without its records can't be drawn, and must not take the others with it. */
const hasAllRecords = ({ order }: CompletedOrderRecord, relatedData: RelatedData) => {
  const { showtimes, films, items, sites } = relatedData;
  return (
    (order.showtimes ?? []).every(({ showtimeId }) =>
      films.has(showtimes.getOptional(showtimeId)?.filmId ?? ""),
    ) &&
    getOrderItemLines(order).every(({ itemId }) => items.has(itemId)) &&
    (!isStandardOrder(order) || sites.has(order.siteId))
  );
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
    orders: [...new Map(orders.map((order) => [order.id, order])).values()],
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
