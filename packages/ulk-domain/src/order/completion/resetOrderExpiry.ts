import { runInAction } from "mobx";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated, assertOrderStillCreated } from "../lifecycle/orderGuards.ts";
import { settleIfNotFound } from "../lifecycle/settleOrder.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";

/** Gives the guest the full time again after a failed payment. Doesn't disable the controls. */
export const resetOrderExpiry = async () => {
  const task = "Cannot reset order expiry";
  const order = assertOrderCreated(getOrder(), task);
  const response = await ulkapiClient.instance.v1.orders
    .resetExpiry(order.id)
    .catch(async (failure: unknown) => {
      await settleIfNotFound(order.id, failure);
      throw failure;
    });
  const current = assertOrderStillCreated(getOrder(), order.id, task);
  if (current === order) {
    storeOrderAnswer(response);
    return response.order;
  }
  // What was stored meanwhile is newer: a payment, which may also have extended the time.
  const { expiresAt } = response.order;
  if (Date.parse(expiresAt) <= Date.parse(current.expiresAt)) return current;
  return runInAction(() => (stores.order.data.order = { ...current, expiresAt }));
};
