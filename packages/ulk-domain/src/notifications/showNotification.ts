/*
 * Turns the details of a notification into a full list entry, one function per type. Each fills in
 * the defaults and hands the entry to the list, which decides whether it is added, replaced or
 * ignored.
 */
import { logger } from "../logger/logger.ts";
import { NotificationType } from "../stores/NotificationEntry.ts";
import type { InternalAction, NotificationDetails } from "../stores/NotificationEntry.ts";
import { displayTextToString } from "./displayText.ts";
import { addNotification } from "./notificationList.ts";

const show =
  (type: NotificationType) =>
  (details: NotificationDetails, internalActions?: readonly InternalAction[]) => {
    const {
      id,
      title,
      messages,
      iconName,
      autoDismiss = true,
      closeButton,
      actionButton,
    } = details;
    // No displayPriority is passed on, so these entries get the list's default of 0. A close
    // button is shown unless the details say otherwise, an action button only if they bring one.
    addNotification({
      id,
      title,
      messages,
      iconName,
      autoDismiss,
      type,
      internalActions,
      closeButton: { ...closeButton, show: closeButton?.show ?? true },
      actionButton: actionButton ?? { show: false },
    });
  };

export const showSuccessNotification = show(NotificationType.Success);
export const showWarningNotification = show(NotificationType.Warning);
export const showInfoNotification = show(NotificationType.Info);

const showError = show(NotificationType.Error);

/** Also logs the text, if the error that caused it is given. */
export const showErrorNotification = (
  details: NotificationDetails,
  error?: unknown,
  internalActions?: readonly InternalAction[],
) => {
  // Logging comes before the list is consulted, so a repeat that the list ignores is still logged.
  // The title isn't part of the logged text.
  if (error) logger.error(details.messages.map(displayTextToString).join(". "), error);
  showError(details, internalActions);
};
