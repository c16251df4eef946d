/*
 * Lists the modifiers of one group as options that write straight to the item in progress. The
 * group's quantity limit decides how each modifier is chosen, and the base item influences what it
 * costs. Availability is looked up for the showtime of the order context, both to sort the list
 * and to disable single options. Since choices are stored as they are made, there is no separate
 * step to confirm them.
 */
import { observer } from "mobx-react-lite";
import { useId } from "react";
import { getSalesItem } from "ulk-domain/order/contents";
import {
  getAllowedModifierQuantity,
  getItemAvailability,
  getModifierPriceForButton,
  sortItemButtonsByAvailability,
  updateInProgressModifier,
} from "ulk-domain/order/items";
import { hasInheritedPriceRestriction } from "ulk-domain/order/prices";
import { isZeroMonetaryValue } from "ulk-domain/money";
import type { ItemModifierGroup, ItemPrice, PricedItem } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import type { UlkContextValue } from "../../../frame/useUlkContext.ts";
import { useOrderContextShowtimeId } from "../../context/useOrderContextShowtimeId.ts";
import { formatItemPrice, getUnavailableLabel } from "../labels/itemPriceLabels.ts";
import { ItemPickerItemOption } from "../options/ItemPickerItemOption.tsx";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ModifierOptionInputType } from "../settings/itemPickerSettings.ts";
import "./ItemPickerModifierGroup.css";

interface ItemPickerModifierGroupProps {
  baseItem: PricedItem;
  group: ItemModifierGroup;
}

const css = cssBlock("wx-item-picker-modifier-group");

/** Modifiers that cost nothing say nothing. */
const getPriceLabel = (ulk: UlkContextValue, price: ItemPrice) => {
  // Zero is left out only when it is the ordinary price. A modifier brought down to zero by an
  // inherited price restriction still gets a label, so the guest can see the reduction.
  const isLowered = hasInheritedPriceRestriction(price);
  if (!isLowered && isZeroMonetaryValue(price.price)) return undefined;
  return formatItemPrice(ulk, price.price, isLowered);
};

interface ModifierProps extends ItemPickerModifierGroupProps {
  modifier: PricedItem;
  groupName: string;
}

const Modifier = observer(({ baseItem, group, modifier, groupName }: ModifierProps) => {
  const ulk = useUlkContext();
  const { config } = useItemPicker();
  const showtimeId = useOrderContextShowtimeId();
  const { itemId } = modifier;
  const item = getSalesItem(itemId);
  // A group that refers to an item missing from the sales data is a data error, and stops
  // rendering instead of silently dropping a choice.
  if (!item) throw new Error(`Cannot find modifier item with ID: ${itemId}`);
  const { isAvailable, unavailableReason } = getItemAvailability(itemId, showtimeId);
  // The same price is shown on the option and stored with the choice, so the two can't differ.
  const price = getModifierPriceForButton(baseItem, modifier);
  const { quantityLimit } = group;
  // With a maximum of 1, the options become radio buttons; with a maximum of 3, or no limit, each
  // gets its own counter. The maximum is ignored when the group is unlimited. A radio choice can
  // be taken back only if the minimum is 0, since otherwise the guest could leave a required group
  // empty again.
  const isOnlyOne = !quantityLimit.isUnlimited && quantityLimit.maximum === 1;
  return (
    <ItemPickerItemOption
      item={item}
      groupName={groupName}
      quantityInputType={isOnlyOne ? ModifierOptionInputType.Radio : ModifierOptionInputType.Number}
      canBeRemoved={quantityLimit.minimum === 0}
      showImage={config.normalItemModifiers.showImages}
      allowedQuantity={getAllowedModifierQuantity(group, itemId)}
      onQuantityUpdate={(quantity) =>
        updateInProgressModifier(group.id, quantityLimit, quantity, itemId, price)
      }
      formattedOptionPrice={
        isAvailable
          ? getPriceLabel(ulk, price)
          : getUnavailableLabel(ulk, itemId, unavailableReason)
      }
      disabled={!isAvailable}
    />
  );
});
Modifier.displayName = "Modifier";

/** What can be chosen in a group, such as the seasonings of popcorn. */
export const ItemPickerModifierGroup = observer((props: ItemPickerModifierGroupProps) => {
  // Radio buttons with the same name exclude each other across the page, so every rendered group
  // needs a name of its own. A fixed name would let a choice in one group undo that in another.
  const groupName = useId();
  const showtimeId = useOrderContextShowtimeId();
  return (
    <ul className={css.block()}>
      {sortItemButtonsByAvailability(props.group.modifiers, showtimeId).map((modifier) => (
        <Modifier key={modifier.itemId} {...props} modifier={modifier} groupName={groupName} />
      ))}
    </ul>
  );
});
ItemPickerModifierGroup.displayName = "ItemPickerModifierGroup";
