/*
 * Connects the general comment input to the item in progress. The value is read from the order
 * state and each change is written straight back, so nothing is kept here. Texts and icons come
 * from the item picker's settings, and the limits from the form settings.
 */
import { observer } from "mobx-react-lite";
import { getItemCommentMaxLength } from "ulk-domain/order/deliveries";
import { getInProgressItem, setInProgressItemComment } from "ulk-domain/order/items";
import type { Item } from "ulk-domain/sales-api/contract";
import { CommentInput } from "../../../forms/comment-input/CommentInput.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useConfig, useI18n } from "../../../frame/useUlkContext.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import "./ItemModalComment.css";

interface ItemModalCommentProps {
  /**
   * Used only for the name in the prompt titles. The comment itself belongs to the item in
   * progress, so both have to be the same item.
   */
  item: Item;
  /**
   * Tells the parent when the comment prompt opens or closes over its own modal.
   */
  onPromptOpenStateChange: (isOpen: boolean) => void;
}

const css = cssBlock("wx-item-modal-comment");

/** A comment for whoever prepares the item. */
export const ItemModalComment = observer((props: ItemModalCommentProps) => {
  const { item, onPromptOpenStateChange } = props;
  const i18n = useI18n();
  // The general rules for item comments. Their `maxLength` is replaced below by the result of
  // `getItemCommentMaxLength`, which works only because it comes after the spread.
  const { itemComment } = useConfig().form.fieldValidation;
  const { assets, displayText: texts } = useItemPicker();
  // Translated once, as the titles for adding and for changing a comment both contain it.
  const itemName = i18n.translatable(item.name);
  return (
    <CommentInput
      className={css.block()}
      value={getInProgressItem()?.comment}
      onChangeValue={setInProgressItemComment}
      onModalOpenStateChange={onPromptOpenStateChange}
      validationConfig={{ ...itemComment, maxLength: getItemCommentMaxLength(itemComment) }}
      displayText={{
        addCommentButtonLabel: texts.addItemCommentButtonLabel,
        addCommentPromptTitle: i18n.template(texts.addItemCommentPromptTitle, { itemName }),
        changeCommentPromptTitle: i18n.template(texts.changeItemCommentPromptTitle, { itemName }),
        commentLabel: texts.itemCommentLabel,
        changeCommentButtonLabel: texts.changeItemCommentButtonLabel,
        commentPromptSubmitButtonLabel: texts.itemCommentPromptSubmitButtonLabel,
        requiredMessage: texts.itemCommentRequiredMessage,
        lengthMessage: texts.itemCommentLengthMessage,
      }}
      assets={{
        addCommentButtonIconName: assets.addItemCommentButtonIconName,
        changeCommentButtonIconName: assets.changeItemCommentButtonIconName,
      }}
    />
  );
});
ItemModalComment.displayName = "ItemModalComment";
