/*
 * Lets the app list web payment methods, begin a redirect or embedded payment, ask for the current
 * one, and remove a payment from an order. Both kinds begin through the same function and differ
 * in the type they ask for and in what the response carries: an address to open or data for the
 * client. The web payments themselves are kept by webPayments.ts, while removal works on the list
 * of payments saved with the order.
 */
import type {
  EmbeddedPayment,
  OrderType,
  RedirectPayment,
  WebPaymentMethod,
  WebPaymentMethodsResponse,
  WebPaymentRequest,
} from "ulk-domain/sales-api/contract";
import { sitesOf } from "../browsing/catalogue.ts";
import type { Chain } from "../chain/chain.ts";
import { found, operations, Refusal } from "../chain/operations.ts";
import { check, checkQuery, number, oneOf, optional, record, text } from "../chain/shapes.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { orderInProgress } from "../orders/orders.ts";
import { clientDataOf } from "./clientData.ts";
import { webPaymentMethods } from "./methods.ts";
import { returnAddress } from "./returnAddress.ts";
import { beginPayment, currentPayment, statusOf } from "./webPayments.ts";
import type { WebPayment } from "./webPayments.ts";

/**
 * Runs returnAddress as a shape, so an address with another scheme is refused before a payment
 * begins.
 */
const webPaymentRequest = record<WebPaymentRequest>({
  webPaymentMethodId: number,
  redirectReturnUrl: optional(returnAddress),
  languageTag: optional(text),
});

const begin = (chain: Chain, orderId: string, type: WebPaymentMethod["type"], body: unknown) => {
  const request = check(body, webPaymentRequest);
  // The shape leaves the address optional because embedded payments can do without one. A redirect
  // needs it, so it is checked again here.
  if (type === "Redirect") text(request.redirectReturnUrl, "redirectReturnUrl");
  // Both must match: the id of an embedded method sent to the redirect operation finds nothing and
  // is refused.
  const method = webPaymentMethods.find(
    (one) => one.id === request.webPaymentMethodId && one.type === type,
  );
  return beginPayment(chain, orderId, {
    method: found(method, `${type} payment method`),
    returnAddress: request.redirectReturnUrl,
    languageTag: request.languageTag,
  });
};

/**
 * Reading the status has an effect: once the payment is settled, statusOf counts each call and may
 * answer Pending first. Call it once per response.
 */
const redirectPayment = (chain: Chain, origin: string, payment: WebPayment): RedirectPayment => ({
  redirectUrl: `${origin}/payment-provider/payments/${payment.id}`,
  status: statusOf(chain, payment),
  updatedOrderExpiresAt: payment.updatedOrderExpiresAt,
});

const embeddedPayment = (chain: Chain, origin: string, payment: WebPayment): EmbeddedPayment => ({
  clientData: clientDataOf(payment, origin),
  status: statusOf(chain, payment),
  updatedOrderExpiresAt: payment.updatedOrderExpiresAt,
});

const methodsQuery = record<{ orderType: OrderType; siteId?: string }>({
  orderType: oneOf("Standard", "GiftShop", "Subscription"),
  siteId: optional(text),
});

export const webPaymentOperations = operations({
  "GET web-payment-methods": ({ chain, query }): WebPaymentMethodsResponse => {
    const { orderType, siteId } = checkQuery(query, methodsQuery);
    // The other order types are answered without looking for a site.
    if (orderType === "Standard") found(sitesOf(chain).get(siteId ?? ""), "site");
    return { webPaymentMethods };
  },

  "POST orders/{orderId}/payments/redirect": ({ chain, path, body, origin }) =>
    redirectPayment(chain, origin, begin(chain, path.orderId, "Redirect", body)),
  "GET orders/{orderId}/payments/redirect/current": ({ chain, path, origin }) =>
    redirectPayment(chain, origin, currentPayment(chain, path.orderId, "Redirect")),

  "POST orders/{orderId}/payments/embedded": ({ chain, path, body, origin }) =>
    embeddedPayment(chain, origin, begin(chain, path.orderId, "Embedded", body)),
  "GET orders/{orderId}/payments/embedded/current": ({ chain, path, origin }) =>
    embeddedPayment(chain, origin, currentPayment(chain, path.orderId, "Embedded")),

  /** Web payments can't be removed; gift cards and member balances get their money back. */
  "DELETE orders/{orderId}/payments/{paymentId}": ({ chain, path }) => {
    const entry = orderInProgress(chain, path.orderId);
    const { payments } = entry.order;
    const { id, type } = found(
      payments.find((payment) => payment.id === path.paymentId),
      "payment",
    );
    if (type !== "GiftCard" && type !== "MemberBalance")
      throw new Refusal(400, { message: `A payment of type "${type}" can't be removed.` });
    // Saves a new list rather than changing the order's own array.
    saveOrder(chain, entry, { payments: payments.filter((payment) => payment.id !== id) });
  },
});
