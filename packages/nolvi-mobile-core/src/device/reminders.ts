import { LocalNotifications } from "@capacitor/local-notifications";
import type { LocalNotificationSchema } from "@capacitor/local-notifications";

/** A local notification, which the phone also shows while the app is closed. */
export type Reminder = LocalNotificationSchema;

let isBegun: Promise<unknown> | undefined;

/**
 * In a browser the first call loads the plugin. A second one meanwhile would load another, and what listens to the
 * one hears nothing of the other's reminders.
 */
const whenBegun = () => (isBegun ??= LocalNotifications.checkPermissions().catch(() => {}));

export const areRemindersAllowed = async () => {
  await whenBegun();
  return (await LocalNotifications.checkPermissions()).display === "granted";
};

/** All reminders still to come. */
export const cancelReminders = async () => {
  const { notifications } = await LocalNotifications.getPending();
  if (notifications.length)
    await LocalNotifications.cancel({ notifications: notifications.map(({ id }) => ({ id })) });
};

export const scheduleReminders = async (notifications: Reminder[]) => {
  await LocalNotifications.schedule({ notifications });
};

/**
 * Calls the listener with the reminder that the guest has tapped. Returns a function that removes
 * it.
 */
export const watchReminderTaps = (onTap: (reminder: Reminder) => void) => {
  const listener = whenBegun().then(() =>
    LocalNotifications.addListener("localNotificationActionPerformed", ({ notification }) =>
      onTap(notification),
    ),
  );
  return () => void listener.then(({ remove }) => remove());
};
