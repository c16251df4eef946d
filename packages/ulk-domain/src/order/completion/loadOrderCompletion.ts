import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { withInProgressAction } from "../lifecycle/withInProgressAction.ts";

/** Waits until the completion that a payment has begun is decided; gives nothing when there is none. */
export const loadOrderCompletion = async () => {
  const { id } = assertOrderCreated(getOrder(), "Cannot load order completion");
  return withInProgressAction("load-order-completion", () =>
    ulkapiClient.instance.v1.orders.completion.get(id),
  );
};
