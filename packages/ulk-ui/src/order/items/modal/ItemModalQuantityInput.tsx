/*
 * Renders the counter for the copies of the item in progress. The count lives in the order domain,
 * not in component state: each render reads it there, a change writes it back, and the observer
 * wrapper brings the new value to the screen. The same change also triggers the limit warnings.
 */
import { observer } from "mobx-react-lite";
import {
  getAllowedPromotionQuantity,
  getInProgressItem,
  getInProgressItemQuantity,
  getRemainingItemCapacity,
  setInProgressItemQuantity,
} from "ulk-domain/order/items";
import { ItemType } from "ulk-domain/sales-api/contract";
import type { PricedItem } from "ulk-domain/sales-api/contract";
import { NumberInput } from "../../../forms/number/NumberInput.tsx";
import { useDisplayText } from "../../../frame/useUlkContext.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { showItemLimitWarnings } from "./showItemLimitWarnings.ts";

const icons = { plusButtonIconName: "plus", minusButtonIconName: "minus" };

/** The number of copies: as many as the order has room for, and as its price allows. */
export const ItemModalQuantityInput = observer(({ sellableItem }: { sellableItem: PricedItem }) => {
  const { config, displayText } = useItemPicker();
  const texts = useDisplayText();
  const { isUnlimited, minimum, maximum } = config.quantityLimit;
  const copies = getInProgressItemQuantity();
  // With a minimum of 1, a count of 0 leaves the modal without a counter.
  if (copies < minimum) return null;

  const { itemId } = sellableItem;
  const capacity = getRemainingItemCapacity(isUnlimited ? undefined : maximum);
  // An allowance of 0 falls back to the capacity, so a promotion with nothing left doesn't lock
  // the counter: capacity 6 with allowance 2 gives 2, with allowance 0 it gives 6. The limit is
  // therefore 0 only when the capacity is.
  const limit = getAllowedPromotionQuantity(capacity, itemId) || capacity;
  // The quantity is stored before the item is read back, so the warnings use the price selected
  // after the change.
  const change = (quantity: number) => {
    setInProgressItemQuantity(sellableItem, quantity);
    const item = getInProgressItem();
    // Other types of item have no single selected price here; undefined skips the promotion
    // warning.
    const price = item?.type === ItemType.Normal ? item.selectedPrice : undefined;
    showItemLimitWarnings(texts, {
      itemId,
      price,
      quantity,
      isOrderFull: quantity === capacity,
    });
  };
  return (
    <NumberInput
      type={config.quantityInputType}
      icons={icons}
      label={displayText.quantityCounterLabel}
      value={copies}
      min={minimum}
      // Once the copies are in the order, there is less room.
      max={Math.max(limit, copies)}
      disabled={limit === 0}
      onChangeValue={change}
    />
  );
});
ItemModalQuantityInput.displayName = "ItemModalQuantityInput";
