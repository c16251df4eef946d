import { runInAction } from "mobx";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated, assertOrderStillCreated } from "../lifecycle/orderGuards.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";

/** Gives the guest the full time again after a payment that came to nothing. Disables no controls. */
export const resetOrderExpiry = async () => {
  const task = "Cannot reset order expiry";
  const order = assertOrderCreated(getOrder(), task);
  const answer = await ulkapiClient.instance.v1.orders.resetExpiry(order.id);
  const current = assertOrderStillCreated(getOrder(), order.id, task);
  if (current === order) {
    storeOrderAnswer(answer);
    return answer.order;
  }
  // What has come meanwhile is newer: a payment, which may also have given more time.
  const { expiresAt } = answer.order;
  if (Date.parse(expiresAt) <= Date.parse(current.expiresAt)) return current;
  return runInAction(() => (stores.order.data.order = { ...current, expiresAt }));
};
