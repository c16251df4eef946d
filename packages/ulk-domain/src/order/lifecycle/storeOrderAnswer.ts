import { runInAction } from "mobx";
import type { OrderResponse } from "../../sales-api/contract/orders.ts";
import { getCacheDuration } from "../../stores/loadWithCache.ts";
import { mergeOrderRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";

/** Stores an order with its related records, in one change. */
export const storeOrderAnswer = ({ order, relatedData }: OrderResponse) =>
  runInAction(() => {
    stores.order.data.order = order;
    mergeOrderRelatedData(relatedData, order, getCacheDuration("orders"));
  });
