/*
 * Lets the guest write one comment for the items that need preparation, and saves it with the
 * order. The text is kept in `ulk-domain`, not in the component: `setComment` puts it there first
 * and then saves the items, unless there are selections still to be saved. A ref remembers whether
 * the last change got through, so that closing the prompt after a failure discards the text.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { showErrorNotification } from "ulk-domain/notifications";
import { hasItemsRequiringPreparation } from "ulk-domain/order/contents";
import {
  getDeliveryCommentMaxLength,
  getItemDeliveriesComment,
  setItemDeliveriesComment,
} from "ulk-domain/order/deliveries";
import { saveOrderItems } from "ulk-domain/order/items";
import { getOrderSelections } from "ulk-domain/order/lifecycle";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { CommentInput } from "../../forms/comment-input/CommentInput.tsx";
import { useLocationCommentPrefix } from "../deliveries/useLocationCommentPrefix.ts";
import type { OrderCartProps } from "./OrderCart.defaults.ts";

const css = cssBlock("wx-order-deliveries-comment");

/**
 * Stores the comment first, since `saveOrderItems` is not given it. An empty text is stored as
 * null, unlike the undefined that discards an unsaved comment further down.
 */
const setComment = async (comment: string, failedToSaveItemsMessage: string) => {
  setItemDeliveriesComment(comment || null);
  // Unsaved items take the comment along when they are saved.
  if (getOrderSelections().items) return;
  try {
    await saveOrderItems();
  } catch (error) {
    showErrorNotification(
      {
        id: "order-delivery-comment-error-failed-to-save-items",
        messages: [failedToSaveItemsMessage],
      },
      error,
    );
    // Thrown again after the notification, so that the caller doesn't take the comment for saved.
    throw error;
  }
};

/** What the guest tells the kitchen about the whole order, if it has something to prepare. */
export const OrderDeliveriesComment = observer(
  (props: Pick<OrderCartProps, "displayText" | "assets">) => {
    const { displayText: texts, assets } = props;
    const { itemDeliveryComment } = useConfig().form.fieldValidation;
    const prefix = useLocationCommentPrefix();
    // A ref is enough, as only the callbacks read it and nothing drawn depends on it.
    const isUnsaved = useRef(false);
    if (!hasItemsRequiringPreparation()) return null;
    const comment = getItemDeliveriesComment() ?? "";
    return (
      <CommentInput
        className={css.block({ hasComment: Boolean(comment) })}
        value={comment}
        onChangeValue={async (value) => {
          // Cleared only when `setComment` succeeds. If it throws, the flag stays set until the
          // prompt closes, which then drops the comment.
          isUnsaved.current = true;
          await setComment(value, texts.failedToSaveItemsMessage);
          isUnsaved.current = false;
        }}
        onModalOpenStateChange={(isOpen) => {
          // The next pages don't save it, so it must not look saved.
          if (!isOpen && isUnsaved.current) setItemDeliveriesComment(undefined);
          // Runs on opening too, so that an earlier attempt has no effect on the next.
          isUnsaved.current = false;
        }}
        validationConfig={{
          ...itemDeliveryComment,
          maxLength: getDeliveryCommentMaxLength(itemDeliveryComment, prefix),
        }}
        displayText={{
          addCommentButtonLabel: texts.addItemDeliveriesCommentButtonLabel,
          addCommentPromptTitle: texts.addItemDeliveriesCommentPromptTitle,
          changeCommentPromptTitle: texts.changeItemDeliveriesCommentPromptTitle,
          commentLabel: texts.itemDeliveriesCommentLabel,
          commentPromptSubmitButtonLabel: texts.itemDeliveriesCommentPromptSubmitButtonLabel,
          changeCommentButtonLabel: texts.changeItemDeliveriesCommentButtonLabel,
          requiredMessage: texts.itemDeliveriesCommentRequiredMessage,
          lengthMessage: texts.itemDeliveriesCommentLengthMessage,
        }}
        assets={assets}
      />
    );
  },
);
OrderDeliveriesComment.displayName = "OrderDeliveriesComment";
