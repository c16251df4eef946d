import { reloadPage } from "ulk-domain/member/session";
import { NotificationType } from "ulk-domain/notifications";
import { useHomePath } from "../navigation/useNavigation.ts";
import { setStartupNotification } from "./startupNotification.ts";
import type { StartupNotification } from "./startupNotification.ts";

const describeError = (error: unknown) =>
  error instanceof Error
    ? [error.message, error.stack].filter(Boolean).join("\n")
    : JSON.stringify(error);

/** Reloads the whole app, at the home page. */
export const useReloadApp = () => {
  const homePath = useHomePath();
  return (notification?: StartupNotification) => {
    if (notification) setStartupNotification(notification);
    // The router might go back in the history instead, which would stop the reload.
    void reloadPage(() => window.history.replaceState(window.history.state, "", homePath));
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
