import type { NotificationType } from "ulk-domain/notifications";

/** "ErrorBoundary-error-unexpected-error": who says it, how, and what. */
export const notificationId = (source: string, type: NotificationType, name: string) =>
  `${source}-${type.toLowerCase()}-${name}`;
