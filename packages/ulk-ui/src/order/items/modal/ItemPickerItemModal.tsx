/*
 * Shows one item in a modal and ties the life of the item in progress to it. The item must be in
 * progress before the modal mounts: the details and the footer work on that shared item, and a
 * modal that can order closes itself when there is none. Adding to the order also ends in onClose,
 * and unmounting clears what is left. In readonly mode only the picture and the description side
 * remain, and the shared item is left alone.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import {
  clearInProgressItems,
  getInProgressItem,
  hasDiscountedPrice,
} from "ulk-domain/order/items";
import { ItemType } from "ulk-domain/sales-api/contract";
import { Modal } from "../../../basics/modal/Modal.tsx";
import { VisuallyHidden } from "../../../basics/visually-hidden/VisuallyHidden.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { ItemDetails } from "../details/ItemDetails.tsx";
import { ItemImage } from "../image/ItemImage.tsx";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import type { ItemModalSlotProps } from "../settings/itemPickerSettings.ts";
import { InProgressItemDetails } from "./InProgressItemDetails.tsx";
import { ItemModalFooter } from "./ItemModalFooter.tsx";
import { useAddToCart } from "./useAddToCart.ts";
import "../../../basics/modal/pictureModal.css";
import "./ItemPickerItemModal.css";

const css = cssBlock("wx-item-modal");

/** Clears the item in progress with the modal that shows it. */
const useClearedInProgressItem = (isEnabled: boolean) => {
  // The id is remembered when the effect starts and compared on cleanup. If another item has been
  // started by then, the ids differ and the newer one is kept.
  useEffect(() => {
    const id = getInProgressItem()?.id;
    return () => {
      if (isEnabled && getInProgressItem()?.id === id) clearInProgressItems();
    };
  }, [isEnabled]);
};

/** One item of the menu, where the guest says how they want it and how many. */
export const ItemPickerItemModal = observer((props: ItemModalSlotProps) => {
  const { item, sellableItem, show, onClose, onAfterClose, getDisplayPrice, promotionLabel } =
    props;
  const { config, assets, cdnOptions } = useItemPicker();
  const i18n = useI18n();
  // While the comment prompt is open, the modal gets no onClose and can't be closed, so dismissing
  // the prompt can't take the item with it.
  const [isCommentOpen, setIsCommentOpen] = useState(false);
  const addToCart = useAddToCart(item, onClose);
  const canOrder = !config.readonly;
  useClearedInProgressItem(canOrder);

  // The order may end while the modal is open, and takes the item with it.
  const isGone = canOrder && !getInProgressItem();
  // An effect event sees the latest show and onClose without being a dependency, so the effect
  // runs when isGone changes and not whenever the parent passes a new callback.
  const closeIfGone = useEffectEvent(() => {
    // A modal that is already closing has show set to false and must not report its closing again.
    if (isGone && show) onClose();
  });
  useEffect(() => closeIfGone(), [isGone]);

  const isDiscounted = hasDiscountedPrice(sellableItem);
  return (
    <Modal
      show={show}
      onClose={isCommentOpen ? undefined : onClose}
      canBeClosed={!isCommentOpen}
      onAfterClose={onAfterClose}
      className={css.block({}, "wx-item-picker-item-modal wx-picture-modal")}
      // The picture takes its place.
      heading={<VisuallyHidden as="span">{i18n.translatable(item.name)}</VisuallyHidden>}
      closeButtonIconName={assets.closeModalButtonIconName}
      footer={
        canOrder && (
          <ItemModalFooter item={item} sellableItem={sellableItem} onAddToCart={addToCart} />
        )
      }
    >
      <div className={css.element("backdrop-image", {}, "wx-picture-modal__picture")}>
        <ItemImage item={item} cdnOptions={cdnOptions.itemImage} promotedLabel={promotionLabel} />
      </div>
      <ItemDetails
        item={item}
        nameAs="h2"
        showDescription
        showPrice={item.type === ItemType.Normal}
        getDisplayPrice={getDisplayPrice}
        priceFormat={{ applyDiscountedFormat: isDiscounted }}
      />
      {canOrder && (
        <InProgressItemDetails
          sellableItem={sellableItem}
          onCommentPromptOpenStateChange={setIsCommentOpen}
        />
      )}
    </Modal>
  );
});
ItemPickerItemModal.displayName = "ItemPickerItemModal";
