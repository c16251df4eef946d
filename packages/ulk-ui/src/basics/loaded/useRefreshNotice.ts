import { use, useEffect, useEffectEvent } from "react";
import {
  dismissNotification,
  NotificationType,
  showErrorNotification,
} from "ulk-domain/notifications";
import { takeRefreshFailure } from "ulk-domain/start";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { notificationId } from "../notification/notificationId.ts";
import type { FailedMessage } from "./getFailedMessage.ts";

const id = notificationId("Loaded", NotificationType.Error, "refresh");

/**
 * For data that stays though it couldn't be loaded again: guests who have refreshed it would take it for new. They are
 * told on the page where they see it, and only for as long.
 */
export const useRefreshNotice = (
  isOld: boolean,
  { title, description }: Pick<FailedMessage, "title" | "description"> = {},
) => {
  const isPageVisible = use(PageVisibilityContext);
  const show = useEffectEvent(() =>
    showErrorNotification({
      id,
      title: description ? title : undefined,
      messages: [description || title || ""],
    }),
  );
  useEffect(() => {
    if (!isOld || !isPageVisible || !takeRefreshFailure()) return undefined;
    show();
    return () => dismissNotification(id);
  }, [isOld, isPageVisible]);
};
