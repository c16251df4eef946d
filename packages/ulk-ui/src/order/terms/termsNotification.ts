import {
  dismissNotification,
  NotificationType,
  showErrorNotification,
} from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { notificationId } from "../../basics/notification/notificationId.ts";

export const termsNotAcceptedId = notificationId(
  "order-terms-and-conditions",
  NotificationType.Error,
  "terms-and-conditions-not-accepted",
);

/** Removes what a guest reads who tries to pay without having accepted the terms. */
export const dismissTermsNotAcceptedNotification = () => dismissNotification(termsNotAcceptedId);

/** Asks to accept the terms, after a guest has tried to pay without. */
export const showTermsNotAcceptedNotification = (message: DisplayTextLabel) =>
  showErrorNotification({ id: termsNotAcceptedId, messages: [message] });
