import { runInAction } from "mobx";
import { confirmChange } from "../../sales-api/confirmChange.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated, assertOrderStillCreated } from "../lifecycle/orderGuards.ts";
import { settleIfNotFound } from "../lifecycle/settleOrder.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";

const isLater = (one: Readonly<Order>, other: Readonly<Order>) =>
  Date.parse(one.expiresAt) > Date.parse(other.expiresAt);

/** Gives the guest the full time again, when they ask for it or after a failed payment. Doesn't disable the controls. */
export const resetOrderExpiry = async () => {
  const task = "Cannot reset order expiry";
  const order = assertOrderCreated(getOrder(), task);
  const { getById, resetExpiry } = ulkapiClient.instance.v1.orders;
  const response = await confirmChange({
    send: () => resetExpiry(order.id),
    findProof: async () => {
      const found = await getById(order.id);
      return isLater(found.order, order) ? found : undefined;
    },
  }).catch(async (failure: unknown) => {
    await settleIfNotFound(order.id, failure);
    throw failure;
  });
  const current = assertOrderStillCreated(getOrder(), order.id, task);
  if (current === order) {
    storeOrderAnswer(response);
    return response.order;
  }
  // What was stored meanwhile is newer: a payment, which may also have extended the time.
  if (!isLater(response.order, current)) return current;
  const { expiresAt } = response.order;
  return runInAction(() => (stores.order.data.order = { ...current, expiresAt }));
};
