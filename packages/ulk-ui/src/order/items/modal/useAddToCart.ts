import { useRef } from "react";
import { trackAddItemsToCart } from "ulk-domain/analytics";
import { showErrorNotification, showSuccessNotification } from "ulk-domain/notifications";
import {
  addInProgressItemsToOrder,
  removeOrderItem,
  setInProgressItemInitialValidationDisplay,
} from "ulk-domain/order/items";
import type { Item } from "ulk-domain/sales-api/contract";
import { whenPainted } from "../../../frame/prefetch.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";

const id = "item-picker-item-selection-validation";

/** With as many of its answers as the message leaves room for. */
const showFirstMissing = async () => {
  await whenPainted();
  const question = document.querySelector(
    ".wx-item-picker-modifier-groups__modifier-group--invalid-selection",
  );
  const heading = question?.querySelector("button");
  heading?.focus({ preventScroll: true });
  question?.scrollIntoView({ block: "nearest" });
  // It also says what is missing. With large text, not even the answers may fit.
  heading?.scrollIntoView({ block: "nearest" });
};

/** Adds what the guest has configured to the order, once, and calls back if that worked. */
export const useAddToCart = (item: Item, onAdded: () => void) => {
  const { displayText, events } = useItemPicker();
  const isAdded = useRef(false);

  const add = () => {
    const lines = addInProgressItemsToOrder();
    try {
      events.onItemAddedToCart?.(item);
    } catch (error) {
      // A second press would add them twice.
      for (const line of lines) removeOrderItem(line.id);
      throw error;
    }
    trackAddItemsToCart({ items: lines });
  };

  return () => {
    // The button can still be pressed while the modal is closing.
    if (isAdded.current) return;
    try {
      add();
    } catch (error) {
      showErrorNotification(
        { id, messages: [displayText.failedToValidateItemSelectionsMessage] },
        error,
      );
      setInProgressItemInitialValidationDisplay(false);
      void showFirstMissing();
      return;
    }
    isAdded.current = true;
    showSuccessNotification({ id, messages: [displayText.successfullyAddedItemToOrderMessage] });
    onAdded();
  };
};
