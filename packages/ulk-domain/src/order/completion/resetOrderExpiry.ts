import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder, getOrderId } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";

/** Gives the guest the full time again after a payment that came to nothing. Disables no controls. */
export const resetOrderExpiry = async () => {
  const task = "Cannot reset order expiry";
  const { id } = assertOrderCreated(getOrder(), task);
  const answer = await ulkapiClient.instance.v1.orders.resetExpiry(id);
  if (getOrderId() !== id) assertOrderCreated(undefined, task);
  storeOrderAnswer(answer);
  return answer.order;
};
