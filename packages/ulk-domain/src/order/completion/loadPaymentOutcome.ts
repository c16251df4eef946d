import { poll, retry } from "../../http/poll.ts";
import { OrderCompletionStatus } from "../../sales-api/contract/completed-orders.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import { PaymentStatus } from "../../sales-api/contract/payments.ts";
import type { WebPaymentMethodType } from "../../sales-api/contract/payments.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { loadPaidOrderCompletion } from "../lifecycle/paidOrderCompletion.ts";
import { getWebPaymentStatuses } from "../lifecycle/webPayments.ts";
import type { WebPaymentStatuses } from "../../stores/orderStates.ts";

/** How a payment on the web has ended. */
type PaymentOutcome =
  | { state: "Completed"; completion: OrderCompletion }
  /** With the payments of all types: an earlier one may still be pending. */
  | { state: Exclude<PaymentStatus, "Completed">; statuses: WebPaymentStatuses };

// In milliseconds
/** For one request. Some networks take longer than ten seconds for each. */
const requestTimeout = 20_000;
/** After this, a request that has failed isn't sent again. */
const answerTimeout = 10_000;

const loadStatuses = async (orderId: string): Promise<WebPaymentStatuses> => {
  const { redirect, embedded } = ulkapiClient.instance.v1.orders.payments;
  const known = getWebPaymentStatuses();
  const [redirectPayment, embeddedPayment] = await Promise.all([
    known.Redirect && redirect.getCurrent(orderId, false),
    known.Embedded && embedded.getCurrent(orderId, false).catch(ignoreNotFound),
  ]);
  return { Redirect: redirectPayment?.status, Embedded: embeddedPayment?.status };
};

/** Without a type, a payment that the guest has left must not hide a better one. */
const getState = (statuses: WebPaymentStatuses, type?: WebPaymentMethodType) => {
  const { Completed, Pending, NotStarted } = PaymentStatus;
  const all = Object.values(statuses);
  if (all.includes(Completed)) return Completed;
  if (!type && all.includes(Pending)) return Pending;
  return (type && statuses[type]) ?? NotStarted;
};

interface PaymentOutcomeOptions {
  /** Default: whichever has got further. */
  type?: WebPaymentMethodType;
  /** In milliseconds: how long to wait for a payment that is pending. */
  pendingTimeout: number;
}

/** Waits until the payment is decided, or as long as the options allow. */
const waitForStatuses = async (
  orderId: string,
  { type, pendingTimeout }: PaymentOutcomeOptions,
) => {
  const load = () => loadStatuses(orderId);
  const isDecided = (statuses: WebPaymentStatuses) => getState(statuses, type) !== "Pending";
  const statuses = await retry(load, answerTimeout, requestTimeout);
  if (isDecided(statuses)) return statuses;
  const limits = {
    predicate: isDecided,
    exponentialWaitTime: true,
    cumulativeRequestsTimeoutInMilliseconds: pendingTimeout,
  };
  return poll(load, limits, requestTimeout).catch(() => statuses);
};

/**
 * Reads how the payment of an order has ended. Throws if that can't be read, or if the server can't complete the paid
 * order: then the guest may have paid, and must not be asked to pay again.
 */
export const loadPaymentOutcome = async (
  orderId: string,
  options: PaymentOutcomeOptions,
): Promise<PaymentOutcome> => {
  const statuses = await waitForStatuses(orderId, options);
  const state = getState(statuses, options.type);
  if (state !== PaymentStatus.Completed) return { state, statuses };
  const completion = await loadPaidOrderCompletion(orderId);
  if (completion?.status !== OrderCompletionStatus.Completed)
    throw new Error("The order is paid, but the server hasn't completed it.");
  return { state, completion };
};
