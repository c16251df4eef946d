import { SessionStorageKeys } from "nolvi-mobile-core/device";
import { NotificationType } from "ulk-domain/notifications";
import { sessionStorageOrMemory } from "ulk-domain/stores";
import { useHomePath, useNavigation } from "../navigation/useNavigation.ts";

/** What one run of the app leaves for the log of the next. */
export interface StartupNotification {
  message: string;
  type: NotificationType;
}

export const setStartupNotification = (notification: StartupNotification) => {
  try {
    sessionStorageOrMemory.setItem(
      SessionStorageKeys.startupNotification,
      JSON.stringify(notification),
    );
  } catch {
    // A full storage only loses the line in the log.
  }
};

export const describeError = (error: unknown) =>
  error instanceof Error
    ? [error.message, error.stack].filter(Boolean).join("\n")
    : JSON.stringify(error);

/** Starts the whole app anew, at home. */
export const useReloadApp = () => {
  const { navigate } = useNavigation();
  const homePath = useHomePath();
  return (notification?: StartupNotification) => {
    if (notification) setStartupNotification(notification);
    navigate(homePath, "root", "replace");
    window.location.reload();
  };
};

export const useReloadAppWithError = () => {
  const reload = useReloadApp();
  return (text: string, error?: unknown) =>
    reload({
      message: error === undefined ? text : `${text}, ${describeError(error)}`,
      type: NotificationType.Error,
    });
};
