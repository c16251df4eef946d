/*
 * Offers the sellable variants of the parent item in progress, and stores the chosen quantities in
 * that parent. The list is derived from the parent and the delivery methods, then sorted by
 * availability for the showtime. Each option reads its allowance from the shared state and writes
 * changes back there, then checks the limits against the order as a whole. It may only be rendered
 * while a parent sales item is in progress.
 */
import { observer } from "mobx-react-lite";
import { useId } from "react";
import { getOrderItemCount, getSalesItem } from "ulk-domain/order/contents";
import {
  clearInProgressOptions,
  getAllowedOptionQuantity,
  getInProgressItem,
  getInProgressOptionsQuantity,
  getItemAvailability,
  getMaximumItemCount,
  getSellableOptions,
  hasDiscountedPrice,
  sortItemButtonsByAvailability,
  updateInProgressOption,
} from "ulk-domain/order/items";
import { ItemType } from "ulk-domain/sales-api/contract";
import type { PricedItem } from "ulk-domain/sales-api/contract";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import type { HeadingLevel } from "../../../frame/vocabulary.ts";
import { useAvailableItemDeliveryMethods } from "../../context/StandardOrderContextValue.ts";
import { useOrderContextShowtimeId } from "../../context/useOrderContextShowtimeId.ts";
import { getItemButtonPriceLabel } from "../labels/itemPriceLabels.ts";
import { getItemPromotionLabel } from "../labels/itemPromotionLabels.ts";
import { showItemLimitWarnings } from "../modal/showItemLimitWarnings.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ModifierOptionInputType } from "../settings/itemPickerSettings.ts";
import { ItemPickerItemOption } from "./ItemPickerItemOption.tsx";
import "./ItemPickerParentSalesOptions.css";

const css = cssBlock("wx-item-picker-parent-sales-options");

interface ParentSalesOptionProps {
  option: PricedItem;
  groupName: string;
}

/**
 * Shows one variant, and stores its quantity under its item id in the parent.
 */
const ParentSalesOption = observer(({ option, groupName }: ParentSalesOptionProps) => {
  const ulk = useUlkContext();
  const { config, displayText } = useItemPicker();
  const { showImages, quantityInputType } = config.parentSalesItemOptions;
  const { isUnlimited, maximum } = config.quantityLimit;
  // A cap on the whole order, not on this option; what is already in the order counts towards it.
  const cap = getMaximumItemCount(isUnlimited ? undefined : maximum);
  const showtimeId = useOrderContextShowtimeId();
  const { itemId } = option;
  const item = getSalesItem(itemId);
  // An option without a matching sales item can't be shown, as its name and image come from there.
  if (!item) throw new Error(`Cannot render options for option item with ID: ${itemId}`);
  const { isAvailable, unavailableReason } = getItemAvailability(itemId, showtimeId);

  const update = (quantity: number) => {
    // Radio buttons allow one variant, so the earlier choice is dropped before the new one is
    // stored. Clearing afterwards would remove the new choice as well. With counters, several
    // variants can be chosen side by side.
    if (quantityInputType === ModifierOptionInputType.Radio) clearInProgressOptions();
    const parent = updateInProgressOption(option, quantity);
    // Both values are read after the update, so they include the new quantity. With a cap of 10, 7
    // items in the order and 3 in progress, the order counts as full. If the option is no longer
    // among the selected ones, its price is undefined and only the check for a full order remains.
    showItemLimitWarnings(ulk.displayText, {
      itemId,
      price: parent.selectedInProgressItems.get(itemId)?.item.selectedPrice,
      quantity,
      isOrderFull: getInProgressOptionsQuantity() + getOrderItemCount() >= cap,
    });
  };
  // Leaves out canBeRemoved, so tapping a selected radio button again doesn't clear the size. The
  // reason for being unavailable goes to the price label, which takes the place of a separate
  // message.
  return (
    <ItemPickerItemOption
      item={item}
      groupName={groupName}
      quantityInputType={quantityInputType}
      showImage={showImages}
      allowedQuantity={getAllowedOptionQuantity(option, cap)}
      onQuantityUpdate={update}
      formattedOptionPrice={getItemButtonPriceLabel(ulk, displayText, option, unavailableReason, {
        applyDiscountedFormat: hasDiscountedPrice(option),
      })}
      promotionLabel={getItemPromotionLabel(ulk, displayText, option)}
      disabled={!isAvailable}
    />
  );
});
ParentSalesOption.displayName = "ParentSalesOption";

/** The sizes or flavours in which an item is sold. */
export const ItemPickerParentSalesOptions = observer(
  ({ headingLevel }: { headingLevel: HeadingLevel }) => {
    const { i18n } = useUlkContext();
    const { config, displayText } = useItemPicker();
    const { defaultItemDeliveryMethods, showItemsWithNoDeliveryMethods } =
      config.itemDeliveryMethods;
    const deliveryMethods = useAvailableItemDeliveryMethods(defaultItemDeliveryMethods);
    const showtimeId = useOrderContextShowtimeId();
    // One name for all variants, so that their radio buttons exclude each other.
    const groupName = useId();
    const parent = getInProgressItem();
    // Narrows the type as well: only a parent sales item has the options and the prompt used
    // below.
    if (parent?.type !== ItemType.ParentSales)
      throw new Error("Cannot render options without an in-progress parent sales item.");

    // Uses the delivery methods of the order context; the setting says whether items without any
    // are offered too.
    const options = getSellableOptions(
      parent.item,
      deliveryMethods,
      showItemsWithNoDeliveryMethods,
    );
    // The item's own prompt goes first, and the configured default fills in when it has none.
    return (
      <div className={css.block()}>
        <Heading level={headingLevel} className={css.element("prompt-text")}>
          {i18n.translatable(parent.item.promptText) ||
            displayText.parentSalesItemDefaultPromptText}
        </Heading>
        <ul className={css.element("options")}>
          {sortItemButtonsByAvailability(options, showtimeId).map((option) => (
            <ParentSalesOption key={option.itemId} option={option} groupName={groupName} />
          ))}
        </ul>
      </div>
    );
  },
);
ItemPickerParentSalesOptions.displayName = "ItemPickerParentSalesOptions";
