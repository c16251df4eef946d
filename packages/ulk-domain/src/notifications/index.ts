export { NotificationType } from "../stores/NotificationEntry.ts";
export type {
  DisplayTextLabel,
  DisplayTextPart,
  InternalAction,
  NotificationDetails,
  NotificationEntry,
} from "../stores/NotificationEntry.ts";
export { displayTextToString, hasText } from "./displayText.ts";
export {
  addNotification,
  clearNotifications,
  dismissNotification,
  getNotifications,
} from "./notificationList.ts";
export {
  showErrorNotification,
  showInfoNotification,
  showSuccessNotification,
  showWarningNotification,
} from "./showNotification.ts";
