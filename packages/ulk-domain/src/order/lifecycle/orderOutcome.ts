import { logger } from "../../logger/logger.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import { OrderCompletionStatus } from "../../sales-api/contract/completed-orders.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import { PaymentStatus } from "../../sales-api/contract/payments.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { abandonOrder } from "./abandonOrder.ts";
import { getOrderId } from "./currentOrder.ts";

/** The state of an order on the server, even if the app no longer has it. */
export type OrderOutcome =
  | { state: "Completed"; completion: OrderCompletion }
  /** "Paying": a payment is done or in progress. "Gone": cancelled or expired. */
  | { state: "Paying" | "Unpaid" | "Gone" };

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
  if (!response) return { state: "Gone" };
  const hasPayment =
    (response.order.payments ?? []).length > 0 ||
    webPayments.some((payment) => payment && payment.status !== PaymentStatus.Declined);
  return { state: hasPayment ? "Paying" : "Unpaid" };
};

/**
 * For an expired session, whose member may be paying: abandons their order only if the server
 * reports it as unpaid and nobody has signed in again.
 */
export const abandonUnpaidOrder = async () => {
  const orderId = getOrderId();
  if (!orderId) {
    abandonOrder();
    return;
  }
  try {
    const { state } = await loadOrderOutcome(orderId);
    const isOver = state === "Unpaid" || state === "Gone";
    if (isOver && getOrderId() === orderId && !isMemberSignedIn()) abandonOrder();
  } catch (error) {
    logger.warn("The order was kept, as it may have been paid.", error);
  }
};
