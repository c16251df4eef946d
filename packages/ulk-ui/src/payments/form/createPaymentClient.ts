/*
 * Builds the client for an embedded payment from the caller's options and the order in progress.
 */
import { getLanguageTag } from "ulk-domain/language";
import { getOrderId, getWebPaymentStatuses } from "ulk-domain/order/lifecycle";
import { PaymentClient } from "../embedded/PaymentClient.ts";
import type { PaymentClientEvents } from "../embedded/PaymentClientParams.ts";

interface PaymentClientOptions {
  paymentMethodId: number;
  /**
   * Null as long as the element of a reference is not drawn, which is refused below.
   */
  container: HTMLElement | null;
  redirectReturnUrl?: string;
  events: PaymentClientEvents;
}

/** For the order in progress. An earlier payment of it counts, also one from before a reload. */
export const createPaymentClient = (options: PaymentClientOptions) => {
  const { paymentMethodId, container, redirectReturnUrl, events } = options;
  const orderId = getOrderId();
  // Both checks throw at once instead of returning a rejected promise, so a caller has to create
  // the client inside its try block.
  if (!orderId) throw new Error("Cannot create PaymentClient without an order ID.");
  if (!container) throw new Error("Cannot create PaymentClient without a container element.");
  return new PaymentClient({
    orderId,
    webPaymentMethodId: paymentMethodId,
    container,
    redirectReturnUrl: redirectReturnUrl ?? window.location.href,
    languageTag: getLanguageTag(),
    hasPaymentStarted: getWebPaymentStatuses().Embedded === "Pending",
    events,
  });
};
