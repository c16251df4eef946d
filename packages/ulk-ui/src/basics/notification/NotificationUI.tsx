/*
 * Draws one notification with its icon, texts and buttons, and closes it after a time that depends
 * on the length of its text. It is used both in place and by the list, and keeps no state but
 * whether the pointer is over it. Closing is always the caller's work: the timer, the close button
 * and the action button all end in `onCloseButtonClick`. The outer element is given as `Frame`, so
 * the caller decides whether it is animated.
 */
import { useEffect, useState } from "react";
import type { ElementType } from "react";
import type { NotificationEntry } from "ulk-domain/notifications";
import { displayTextToString, hasText } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { Button } from "../button/Button.tsx";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { Icon } from "../icon/Icon.tsx";
import { getNotificationIconName } from "./getNotificationIconName.ts";
import "./Notification.css";

type Shown = "id" | "title" | "messages" | "iconName" | "autoDismiss" | "type" | "internalActions";

export interface NotificationUIProps extends Pick<NotificationEntry, Shown> {
  templateParameters?: object;
  actionButton: NotificationEntry["actionButton"];
  closeButton: NotificationEntry["closeButton"];
  wrapperClassName?: string;
  /** Of others than errors, which are alerts. */
  role?: "status";
  /** Without it the notification can't be closed. */
  onCloseButtonClick?: () => void;
  /** Draws its outer element, animated; by default one that stands still. */
  Frame?: ElementType;
  frameProps?: object;
}

const css = cssBlock("wx-notification");

/** Read in the usual time. Longer texts stay longer. */
const usualLength = 50;

/**
 * The time grows with the text but never drops below the configured one. With 3500 ms, 20
 * characters stay for 3500 and 100 characters for 3500 × 100 / 50 = 7000. The title counts as
 * well.
 */
const useDismissalTime = ({ title = "", messages }: NotificationUIProps) => {
  const { dismissalTime } = useUlkContext().config.notification;
  const { length } = [title, ...messages.map(displayTextToString)].join(" ");
  return dismissalTime * Math.max(1, length / usualLength);
};

/**
 * Closes once it can have been read, unless the pointer is over it. A new handler restarts the timer: the list
 * passes one whenever its notifications change.
 */
const useAutoDismiss = (props: NotificationUIProps) => {
  const { id, autoDismiss, onCloseButtonClick } = props;
  const dismissalTime = useDismissalTime(props);
  const [isHovered, setIsHovered] = useState(false);
  // Leaving with the pointer starts the full time again, not what was left of it.
  const isCounting = autoDismiss && !isHovered;
  useEffect(() => {
    // In place there may be no handler, and then nothing is timed.
    if (!isCounting || !onCloseButtonClick) return undefined;
    const timer = setTimeout(onCloseButtonClick, dismissalTime);
    // Clears the old timer before a new one starts, and when the notification is removed, so a
    // handler isn't called for one that has gone.
    return () => clearTimeout(timer);
  }, [id, isCounting, dismissalTime, onCloseButtonClick]);
  return {
    onPointerEnter: () => setIsHovered(true),
    onPointerLeave: () => setIsHovered(false),
  };
};

/**
 * One message is plain text; from two on they become a list, so that screen readers can tell how
 * many there are.
 */
const Messages = (props: NotificationUIProps) => {
  const { messages, internalActions, templateParameters } = props;
  // Texts may repeat, so the index is the key. The list items below take over the same key.
  const texts = messages.map((message, index) => (
    <DisplayText
      key={index}
      label={message}
      internalActions={internalActions}
      templateParameters={templateParameters}
    />
  ));
  if (texts.length < 2) return <div className={css.element("text")}>{texts}</div>;
  return (
    <ul className={css.element("message-list")}>
      {texts.map((text) => (
        <li key={text.key} className={css.element("text")}>
          {text}
        </li>
      ))}
    </ul>
  );
};

/** A single notification, in place or in the list. */
export const NotificationUI = (props: NotificationUIProps) => {
  const { title, iconName, type, actionButton, closeButton, onCloseButtonClick } = props;
  const { Frame = "div" } = props;
  const { assets, accessibilityText } = useUlkContext();
  // Has to come before the early return, as React needs the same hooks in the same order on every
  // render.
  const pointerHandlers = useAutoDismiss(props);
  if (!hasText(props)) return null;
  // The pointer handlers follow `frameProps`, so these can't replace them and break the pause
  // under the pointer. In the list, types other than errors have no role and are announced by the
  // live region around them.
  return (
    <Frame
      {...props.frameProps}
      {...pointerHandlers}
      className={css.block({ style: type }, props.wrapperClassName)}
      role={type === "Error" ? "alert" : props.role}
    >
      <Icon
        name={iconName ?? getNotificationIconName(assets, type)}
        className={css.element("icon")}
      />
      <div className={css.element("content")}>
        <div className={css.element("message")}>
          {title && <div className={css.element("title")}>{title}</div>}
          <Messages {...props} />
        </div>
        {actionButton.show && (
          <Button
            color={ButtonColor.Secondary}
            label={displayTextToString(actionButton.label)}
            className={css.element("action-button")}
            onClick={() => {
              // The action runs first, while the notification is still there, and then closes it.
              // It isn't awaited, so a slow action doesn't delay closing.
              actionButton.onClick?.();
              onCloseButtonClick?.();
            }}
          />
        )}
        {closeButton.show && (
          <button
            type="button"
            className={css.element("close-button")}
            aria-label={accessibilityText.notificationCloseButtonAriaLabel}
            onClick={onCloseButtonClick}
          >
            <Icon name={closeButton.iconName ?? assets.notificationCloseButtonIconName} />
          </button>
        )}
      </div>
    </Frame>
  );
};
NotificationUI.displayName = "NotificationUI";
