/*
 * Guards an action that needs the network: TanStack Query's online state decides, and the caller
 * gets the answer back to stop on.
 */
import { onlineManager } from "@tanstack/react-query";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { notificationId } from "../../basics/notification/notificationId.ts";
import type { CompletedOrderProps } from "./CompletedOrder.defaults.ts";

/** Whether there is a network. If not, says that the action needs one. */
export const checkOnline = (source: string, texts: CompletedOrderProps["displayText"]) => {
  // Read once, so that the notification and the returned value agree.
  const isOnline = onlineManager.isOnline();
  if (!isOnline)
    showErrorNotification({
      id: notificationId(source, NotificationType.Error, "offline"),
      title: texts.orderActionOfflineErrorTitle,
      messages: [texts.orderActionOfflineErrorMessage],
    });
  return isOnline;
};
