import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { withInProgressAction } from "../lifecycle/withInProgressAction.ts";

/** Waits until the payment in the web shop's page is decided. */
export const loadCurrentEmbeddedPayment = async () => {
  const { id } = assertOrderCreated(getOrder(), "Cannot load current embedded payment");
  return withInProgressAction("load-current-order-embedded-payment", () =>
    ulkapiClient.instance.v1.orders.payments.embedded.getCurrent(id),
  );
};
