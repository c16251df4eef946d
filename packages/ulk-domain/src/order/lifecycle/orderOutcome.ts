import { logger } from "../../logger/logger.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import { OrderCompletionStatus } from "../../sales-api/contract/completed-orders.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import { PaymentStatus } from "../../sales-api/contract/payments.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { abandonOrder } from "./abandonOrder.ts";
import { getOrderId } from "./currentOrder.ts";

/** How far an order is on the server, whether the app still has it or not. */
export type OrderOutcome =
  | { state: "Completed"; completion: OrderCompletion }
  /** "Paying": a payment is done or under way. "Gone": cancelled, or its time is over. */
  | { state: "Paying" | "Unpaid" | "Gone" };

/**
 * Waits while a payment or the completion is pending. Fails without an answer, and then the guest
 * may have paid.
 */
export const loadOrderOutcome = async (orderId: string): Promise<OrderOutcome> => {
  const { getById, payments, completion: completions } = ulkapiClient.instance.v1.orders;
  const answer = await getById(orderId).catch(ignoreNotFound);
  const webPayments = answer
    ? await Promise.all([
        payments.redirect.getCurrent(orderId, true),
        payments.embedded.getCurrent(orderId).catch(ignoreNotFound),
      ])
    : [];
  // Asked last: a payment may have completed the order meanwhile.
  const completion = await completions.get(orderId);
  if (completion?.status === OrderCompletionStatus.Completed)
    return { state: "Completed", completion };
  if (!answer) return { state: "Gone" };
  const hasPayment =
    (answer.order.payments ?? []).length > 0 ||
    webPayments.some((payment) => payment && payment.status !== PaymentStatus.Declined);
  return { state: hasPayment ? "Paying" : "Unpaid" };
};

/**
 * For a session that has ended by itself, perhaps while its member is paying: their order stays
 * unless the server says that it's unpaid, or they have signed in again.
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
    logger.warn("The order stays: it isn't known whether it has been paid.", error);
  }
};
