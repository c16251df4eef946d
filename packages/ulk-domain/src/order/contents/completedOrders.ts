import { runInAction } from "mobx";
import { logger } from "../../logger/logger.ts";
import { mapDefined } from "../../records/lists.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import {
  createLoadable,
  ensureLoadable,
  getLastPayload,
  mergeLoadable,
} from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { mergeById, mergeOrderRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { isCompletedStandardOrder, isSubscriptionOrder } from "../lifecycle/orderKinds.ts";
import { getOrderItemLines } from "./orderItems.ts";
import { getOrderTickets } from "./orderTickets.ts";
import { splitLinkedOrders } from "./splitLinkedOrders.ts";

export const getCompletedOrder = (orderId: string) =>
  getLastPayload(stores.order.data.completedOrdersById.get(orderId));

export const getCompletedStandardOrder = (orderId: string) => {
  const order = getCompletedOrder(orderId);
  if (order && isCompletedStandardOrder(order)) return order;
  logger.info(`No completed standard order for orderId: ${orderId}`);
  return undefined;
};

/** The oldest first. */
export const getChildCompletedOrders = (parentOrderId: string) => {
  const { childCompletedOrderIdsByParentOrderId: childIds } = stores.order.data;
  const orders = mapDefined(getLastPayload(childIds.get(parentOrderId)) ?? [], getCompletedOrder);
  return orders.filter(isCompletedStandardOrder);
};

/** For when the member signs out: the next guest may be somebody else. Each can be loaded again. */
export const clearCompletedOrders = () =>
  runInAction(() => {
    const { data } = stores.order;
    data.completedOrdersById.clear();
    data.childCompletedOrderIdsByParentOrderId.clear();
  });

/** A guest without an account has the journey reference from the cinema's e-mail. */
export interface CompletedOrderIdentifiers {
  orderId?: string;
  journeyReference?: string;
}

/** Includes everything needed to show it offline. Isn't put into a store. */
export const fetchCompletedOrder = async ({
  orderId,
  journeyReference,
}: CompletedOrderIdentifiers) => {
  const { completed } = ulkapiClient.instance.v1.orders;
  if (orderId && journeyReference)
    throw new Error(
      "Only one of orderId or journeyReference can be used to load a completed order.",
    );
  if (orderId) return completed.getById(orderId);
  if (journeyReference) return completed.getByJourneyReference(journeyReference);
  throw new Error("Cannot load completed order without orderId or journeyReference.");
};

/** Who gets the parcels of an order. Isn't put into a store. */
export const fetchCompletedOrderCustomer = async (orderId: string) => {
  if (!orderId) throw new Error("Cannot load completed order customer without orderId.");
  return ulkapiClient.instance.v1.orders.completed.customer.get(orderId);
};

/** Loads a completed order with all that have added food to it, or that it has added food to. */
export const loadCompletedOrder = (orderId: string, reload = false) =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.orders.completed.getById(orderId),
    state: ensureLoadable(stores.order.data.completedOrdersById, orderId),
    cacheDuration: getCacheDuration("orders"),
    onSuccess: (response, cacheDuration) => {
      const { order, linkedOrders, parentOrder, childOrders } = splitLinkedOrders(response);
      const { completedOrdersById, childCompletedOrderIdsByParentOrderId } = stores.order.data;
      mergeOrderRelatedData(response.relatedData, order, cacheDuration);
      mergeById(completedOrdersById, linkedOrders, cacheDuration);
      mergeLoadable(
        ensureLoadable(childCompletedOrderIdsByParentOrderId, parentOrder.id),
        createLoadable(
          childOrders.map(({ id }) => id),
          cacheDuration,
        ),
      );
      return order;
    },
    reloadCachedData: reload,
  });

/** Whether every line is refunded, even if there is none. Subscriptions are never refunded. */
export const isOrderFullyRefunded = (order: Order) =>
  !isSubscriptionOrder(order) &&
  [...getOrderTickets(order), ...getOrderItemLines(order)].every(
    (line) => line.refundStatus === RefundStatus.Refunded,
  );
