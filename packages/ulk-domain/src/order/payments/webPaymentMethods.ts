/*
 * Loads the web payment methods into a store entry for the order's type and site, and reads them
 * back from there. Loader and selector build the key with the same function, so they can't miss
 * each other's entry. For a subscription with recurring billing, the selector leaves out methods
 * that don't support it; the stored list stays complete.
 */
import { fail } from "../../records/fail.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { queryKey } from "../../stores/queryKey.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { isStandardOrder, isSubscriptionOrder } from "../lifecycle/orderKinds.ts";

/**
 * Standard orders at one site share an entry, and so do all other orders of one type, as their
 * site is undefined.
 */
const toQuery = (order: Readonly<Order>) => ({
  orderType: order.type,
  siteId: isStandardOrder(order) ? order.siteId : undefined,
});

export const loadWebPaymentMethods = (order: Readonly<Order>, reload = false) => {
  const query = toQuery(order);
  const state = ensureLoadable(stores.payment.data.paymentMethodsForQuery, queryKey(query));
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.payments.masterData.webPaymentMethods.get(query),
    state,
    cacheDuration: getCacheDuration("paymentMethods"),
    // Keeps the bare list, which the length check below and the selector rely on.
    onSuccess: ({ webPaymentMethods }) => webPaymentMethods,
    // Nobody could pay until an empty list is outdated.
    reloadCachedData: reload || getLastPayload(state)?.length === 0,
  });
};

/**
 * The options loaded for the order come before those of the sales data. It throws if neither has
 * the ID.
 */
const getBillingOption = ({ subscription }: Readonly<Order>) => {
  const { subscriptionBillingOptionId: id } =
    subscription ?? fail("Cannot get billing option for Subscription order without subscription.");
  const { order, salesData } = stores;
  return (
    getLastPayload(order.data.subscriptionBillingOptionsById.get(id)) ??
    getLastPayload(salesData.data.subscriptionBillingOptionsById)?.[id] ??
    fail(`Cannot find billing option with ID '${id}'.`)
  );
};

/** How the order can be paid on the web; undefined until loaded. */
export const getWebPaymentMethods = selector((order: Readonly<Order>) => {
  const { paymentMethodsForQuery } = stores.payment.data;
  const methods = getLastPayload(paymentMethodsForQuery.get(queryKey(toQuery(order))));
  // The order of these conditions matters: the billing option is looked up last because that
  // throws for an order without a subscription.
  if (!methods || !isSubscriptionOrder(order) || !getBillingOption(order).isRecurring)
    return methods;
  return methods.filter(({ isRecurringBillingSupported }) => isRecurringBillingSupported);
});
