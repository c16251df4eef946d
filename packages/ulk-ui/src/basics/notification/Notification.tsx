import { memo, useEffect } from "react";
import { addNotification } from "ulk-domain/notifications";
import { NotificationUI } from "./NotificationUI.tsx";
import type { NotificationUIProps } from "./NotificationUI.tsx";

type Optional = "autoDismiss" | "actionButton" | "closeButton";

interface NotificationProps
  extends
    Omit<NotificationUIProps, Optional | "onCloseButtonClick" | "motionProps">,
    Partial<Pick<NotificationUIProps, Optional>> {
  /** Says it in its place instead of at the foot of the page. */
  displayInline?: boolean;
}

const slide = {
  layout: true,
  initial: { opacity: 0, x: 25 },
  animate: { opacity: 1, x: 0 },
  exit: { opacity: 0, x: 25 },
  transition: { type: "tween", duration: 0.3 },
} as const;

const noButton = { show: false };

/**
 * Tells the guest something for as long as it is drawn, or hands it to the app's list: again only with
 * other props, as the guest may have closed it.
 */
export const Notification = memo((given: NotificationProps) => {
  const { displayInline, wrapperClassName, ...props } = given;
  useEffect(() => {
    if (displayInline) return;
    // An entry that is in the list already is not added again.
    addNotification({
      autoDismiss: false,
      actionButton: noButton,
      closeButton: { show: true },
      ...props,
    });
  });
  if (!displayInline) return null;
  return (
    <NotificationUI
      autoDismiss={false}
      closeButton={noButton}
      {...props}
      actionButton={noButton}
      wrapperClassName={wrapperClassName}
      motionProps={slide}
    />
  );
});
Notification.displayName = "Notification";
