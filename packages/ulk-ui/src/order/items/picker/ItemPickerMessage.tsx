import { Message } from "../../../basics/message/Message.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { ItemPickerAssets, ItemPickerDisplayText } from "../settings/itemPickerSettings.ts";

export const ItemPickerMessageType = {
  NoItems: "NoItems",
  FailedToLoadData: "FailedToLoadData",
} as const;
export type ItemPickerMessageType = keyof typeof ItemPickerMessageType;

interface ItemPickerMessageProps {
  messageType: ItemPickerMessageType;
  displayText: Pick<
    ItemPickerDisplayText,
    "noItemsTitle" | "noItemsMessage" | "failedToLoadDataTitle" | "failedToLoadDataMessage"
  >;
  assets: Pick<ItemPickerAssets, "noItemsIconName" | "failedToLoadDataIconName">;
}

const css = cssBlock("wx-item-picker-message");

/** Shown instead of a menu. */
export const ItemPickerMessage = (props: ItemPickerMessageProps) => {
  const { messageType, displayText, assets } = props;
  const name = messageType === ItemPickerMessageType.NoItems ? "noItems" : "failedToLoadData";
  return (
    <Message
      className={css.block()}
      iconName={assets[`${name}IconName`]}
      title={displayText[`${name}Title`]}
      description={displayText[`${name}Message`]}
    />
  );
};
ItemPickerMessage.displayName = "ItemPickerMessage";
