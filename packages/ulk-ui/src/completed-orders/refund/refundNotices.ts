/*
 * Tells the guest how a refund ended. An error is first reduced to the beginning of a text key,
 * from which the keys of title and message are formed. An UnknownChangeError is the exception and
 * takes the query's own text, as the outcome is still open.
 */
import { UnknownChangeError } from "ulk-domain/errors";
import {
  NotificationType,
  showErrorNotification,
  showSuccessNotification,
} from "ulk-domain/notifications";
import { CreateFullRefundError, CreateFullRefundErrorCode } from "ulk-domain/order/completion";
import { notificationId } from "../../basics/notification/notificationId.ts";
import type { CompletedOrderQueryContextValue } from "../query/CompletedOrderQueryContext.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

type Texts = CompletedOrderProps["displayText"];

/** The app's modals keep notifications of this source when they close. */
export const refundNoticeSource = "completed-order-refund-modal";

/**
 * Part of both ids, which differ only in source and type, so repeated notices of one kind share an
 * id.
 */
const name = "create-full-order-refund";

const { RefundPaymentDeclined, PaymentUnsettled, TooSoonAfterEmailConfirmation } =
  CreateFullRefundErrorCode;

/** The beginnings of the keys of title and message. */
const errorTexts = {
  [RefundPaymentDeclined]: "createRefundErrorFailedPaymentDeclined",
  [PaymentUnsettled]: "createRefundErrorFailedPaymentUnsettled",
  [TooSoonAfterEmailConfirmation]: "createRefundErrorFailedTooSoonAfterEmailConfirmation",
} as const;

const getErrorText = (error: unknown) => {
  // Other errors, such as a lost connection, carry no code that could be trusted here, so they are
  // read as an empty object.
  const { errorCode } = error instanceof CreateFullRefundError ? error : {};
  // The wider type lets any number be looked up and makes the result possibly undefined, which the
  // fallback needs.
  const texts: Partial<Record<number, (typeof errorTexts)[keyof typeof errorTexts]>> = errorTexts;
  // RefundPaymentDeclined gives createRefundErrorFailedPaymentDeclined, to which showRefundError
  // adds Title or Message. A new entry therefore needs both texts.
  return texts[errorCode ?? 0] ?? "createRefundErrorFailed";
};

export const showRefundSuccess = (texts: Texts) =>
  showSuccessNotification({
    id: notificationId(refundNoticeSource, NotificationType.Success, name),
    title: texts.createRefundSuccessTitle,
    messages: [texts.createRefundSuccessMessage],
  });

export const showRefundError = (
  texts: Texts,
  failedText: CompletedOrderQueryContextValue["query"]["failedText"],
  error: unknown,
) => {
  const text = getErrorText(error);
  // Until the order is there again, nobody may say that the refund has failed.
  const { title, message } =
    error instanceof UnknownChangeError
      ? failedText
      : { title: texts[`${text}Title`], message: texts[`${text}Message`] };
  // The error itself goes along as the second argument, since the texts no longer tell what was
  // thrown.
  showErrorNotification(
    {
      id: notificationId(refundNoticeSource, NotificationType.Error, name),
      title,
      messages: [message],
    },
    error,
  );
};
