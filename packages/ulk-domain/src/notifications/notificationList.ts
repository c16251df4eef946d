import { runInAction } from "mobx";
import { areListsEqual } from "../records/isDeepEqual.ts";
import { now } from "../records/now.ts";
import type { NotificationEntry, NotificationType } from "../stores/NotificationEntry.ts";
import { stores } from "../stores/stores.ts";
import { hasText } from "./displayText.ts";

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

/** Replaces an earlier one with the same id, unless it says the same. One that says nothing isn't listed. */
export const addNotification = (
  entry: Omit<NotificationEntry, "addedAt" | "displayPriority"> & { displayPriority?: number },
) => {
  const isSame = ({ id, title, messages }: NotificationEntry) =>
    id === entry.id && title === entry.title && areListsEqual(messages, entry.messages);
  if (getNotifications().some(isSame)) return;

  const others = getNotifications().filter(({ id }) => id !== entry.id);
  const { displayPriority = 0 } = entry;
  const added = { ...entry, displayPriority, addedAt: new Date(now()).toISOString() };
  setNotifications(hasText(entry) ? [...others, added].toSorted(compareEntries) : others);
};

/** Without an id, the first of the list. */
export const dismissNotification = (id = getNotifications()[0]?.id) =>
  setNotifications(getNotifications().filter((entry) => entry.id !== id));

export const clearNotifications = () => setNotifications([]);
