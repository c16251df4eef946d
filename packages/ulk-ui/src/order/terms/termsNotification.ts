import {
  dismissNotification,
  NotificationType,
  showErrorNotification,
} from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { notificationId } from "../../basics/notification/notificationId.ts";

const termsNotAcceptedId = notificationId(
  "order-terms-and-conditions",
  NotificationType.Error,
  "terms-and-conditions-not-accepted",
);

/** Removes what a guest reads who tries to pay without having accepted the terms. */
export const dismissTermsNotAcceptedNotification = () => dismissNotification(termsNotAcceptedId);

/**
 * Asks to accept the terms, after a guest has tried to pay without, and leads to their box, which may be
 * out of sight.
 */
export const showTermsNotAcceptedNotification = (message: DisplayTextLabel) => {
  showErrorNotification({ id: termsNotAcceptedId, messages: [message] });
  const boxes = document.querySelectorAll<HTMLElement>(".wx-order-terms-and-conditions input");
  // That of a page below isn't displayed, and ignores it.
  for (const box of boxes) box.focus();
};
