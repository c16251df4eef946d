import type { WebPaymentRequest } from "../../sales-api/contract/payments.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderStillCreated } from "../lifecycle/orderGuards.ts";
import { refetchOrder } from "../lifecycle/refetchOrder.ts";
import { setWebPaymentStatuses } from "../lifecycle/webPayments.ts";
import { assertOrderReady } from "./assertOrderReady.ts";

// For the client of embedded payments, which is drawn anew after each order action. So these aren't
// order actions: each would start the next payment.

/** Begins a payment of what remains. Fails if the guest sees another sum, and reloads the order. */
export const createEmbeddedPayment = async (orderId: string, request: WebPaymentRequest) => {
  const task = "Cannot create embedded payment";
  const order = assertOrderStillCreated(getOrder(), orderId, task);
  await assertOrderReady(order, task).catch((error: unknown) => {
    void refetchOrder(order);
    throw error;
  });
  const payment = await ulkapiClient.instance.v1.orders.payments.embedded.create(orderId, request);
  setWebPaymentStatuses({ Embedded: "Pending" });
  return payment;
};

/** Waits until the payment is decided. */
export const fetchCurrentEmbeddedPayment = (orderId: string) =>
  ulkapiClient.instance.v1.orders.payments.embedded.getCurrent(orderId);
