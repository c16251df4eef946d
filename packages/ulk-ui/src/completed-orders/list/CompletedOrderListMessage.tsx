/*
 * Picks icon, title and description for a list that has nothing to show, and passes them to the
 * general message component. An empty list has separate texts for active and expired orders, while
 * a failed one reads the same for both. It takes its texts as props and not from the list's
 * context, because it is rendered where that context is not provided.
 */
import type { ReactNode } from "react";
import { CompletedOrderListType } from "ulk-domain/order/completion";
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { CompletedOrderListProps } from "./CompletedOrderList.defaults.ts";

interface CompletedOrderListMessageProps extends Pick<
  CompletedOrderListProps,
  "displayText" | "config" | "assets"
> {
  messageType: "NoOrders" | "FailedToLoadData";
  children?: ReactNode;
}

const css = cssBlock("wx-completed-order-list-message");

/** Shown instead of a list that is empty or has failed. */
export const CompletedOrderListMessage = (props: CompletedOrderListMessageProps) => {
  const { messageType, displayText, config, assets, children } = props;
  // Any list type other than Active gets the texts for expired orders.
  const isActive = config.listType === CompletedOrderListType.Active;
  const message =
    messageType === "NoOrders"
      ? {
          iconName: assets.noOrdersIconName,
          title: isActive ? displayText.noActiveOrdersTitle : displayText.noExpiredOrdersTitle,
          description: isActive
            ? displayText.noActiveOrdersMessage
            : displayText.noExpiredOrdersMessage,
        }
      : {
          isError: true,
          iconName: assets.failedToLoadDataIconName,
          title: displayText.failedToLoadDataTitle,
          description: displayText.failedToLoadDataMessage,
        };
  // The children come below as extra content, such as the button that the empty list adds.
  return (
    <Message className={css.block()} {...message}>
      {children}
    </Message>
  );
};
CompletedOrderListMessage.displayName = "CompletedOrderListMessage";
