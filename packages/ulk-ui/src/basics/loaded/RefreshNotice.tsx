import { use, useEffect, useEffectEvent, useState } from "react";
import {
  dismissNotification,
  getNotifications,
  NotificationType,
  showErrorNotification,
} from "ulk-domain/notifications";
import { returnRefreshFailure, takeRefreshFailure } from "ulk-domain/start";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { notificationId } from "../notification/notificationId.ts";
import type { FailedMessage } from "./getFailedMessage.ts";

const id = notificationId("Loaded", NotificationType.Error, "refresh");

interface RefreshNoticeProps extends Pick<FailedMessage, "title" | "description"> {
  reload: (isRetry: false) => unknown;
}

/**
 * Drawn beside data that stays though it couldn't be loaded again: guests who have refreshed it would take it for new.
 * They are told on the page where they see it, and only for as long.
 */
export const RefreshNotice = ({ title, description, reload }: RefreshNoticeProps) => {
  const isPageVisible = use(PageVisibilityContext);
  // Guests who come back may have loaded it on another page meanwhile.
  const [isOutdated, setIsOutdated] = useState(!isPageVisible);
  if (!isPageVisible && !isOutdated) setIsOutdated(true);
  const tell = useEffectEvent(() =>
    showErrorNotification({
      id,
      title: description ? title : undefined,
      messages: [description || title || ""],
    }),
  );
  const loadAgain = useEffectEvent(() => reload(false));
  useEffect(() => {
    if (!isPageVisible) return undefined;
    if (isOutdated) loadAgain();
    if (isOutdated || !takeRefreshFailure()) return undefined;
    tell();
    return () => {
      if (!getNotifications().some((one) => one.id === id)) return;
      dismissNotification(id);
      returnRefreshFailure();
    };
  }, [isPageVisible, isOutdated]);
  return null;
};
RefreshNotice.displayName = "RefreshNotice";
