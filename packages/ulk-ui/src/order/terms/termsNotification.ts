import { dismissNotification, NotificationType } from "ulk-domain/notifications";
import { notificationId } from "../../basics/notification/notificationId.ts";

export const termsNotAcceptedId = notificationId(
  "order-terms-and-conditions",
  NotificationType.Error,
  "terms-and-conditions-not-accepted",
);

/** Removes what a guest reads who tries to pay without having accepted the terms. */
export const dismissTermsNotAcceptedNotification = () => dismissNotification(termsNotAcceptedId);
