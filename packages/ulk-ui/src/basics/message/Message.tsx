import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { Heading } from "../heading/Heading.tsx";
import { Icon } from "../icon/Icon.tsx";
import "./Message.css";

export interface MessageProps {
  iconName?: string;
  title?: ReactNode;
  description?: DisplayTextLabel;
  /** Errors are read by screen readers at once, and have a heading. */
  isError?: boolean;
  /** Does what the message asks for; its picture looks as if it could be pressed. */
  onClick?: () => void;
  className?: string;
  children?: ReactNode;
}

const css = cssBlock("wx-message");

/** Shown instead of content that is empty or has failed. */
export const Message = (props: MessageProps) => {
  const { iconName, title, description, isError, onClick, className, children } = props;
  const titleClass = css.element("title");
  const message = (
    <>
      {iconName && <Icon name={iconName} className={css.element("icon")} />}
      {title &&
        (isError ? (
          <Heading level="h2" className={titleClass}>
            {title}
          </Heading>
        ) : (
          <span className={titleClass}>{title}</span>
        ))}
      {description && <DisplayText label={description} className={css.element("description")} />}
    </>
  );
  return (
    <div className={css.block({}, className)} role={isError ? "alert" : undefined}>
      {onClick ? (
        <button type="button" onClick={onClick}>
          {message}
        </button>
      ) : (
        message
      )}
      {children}
    </div>
  );
};
Message.displayName = "Message";
