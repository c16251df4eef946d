import { motion } from "motion/react-sync";
import { memo, useEffect } from "react";
import { addNotification } from "ulk-domain/notifications";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { NotificationUI } from "./NotificationUI.tsx";
import type { NotificationUIProps } from "./NotificationUI.tsx";

type Optional = "autoDismiss" | "actionButton" | "closeButton";

interface NotificationProps
  extends
    Omit<NotificationUIProps, Optional | "onCloseButtonClick" | "Frame" | "frameProps">,
    Partial<Pick<NotificationUIProps, Optional>> {
  /** Shows it in place instead of at the bottom of the page. */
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
 * A notification that is shown in place, or added to the app's list. It is added again only when its
 * props change, as the guest may have closed it.
 */
export const Notification = memo((given: NotificationProps) => {
  const { displayInline, wrapperClassName, ...props } = given;
  const { enableAnimations } = useAnimationConfig();
  useEffect(() => {
    if (displayInline) return;
    // Ignored if it is already in the list.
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
      role="status"
      autoDismiss={false}
      closeButton={noButton}
      {...props}
      actionButton={noButton}
      wrapperClassName={wrapperClassName}
      {...(enableAnimations && { Frame: motion.div, frameProps: slide })}
    />
  );
});
Notification.displayName = "Notification";
