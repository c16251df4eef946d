import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { takeRefreshFailure } from "ulk-domain/start";
import { notificationId } from "../notification/notificationId.ts";

const id = notificationId("Loaded", NotificationType.Error, "refresh");

/** For data that stays though it couldn't be loaded again: guests who have refreshed it would take it for new. */
export const showRefreshFailure = (title: string, message: DisplayTextLabel) => {
  if (takeRefreshFailure())
    showErrorNotification({
      id,
      title: message ? title : undefined,
      messages: [message || title],
    });
};
