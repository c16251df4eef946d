import { randomUUID } from "node:crypto";
import type { PaymentStatus, WebPaymentMethod } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { found } from "../chain/operations.ts";
import { switchesOf } from "../chain/switches.ts";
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
  /** The amount to pay when the payment was started. */
  value: number;
  updatedOrderExpiresAt: string;
  returnAddress?: string;
  languageTag?: string;
}

/** By payment id, the one that changed last at the end. */
const paymentsOf = perChain(() => new Map<string, WebPayment>());

const putLast = (chain: Chain, payment: WebPayment) => {
  paymentsOf(chain).delete(payment.id);
  paymentsOf(chain).set(payment.id, payment);
};

/** The last payment that matches; refuses if there is none. */
const lastPayment = (chain: Chain, matches: (payment: WebPayment) => boolean) =>
  found([...paymentsOf(chain).values()].findLast(matches), "payment");

export const findPayment = (chain: Chain, paymentId: string) =>
  found(paymentsOf(chain).get(paymentId), "payment");

export const isOpen = ({ status }: WebPayment) => status === "NotStarted" || status === "Pending";

/** Starts a payment of all that is due, and extends the order as if it were new. */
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

/** Marks the payment as pending once the guest has opened it. */
export const startPayment = (payment: WebPayment) => {
  if (payment.status === "NotStarted") payment.status = "Pending";
};

/**
 * Ends a payment. It is declined if its order has expired or was paid otherwise. If the order got more
 * expensive meanwhile, the payment is kept, but the order can't be completed yet.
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
  const isMoneyTaken = due > 0 || switchesOf(chain).allowsDoublePayments;
  payment.status = isMoneyTaken ? outcome : "Declined";
  if (!entry || due <= 0 || payment.status === "Declined") return;
  const { id, method, value } = payment;
  const paid = { id, type: method.type, value: Math.min(value, due) };
  saveOrder(chain, entry, { payments: [...entry.order.payments, paid] });
  completePaidOrder(chain, entry);
};

/** The order's last payment of this type: pages may have started others without using them. */
export const currentPayment = (chain: Chain, orderId: string, type: WebPaymentMethod["type"]) => {
  found(findOrder(chain, orderId), "order");
  return lastPayment(chain, (one) => one.orderId === orderId && one.method.type === type);
};

/** The open payment of one order, or of the last guest who began one. */
export const openPayment = (chain: Chain, orderId?: string) =>
  lastPayment(chain, (one) => isOpen(one) && (!orderId || one.orderId === orderId));

/** Every payment that a guest has begun on the web, also for orders that are gone. */
export const allPayments = (chain: Chain) =>
  [...paymentsOf(chain).values()].map(({ orderId, value, status }) => ({ orderId, value, status }));

/** The status in responses to the app; a payment that is still open keeps its own. */
export const statusOf = (chain: Chain, payment: WebPayment): PaymentStatus =>
  isOpen(payment) ? payment.status : reportedStatus(chain, payment);
