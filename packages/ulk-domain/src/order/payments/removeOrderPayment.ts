/*
 * Removes one payment from the created order at the sales API and then drops the same ID from the
 * payments held locally. The check looks the payment up in local state, so an ID that isn't among
 * those payments is rejected with an error. Each error text starts with the shared task text.
 */
import { GenericErrorCode } from "../../errors/DomainError.ts";
import { OrderError } from "../../errors/OrderError.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { validators } from "../../validation/validators.ts";
import { getOrderPayment } from "../contents/orderPayments.ts";
import { isRemovablePayment } from "../lifecycle/paymentKinds.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { changePayments } from "./changePayments.ts";
import { assertPaymentArgument } from "./paymentSchemas.ts";

const task = "Cannot remove order payment";

/**
 * The ID is validated before the lookup, so an empty one is reported as an invalid argument and
 * not as a payment that can't be found.
 */
const assertRemovable = (orderPaymentId: string) => {
  assertPaymentArgument(
    orderPaymentId,
    validators.nonEmptyString,
    "orderPaymentId",
    `${task}. Provided orderPaymentId is invalid.`,
  );
  const payment = getOrderPayment(orderPaymentId);
  if (!payment)
    throw new OrderError(
      GenericErrorCode.InvalidArgument,
      `${task}. Cannot find order payment with ID '${orderPaymentId}'.`,
    );
  if (!isRemovablePayment(payment))
    throw new Error(`${task}. Order payment type '${payment.type}' is not removable.`);
};

/** Refunds a payment by gift card or balance. Payments on the web can't be removed. */
export const removeOrderPayment = async (orderPaymentId: string) => {
  await runOrderAction({
    name: "remove-order-payment",
    task,
    guard: assertOrderCreated,
    check: () => assertRemovable(orderPaymentId),
    // On a bad network, an earlier attempt may have removed it and only its response was lost.
    call: ({ id }): Promise<unknown> =>
      ulkapiClient.instance.v1.orders.payments.remove(id, orderPaymentId).catch(ignoreNotFound),
    // With payments p1 and p2, removing p1 gives undefined while p1 is still listed and true once
    // only p2 is left. An order without payments gives true too.
    findResult: ({ order }): unknown =>
      order.payments.every(({ id }) => id !== orderPaymentId) || undefined,
    store: () => changePayments(({ id }) => id === orderPaymentId),
  });
};
