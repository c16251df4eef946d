/*
 * Finds the icon name that an app's assets set for a type of notification.
 */
import { NotificationType } from "ulk-domain/notifications";
import type { GlobalAssets } from "../../frame/settings/defaultGlobalAssets.ts";

export const getNotificationIconName = (assets: GlobalAssets, type: NotificationType) => {
  const iconNames: Record<NotificationType, string> = {
    Error: assets.notificationErrorIconName,
    Warning: assets.notificationWarningIconName,
    Success: assets.notificationSuccessIconName,
    Info: assets.notificationInfoIconName,
  };
  // An unknown type, or one whose icon name is missing, gets the Info icon.
  return iconNames[type] ?? iconNames[NotificationType.Info];
};
