/*
 * Fills the page with an error message, with an optional button and the caller's children below
 * it. The message's own props are passed on, so a caller can replace the icon or the error look.
 */
import type { ReactNode } from "react";
import { Button, Message } from "ulk-ui/basics";
import type { ButtonProps, MessageProps } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import "./FullPageErrorMessage.css";

interface FullPageErrorMessageProps extends MessageProps {
  /** The button at the bottom. */
  buttonProps?: ButtonProps;
  children?: ReactNode;
}

const css = cssBlock("nm-full-page-error-message");

export const FullPageErrorMessage = (props: FullPageErrorMessageProps) => {
  // className is taken out because it belongs to the outer block. The message gets its own class
  // after the spread, so no prop can displace it.
  const { buttonProps, children, className, ...message } = props;
  return (
    <div className={css.block({}, className)}>
      <div className={css.element("container")}>
        <Message
          isError
          iconName="generic-error-message"
          {...message}
          className={css.element("message")}
        >
          {buttonProps && <Button color="Primary" {...buttonProps} />}
          {children}
        </Message>
      </div>
    </div>
  );
};
FullPageErrorMessage.displayName = "FullPageErrorMessage";
