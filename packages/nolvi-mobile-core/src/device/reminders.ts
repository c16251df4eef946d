import { LocalNotifications } from "@capacitor/local-notifications";
import type { LocalNotificationSchema } from "@capacitor/local-notifications";

/** A notification that the phone shows by itself, also while the app is closed. */
export type Reminder = LocalNotificationSchema;

export const areRemindersAllowed = async () =>
  (await LocalNotifications.checkPermissions()).display === "granted";

/** All that are still to come. */
export const cancelReminders = async () => {
  const { notifications } = await LocalNotifications.getPending();
  if (notifications.length)
    await LocalNotifications.cancel({ notifications: notifications.map(({ id }) => ({ id })) });
};

export const scheduleReminders = async (notifications: Reminder[]) => {
  await LocalNotifications.schedule({ notifications });
};

/** Tells which reminder the guest has tapped, until the function that it gives is called. */
export const watchReminderTaps = (onTap: (reminder: Reminder) => void) => {
  const listener = LocalNotifications.addListener(
    "localNotificationActionPerformed",
    ({ notification }) => onTap(notification),
  );
  return () => void listener.then(({ remove }) => remove());
};
