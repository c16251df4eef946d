import type { NotificationType } from "ulk-domain/notifications";

/** For example "ErrorBoundary-error-unexpected-error". */
export const notificationId = (source: string, type: NotificationType, name: string) =>
  `${source}-${type.toLowerCase()}-${name}`;
