import { randomUUID } from "node:crypto";
import type { PaymentStatus, WebPaymentMethod } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { found } from "../chain/operations.ts";
import { outstandingAmount, saveOrder } from "../orders/orderResponse.ts";
import { findOrder, newExpiry } from "../orders/orders.ts";
import { completePaidOrder } from "./completion.ts";
import { reportedStatus } from "./reportedStatus.ts";
import type { Decision } from "./reportedStatus.ts";
import { orderToPay } from "./orderToPay.ts";

/** A payment on a page of the web shop or of a payment provider. */
export interface WebPayment extends Decision<PaymentStatus> {
  id: string;
  orderId: string;
  method: WebPaymentMethod;
  /** What the guest was asked for when the payment began. */
  value: number;
  updatedOrderExpiresAt: string;
  returnAddress?: string;
  languageTag?: string;
}

/** By their own id; the one that something happened to last stands last. */
const paymentsOf = perChain(() => new Map<string, WebPayment>());

const putLast = (chain: Chain, payment: WebPayment) => {
  paymentsOf(chain).delete(payment.id);
  paymentsOf(chain).set(payment.id, payment);
};

/** The last payment of that kind, or the refusal that there is none. */
const lastPayment = (chain: Chain, matches: (payment: WebPayment) => boolean) =>
  found([...paymentsOf(chain).values()].findLast(matches), "payment");

export const findPayment = (chain: Chain, paymentId: string) =>
  found(paymentsOf(chain).get(paymentId), "payment");

export const isOpen = ({ status }: WebPayment) => status === "NotStarted" || status === "Pending";

/** Begins to pay all that is due, and gives the guest as much time for it as a new order has. */
export const beginPayment = (
  chain: Chain,
  orderId: string,
  own: Pick<WebPayment, "method" | "returnAddress" | "languageTag">,
): WebPayment => {
  const { entry, due } = orderToPay(chain, orderId);
  const updatedOrderExpiresAt = newExpiry(chain);
  saveOrder(chain, entry, { expiresAt: updatedOrderExpiresAt });
  const payment: WebPayment = {
    ...own,
    id: randomUUID(),
    orderId,
    value: due,
    updatedOrderExpiresAt,
    status: "NotStarted",
    requestCount: 0,
  };
  putLast(chain, payment);
  return payment;
};

/** The guest has begun to pay. */
export const startPayment = (payment: WebPayment) => {
  if (payment.status === "NotStarted") payment.status = "Pending";
};

/**
 * Ends a payment. It is declined, and takes no money, when its order is over or has been paid in
 * another way; when the order has become dearer, its money stays with the order, which can't complete.
 */
export const settlePayment = (
  chain: Chain,
  payment: WebPayment,
  outcome: "Completed" | "Declined",
) => {
  if (!isOpen(payment)) return;
  putLast(chain, payment);
  const entry = findOrder(chain, payment.orderId);
  const due = entry?.order.status === "InProgress" ? outstandingAmount(entry.order) : 0;
  payment.status = due > 0 ? outcome : "Declined";
  if (!entry || payment.status === "Declined") return;
  const { id, method, value } = payment;
  const paid = { id, type: method.type, value: Math.min(value, due) };
  saveOrder(chain, entry, { payments: [...entry.order.payments, paid] });
  completePaidOrder(chain, entry);
};

/** The payment that counts for an order: a page may have begun another one without using it. */
export const currentPayment = (chain: Chain, orderId: string, type: WebPaymentMethod["type"]) => {
  found(findOrder(chain, orderId), "order");
  return lastPayment(chain, (one) => one.orderId === orderId && one.method.type === type);
};

/** The open payment of one order, or of the last guest who began one. */
export const openPayment = (chain: Chain, orderId?: string) =>
  lastPayment(chain, (one) => isOpen(one) && (!orderId || one.orderId === orderId));

/** As the app is told; a payment that is still open stays as it is. */
export const statusOf = (chain: Chain, payment: WebPayment): PaymentStatus =>
  isOpen(payment) ? payment.status : reportedStatus(chain, payment);
