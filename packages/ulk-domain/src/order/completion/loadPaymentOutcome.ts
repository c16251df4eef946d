import { poll, retry } from "../../http/poll.ts";
import { OrderCompletionStatus } from "../../sales-api/contract/completed-orders.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import { PaymentStatus } from "../../sales-api/contract/payments.ts";
import type { WebPaymentMethodType } from "../../sales-api/contract/payments.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { loadPaidOrderCompletion } from "../lifecycle/paidOrderCompletion.ts";
import { getStartedPaymentTypes } from "../lifecycle/startedPayments.ts";

/** How a payment on the web has ended. */
export type PaymentOutcome =
  | { state: "Completed"; completion: OrderCompletion }
  /** "CompletionFailed": the guest has paid, but the server can't complete the order. */
  | { state: "CompletionFailed" | "Pending" | "Declined" | "NotStarted" };

// In milliseconds
/** For one request. Some networks take longer than ten seconds for each. */
const requestTimeout = 20_000;
/** After this, a request that has failed isn't sent again. */
const answerTimeout = 10_000;

/** The furthest first: without a type, an abandoned payment must not hide a better one. */
const byProgress = [
  PaymentStatus.Completed,
  PaymentStatus.Pending,
  PaymentStatus.Declined,
  PaymentStatus.NotStarted,
];

const loadStatus = async (orderId: string, type?: WebPaymentMethodType) => {
  const { redirect, embedded } = ulkapiClient.instance.v1.orders.payments;
  const started = getStartedPaymentTypes();
  const canExist = (one: WebPaymentMethodType) =>
    one === type || started.length === 0 || started.includes(one);
  const [redirectPayment, embeddedPayment] = await Promise.all([
    canExist("Redirect") ? redirect.getCurrent(orderId, false) : undefined,
    canExist("Embedded") ? embedded.getCurrent(orderId, false).catch(ignoreNotFound) : undefined,
  ]);
  const statuses = { Redirect: redirectPayment?.status, Embedded: embeddedPayment?.status };
  const all = Object.values(statuses);
  if (type && !all.includes(PaymentStatus.Completed))
    return statuses[type] ?? PaymentStatus.NotStarted;
  return byProgress.find((status) => all.includes(status)) ?? PaymentStatus.NotStarted;
};

interface PaymentOutcomeOptions {
  /** Default: whichever has got further. */
  type?: WebPaymentMethodType;
  /** In milliseconds: how long to wait for a payment that is pending. */
  pendingTimeout: number;
}

/** Waits until the payment is decided, or as long as the options allow. */
const waitForStatus = async (orderId: string, { type, pendingTimeout }: PaymentOutcomeOptions) => {
  const load = () => loadStatus(orderId, type);
  const status = await retry(load, answerTimeout, requestTimeout);
  if (status !== PaymentStatus.Pending) return status;
  const limits = {
    predicate: (next: PaymentStatus) => next !== PaymentStatus.Pending,
    exponentialWaitTime: true,
    cumulativeRequestsTimeoutInMilliseconds: pendingTimeout,
  };
  return poll(load, limits, requestTimeout).catch(() => status);
};

/**
 * Reads how the payment of an order has ended. Throws if that can't be read: then the guest may have
 * paid, and must not be asked to pay again.
 */
export const loadPaymentOutcome = async (
  orderId: string,
  options: PaymentOutcomeOptions,
): Promise<PaymentOutcome> => {
  const state = await waitForStatus(orderId, options);
  if (state !== PaymentStatus.Completed) return { state };
  const completion = await loadPaidOrderCompletion(orderId);
  if (!completion) throw new Error("The order is paid, but the server hasn't completed it yet.");
  return completion.status === OrderCompletionStatus.Completed
    ? { state, completion }
    : { state: "CompletionFailed" };
};
