import { runInAction } from "mobx";
import { areListsEqual } from "../records/isDeepEqual.ts";
import { now } from "../records/now.ts";
import type { NotificationEntry, NotificationType } from "../stores/NotificationEntry.ts";
import { stores } from "../stores/stores.ts";

const rankOfType: Record<NotificationType, number> = { Error: 0, Success: 1, Warning: 1, Info: 2 };

const compareEntries = (a: NotificationEntry, b: NotificationEntry) =>
  rankOfType[a.type] - rankOfType[b.type] || a.displayPriority - b.displayPriority;

const setNotifications = (notifications: NotificationEntry[]) =>
  runInAction(() => {
    stores.notificationTemporary.data.notifications = notifications;
  });

/** The notifications on screen, the most urgent first. */
export const getNotifications = (): readonly NotificationEntry[] =>
  stores.notificationTemporary.data.notifications;

/** Replaces an earlier one with the same id, unless it has the same messages. */
export const addNotification = (
  entry: Omit<NotificationEntry, "addedAt" | "displayPriority"> & { displayPriority?: number },
) => {
  const isSame = ({ id, messages }: NotificationEntry) =>
    id === entry.id && areListsEqual(messages, entry.messages);
  if (getNotifications().some(isSame)) return;

  const others = getNotifications().filter(({ id }) => id !== entry.id);
  const { displayPriority = 0 } = entry;
  const added = { ...entry, displayPriority, addedAt: new Date(now()).toISOString() };
  setNotifications([...others, added].toSorted(compareEntries));
};

/** Without an id, the first of the list. */
export const dismissNotification = (id = getNotifications()[0]?.id) =>
  setNotifications(getNotifications().filter((entry) => entry.id !== id));

export const clearNotifications = () => setNotifications([]);
