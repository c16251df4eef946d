import { areRemindersAllowed, cancelReminders, scheduleReminders } from "nolvi-mobile-core/device";
import type { Reminder } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { getReminderTime, getUpcomingVisit } from "ulk-domain/order/completion";
import { now } from "ulk-domain/records";
import type { CompletedOrderRecord, Film } from "ulk-domain/sales-api/contract";
import { getStoredUpcomingOrders } from "../storedOrders.ts";
import { getReminderId } from "./getReminderId.ts";

interface ReminderSettings {
  isEnabled: boolean;
  /** How long before the showtime. */
  leadMinutes: number;
  getTexts: (film: Film | undefined) => Pick<Reminder, "title" | "body">;
}

export const openOrderAction = "OPEN_COMPLETED_ORDER";

const createReminder = (record: CompletedOrderRecord, settings: ReminderSettings): Reminder[] => {
  const visit = getUpcomingVisit(record);
  if (!visit) return [];
  const { order, showtime, film } = visit;
  const time = getReminderTime(showtime, settings.leadMinutes);
  if (time <= now()) return [];
  return [
    {
      id: getReminderId(order.id),
      ...settings.getTexts(film),
      actionTypeId: openOrderAction,
      schedule: {
        // The phone goes by its own clock, which may be wrong.
        at: new Date(time - now() + Date.now()),
        // A sleeping Android phone would show it when it wakes, which may be after the film.
        allowWhileIdle: true,
      },
      extra: { orderId: order.id, showtimeId: showtime.id },
    },
  ];
};

const replaceReminders = async (settings: ReminderSettings) => {
  if (!(await areRemindersAllowed())) return;
  try {
    await cancelReminders();
  } catch (error) {
    mobileCoreLogger.error("Failed to cancel local notifications", error);
  }
  if (!settings.isEnabled) return;
  mobileCoreLogger.info("Scheduling notifications");
  const records = await getStoredUpcomingOrders();
  const reminders = records.flatMap((record) => createReminder(record, settings));
  if (reminders.length > 0) await scheduleReminders(reminders);
};

let running = Promise.resolve();
let latestSettings: ReminderSettings | undefined;

/**
 * Replaces all reminders by one for each showtime still to come, by default with the settings of the
 * last time. One run after the other.
 */
export const scheduleOrderReminders = (settings = latestSettings) => {
  if (!settings) return running;
  latestSettings = settings;
  running = running
    .then(() => replaceReminders(settings))
    .catch((error: unknown) => mobileCoreLogger.error("Failed to schedule notifications", error));
  return running;
};
