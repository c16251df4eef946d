import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import { showErrorNotification } from "ulk-domain/notifications";
import { getSalesItem } from "ulk-domain/order/contents";
import {
  addInProgressItem,
  addInProgressItemWithLowestPrice,
  clearInProgressItems,
  getItemAvailability,
  getRemainingItemCapacity,
  hasDiscountedPrice,
  hasPromotionPrice,
} from "ulk-domain/order/items";
import type { PricedItem } from "ulk-domain/sales-api/contract";
import { PromotedTag, PromotedTagAlignment } from "../../../basics/promoted-tag/PromotedTag.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { useOrderContextShowtimeId } from "../../context/useOrderContextShowtimeId.ts";
import { ItemDetails } from "../details/ItemDetails.tsx";
import { ItemImage } from "../image/ItemImage.tsx";
import { getItemButtonPriceLabel } from "../labels/itemPriceLabels.ts";
import type { ItemPriceFormat } from "../labels/itemPriceLabels.ts";
import { getItemPromotionLabel } from "../labels/itemPromotionLabels.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { itemPickerErrorId } from "../settings/itemPickerErrorId.ts";
import "./ItemPickerItemButton.css";

const css = cssBlock("wx-item-picker-item-button");

/** Starts an item at the price that the menu shows. */
const startItem = (button: PricedItem) => {
  clearInProgressItems();
  if (hasPromotionPrice(button)) addInProgressItemWithLowestPrice(button);
  else addInProgressItem(button);
};

/** An item on the menu. A tap opens its modal. */
export const ItemPickerItemButton = observer(({ button }: { button: PricedItem }) => {
  const ulk = useUlkContext();
  const { config, displayText, events, cdnOptions, subcomponents } = useItemPicker();
  const { ItemModal } = subcomponents;
  const showtimeId = useOrderContextShowtimeId();
  const item = getSalesItem(button.itemId);
  if (!item) throw new Error(`Cannot find item with ID: ${button.itemId}`);
  const { isAvailable, unavailableReason } = getItemAvailability(item.id, showtimeId);
  const promotionLabel = getItemPromotionLabel(ulk, displayText, button);
  const isDiscounted = isAvailable && hasDiscountedPrice(button);
  const getDisplayPrice = (format: ItemPriceFormat) =>
    getItemButtonPriceLabel(ulk, displayText, button, unavailableReason, format);

  /** Only there while it is needed: a menu has hundreds of buttons. */
  const [modal, setModal] = useState({ isMounted: false, show: false });
  const reportOpen = useEffectEvent(() => events.onItemModalOpen?.());
  const reportClosed = useEffectEvent(() => events.onItemModalClose?.());
  useEffect(() => {
    if (!modal.show) return undefined;
    reportOpen();
    return () => reportClosed();
  }, [modal.show]);

  const openModal = () => {
    const { isUnlimited, maximum } = config.quantityLimit;
    if (!config.readonly) {
      if (getRemainingItemCapacity(isUnlimited ? undefined : maximum) === 0)
        return showErrorNotification({
          id: itemPickerErrorId("order-item-limit-reached"),
          messages: [ulk.displayText.order.itemLimitReachedMessage],
        });
      startItem(button);
    }
    setModal({ isMounted: true, show: true });
    return events.onItemClicked?.(item);
  };

  const { disabled, showPrice, showDescription, showShortDescription, showPromotionLabel } =
    config.itemButton;
  return (
    <li className={css.block()}>
      <button
        type="button"
        className={css.element("button", { disabled: !isAvailable })}
        disabled={disabled || !isAvailable}
        onClick={openModal}
      >
        {/* The name is read out with the details. */}
        <span className={css.element("image-wrapper")} aria-hidden>
          <ItemImage item={item} cdnOptions={cdnOptions.itemThumbnail} />
          <span className={css.element("hover-overlay")}>
            <span className={css.element("hover-label")}>{displayText.itemButtonHoverLabel}</span>
          </span>
        </span>
        <ItemDetails
          item={item}
          nameAs="div"
          showPrice={showPrice}
          showDescription={showDescription}
          showShortDescription={showShortDescription}
          getDisplayPrice={getDisplayPrice}
          priceFormat={{ showDefaultPrice: isDiscounted, applyDiscountedFormat: isDiscounted }}
        />
        {showPromotionLabel && promotionLabel && (
          <PromotedTag
            className={css.element("promoted-tag")}
            label={promotionLabel}
            alignment={PromotedTagAlignment.Left}
          />
        )}
      </button>
      {modal.isMounted && (
        <ItemModal
          item={item}
          sellableItem={button}
          show={modal.show}
          onClose={() => setModal({ isMounted: true, show: false })}
          onAfterClose={() => setModal({ isMounted: false, show: false })}
          getDisplayPrice={getDisplayPrice}
          promotionLabel={promotionLabel}
        />
      )}
    </li>
  );
});
ItemPickerItemButton.displayName = "ItemPickerItemButton";
