import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runInProgress } from "../lifecycle/inProgressActions.ts";

/**
 * Waits until the payment embedded in the page is decided. The result counts even if the order has
 * expired meanwhile.
 */
export const loadCurrentEmbeddedPayment = async () => {
  const { id } = assertOrderCreated(getOrder(), "Cannot load current embedded payment");
  return runInProgress("load-current-order-embedded-payment", () =>
    ulkapiClient.instance.v1.orders.payments.embedded.getCurrent(id),
  );
};
