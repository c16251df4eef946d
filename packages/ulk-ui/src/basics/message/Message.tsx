import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { Icon } from "../icon/Icon.tsx";
import "./Message.css";

export interface MessageProps {
  iconName?: string;
  title?: ReactNode;
  description?: DisplayTextLabel;
  className?: string;
  children?: ReactNode;
}

const css = cssBlock("wx-message");

/** Says that there is nothing here, or that something went wrong. */
export const Message = ({ iconName, title, description, className, children }: MessageProps) => (
  <div className={css.block({}, className)}>
    {iconName && <Icon name={iconName} className={css.element("icon")} />}
    {title && <div className={css.element("title")}>{title}</div>}
    {description && <DisplayText label={description} className={css.element("description")} />}
    {children}
  </div>
);
Message.displayName = "Message";
