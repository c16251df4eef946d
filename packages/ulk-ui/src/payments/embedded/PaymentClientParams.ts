import { Logger, LogLevel } from "ulk-domain/logger";
import type { EmbeddedPayment, OrderCompletion } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import type { PaymentButtonState } from "./embeddedConnectors.ts";
import type { PaymentClientError } from "./PaymentClientError.ts";

const { boolean, fn, nonEmptyString, number, object, optional } = validators;

export const embeddedPaymentsLogger = new Logger({
  thresholdLevel: LogLevel.DEBUG,
  messagePrefix: "Wexel Embedded Payments",
});

const elementSchema: SchemaCheck<HTMLElement> = (value, report, path) => {
  const isElement = value instanceof HTMLElement;
  if (!isElement) report(`${path} is not an element.`);
  return isElement;
};

export const paymentClientParamsSchema = object({
  /** The order in progress. */
  orderId: nonEmptyString,
  webPaymentMethodId: number(),
  /** The element that the provider's connector draws into. */
  container: elementSchema,
  languageTag: optional(nonEmptyString),
  /** Where the provider sends the guest back to, if it has to ask on a page of its own. */
  redirectReturnUrl: optional(nonEmptyString),
  /** Whether an earlier client has started a payment of this order, which may have succeeded. */
  hasPaymentStarted: boolean(),
  events: object({
    onPaymentCreated: fn<(payment: EmbeddedPayment) => void>(),
    onPaymentStarted: fn<() => void>(),
    onPaymentButtonStateChanged: fn<(state: PaymentButtonState) => void>(),
    onPaymentSuccessful: fn<(completion: OrderCompletion) => unknown>(),
    onPaymentFailed: fn<(error: PaymentClientError) => void>(),
  }),
});

export type PaymentClientParams = CheckedBy<typeof paymentClientParamsSchema>;
export type PaymentClientEvents = PaymentClientParams["events"];
