/*
 * Shows one of two errors in place of an order, with an optional button below the text.
 */
import { Button } from "../../basics/button/Button.tsx";
import type { ButtonProps } from "../../basics/button/Button.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { CompletedOrderContextProps } from "./CompletedOrderContext.defaults.ts";

interface CompletedOrderContextMessageProps extends Pick<
  CompletedOrderContextProps,
  "displayText" | "assets"
> {
  /**
   * Also the beginning of the keys: "orderNotFound" leads to orderNotFoundIconName,
   * orderNotFoundTitle and orderNotFoundMessage. A new type needs all three, or the lookups don't
   * compile.
   */
  messageType: "failedToLoadData" | "orderNotFound";
  /**
   * Spread after the class name, so a className given here replaces the full-width one.
   */
  actionButton?: ButtonProps;
}

const css = cssBlock("wx-completed-order-context-message");

export const CompletedOrderContextMessage = (props: CompletedOrderContextMessageProps) => {
  const { messageType, displayText, assets, actionButton } = props;
  return (
    <Message
      isError
      className={css.block()}
      iconName={assets[`${messageType}IconName`]}
      title={displayText[`${messageType}Title`]}
      description={displayText[`${messageType}Message`]}
    >
      {actionButton && <Button className="wx-button--full-width" {...actionButton} />}
    </Message>
  );
};
CompletedOrderContextMessage.displayName = "CompletedOrderContextMessage";
