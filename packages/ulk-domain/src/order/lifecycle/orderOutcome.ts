import { OrderCompletionStatus } from "../../sales-api/contract/completed-orders.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import type { OrderResponse } from "../../sales-api/contract/orders.ts";
import { PaymentStatus } from "../../sales-api/contract/payments.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { isRemovablePayment } from "./paymentKinds.ts";

/** The state of an order on the server, even if the app no longer has it. */
export type OrderOutcome =
  | { state: "Completed"; completion: OrderCompletion }
  /** "Paying": a payment on the web is done, or may still succeed. */
  | { state: "Open" | "Paying"; response: OrderResponse }
  /** Cancelled or expired. It may be paid if the server has failed to complete it. */
  | { state: "Gone"; mayBePaid: boolean };

/**
 * Waits while a payment or the completion is pending. If it fails, the guest may have paid
 * nevertheless.
 */
export const loadOrderOutcome = async (orderId: string): Promise<OrderOutcome> => {
  const { getById, payments, completion: completions } = ulkapiClient.instance.v1.orders;
  const response = await getById(orderId).catch(ignoreNotFound);
  const webPayments = response
    ? await Promise.all([
        payments.redirect.getCurrent(orderId, true),
        payments.embedded.getCurrent(orderId).catch(ignoreNotFound),
      ])
    : [];
  // Requested last: a payment may have completed the order meanwhile.
  const completion = await completions.get(orderId);
  if (completion?.status === OrderCompletionStatus.Completed)
    return { state: "Completed", completion };
  if (!response) return { state: "Gone", mayBePaid: completion !== undefined };
  const hasPayment =
    // Gift cards and points alone are no payment on its way: cancelling the order frees them.
    (response.order.payments ?? []).some((payment) => !isRemovablePayment(payment)) ||
    webPayments.some((payment) => payment && payment.status !== PaymentStatus.Declined);
  return { state: hasPayment ? "Paying" : "Open", response };
};
