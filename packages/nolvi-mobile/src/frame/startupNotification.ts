/*
 * Carries one log message across a reload by way of session storage. One run stores the message
 * and its type as JSON; the next takes the entry out and logs it at the level that matches the
 * type. There is a single slot, so storing again replaces an entry that hasn't been taken yet.
 */
import { SessionStorageKeys } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { NotificationType } from "ulk-domain/notifications";
import { sessionStorageOrMemory } from "ulk-domain/records";

/** A message that one run of the app leaves for the log of the next. */
export interface StartupNotification {
  message: string;
  type: NotificationType;
}

const key = SessionStorageKeys.startupNotification;

export const setStartupNotification = (notification: StartupNotification) => {
  try {
    sessionStorageOrMemory.setItem(key, JSON.stringify(notification));
  } catch {
    // If the storage is full, only this log entry is lost.
  }
};

const takeStartupNotification = (): StartupNotification | undefined => {
  const text = sessionStorageOrMemory.getItem(key);
  // Removed before parsing, so that unreadable text is dropped too and doesn't come back at the
  // next start.
  sessionStorageOrMemory.removeItem(key);
  try {
    const { message, type } = JSON.parse(text ?? "{}") as Partial<StartupNotification>;
    return message && type ? { message, type } : undefined;
  } catch {
    return undefined;
  }
};

export const logStartupNotification = () => {
  const { message, type } = takeStartupNotification() ?? {};
  if (!message) return;
  if (type === NotificationType.Error) mobileCoreLogger.error(message);
  else if (type === NotificationType.Warning) mobileCoreLogger.warn(message);
  else if (type === NotificationType.Success) mobileCoreLogger.info(message);
  else mobileCoreLogger.trace(message);
};
