/*
 * Shows the choices for the item that is being configured: modifier groups for a normal item,
 * options for a parent item, and a comment where allowed. The item comes from the order state
 * rather than from the props, so the parts shown follow each change there.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import {
  getInProgressItem,
  isInProgressItemPreparationRequired,
  setInProgressItemComment,
} from "ulk-domain/order/items";
import { ItemType } from "ulk-domain/sales-api/contract";
import type { PricedItem } from "ulk-domain/sales-api/contract";
import { ItemPickerModifierGroups } from "../modifiers/ItemPickerModifierGroups.tsx";
import { ItemPickerParentSalesOptions } from "../options/ItemPickerParentSalesOptions.tsx";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ItemModalComment } from "./ItemModalComment.tsx";

interface InProgressItemDetailsProps {
  sellableItem: PricedItem;
  onCommentPromptOpenStateChange: (isOpen: boolean) => void;
}

/** What the guest can choose about an item: modifiers or options, and a comment. */
export const InProgressItemDetails = observer((props: InProgressItemDetailsProps) => {
  const { sellableItem, onCommentPromptOpenStateChange } = props;
  const { config } = useItemPicker();
  const inProgressItem = getInProgressItem();
  // Depends on the settings and on the item in progress, so it can change while the guest is
  // choosing.
  const canComment = config.comments.show && isInProgressItemPreparationRequired();
  // Removes a comment once its field is gone. Otherwise it would stay on the item, where the guest
  // could neither see nor change it. The effect has to stay above the early return, like any hook.
  useEffect(() => {
    if (!canComment && getInProgressItem()?.comment) setInProgressItemComment(undefined);
  }, [canComment]);

  // Everything below needs it.
  if (!inProgressItem) return null;
  const { item, type } = inProgressItem;
  return (
    <>
      {type === ItemType.Normal && item.modifierGroups.length > 0 && (
        <ItemPickerModifierGroups
          baseItem={sellableItem}
          modifierGroups={item.modifierGroups}
          headingLevel="h3"
        />
      )}
      {type === ItemType.ParentSales && <ItemPickerParentSalesOptions headingLevel="h3" />}
      {canComment && (
        <ItemModalComment item={item} onPromptOpenStateChange={onCommentPromptOpenStateChange} />
      )}
    </>
  );
});
InProgressItemDetails.displayName = "InProgressItemDetails";
