/*
 * Keeps the options chosen for the parent sales item in progress, as a map from item ID to a
 * normal in-progress item with its quantity. Updating and clearing put a new map on a copy of the
 * parent and pass it through withParentSalesTotals before it is stored, so validity and prices
 * follow the choice. The readers add up quantities from that map, and the allowed quantity also
 * takes in what the order already has. They all fail without a parent sales item in progress.
 */
import { fail } from "../../records/fail.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { Item, ItemPrice } from "../../sales-api/contract/items.ts";
import type { ParentSalesInProgressItem } from "../../stores/InProgressItem.ts";
import { getOrderItemCount } from "../contents/orderItems.ts";
import { getItemModifierGroup, getSalesItem } from "../contents/salesItems.ts";
import { isPromotionItemPrice } from "../prices/itemPriceRestrictions.ts";
import { getDefaultPrice, getLowestPrice } from "../prices/itemPrices.ts";
import { getItemPromotionCap, haveSamePromotion } from "../prices/itemPromotions.ts";
import { createNormalInProgressItem } from "./createInProgressItem.ts";
import type { ItemButton } from "./createInProgressItem.ts";
import { changeInProgressItem, getInProgressItem } from "./inProgressItems.ts";
import { withParentSalesTotals } from "./inProgressTotals.ts";

const getParentItem = (task: string): ParentSalesInProgressItem => {
  const item = getInProgressItem();
  return item?.type === ItemType.ParentSales
    ? item
    : fail(`${task} without an in-progress parent sales item.`);
};

const assertNormalItem = (item: Item | undefined, problem: string) => {
  if (!item) return fail(`${problem}. Item does not exist.`);
  if (item.type !== ItemType.Normal)
    return fail(`${problem}. Item type '${item.type}' is not supported.`);
  return item;
};

/** An option is selected with one tap, so it can't have required modifiers. */
const assertNothingRequired = ({ id, modifierGroups }: Item) => {
  // A group that can't be found counts as having no minimum, so it doesn't block the option.
  const isAnyRequired = modifierGroups?.some(
    ({ itemModifierGroupId }) =>
      (getItemModifierGroup(itemModifierGroupId)?.quantityLimit.minimum ?? 0) > 0,
  );
  if (isAnyRequired)
    fail(
      `${id} can't be updated. Required modifiers are not allowed when setting a parent sales item with multiple options.`,
    );
};

const updateTask = "Cannot update in-progress item options";

/** Sets the quantity of an option, at the lowest price that the guest can have. */
export const updateInProgressOption = ({ itemId, prices }: ItemButton, quantity: number) => {
  const parent = getParentItem(updateTask);
  // An item that isn't among the parent's options stays undefined here, so the check below reports
  // it as not existing even if it is on sale by itself.
  const option = parent.item.options?.find((one) => one.itemId === itemId);
  const optionItem = assertNormalItem(
    option && getSalesItem(itemId),
    `Cannot update option item with ID: ${itemId} for parent sales item with ID: (${parent.item.id}`,
  );
  assertNothingRequired(optionItem);
  const item = createNormalInProgressItem(
    optionItem,
    getLowestPrice(prices) ?? getDefaultPrice(prices),
  );
  // Copying the map leaves the stored one untouched until the change is complete. The quantity
  // replaces an earlier one for the same item and isn't added to it. An option set to 0 keeps its
  // entry.
  const selectedInProgressItems = new Map(parent.selectedInProgressItems).set(itemId, {
    item,
    quantity,
    optionItemId: itemId,
  });
  const changed = withParentSalesTotals({ ...parent, selectedInProgressItems });
  changeInProgressItem(changed);
  return changed;
};

export const clearInProgressOptions = () =>
  changeInProgressItem(
    withParentSalesTotals({ ...getParentItem(updateTask), selectedInProgressItems: new Map() }),
  );

const getInProgressOptions = () => getParentItem("Cannot get option").selectedInProgressItems;

const sumQuantities = (isCounted: (price: ItemPrice) => boolean = () => true) =>
  [...getInProgressOptions().values()]
    .filter(({ item }) => isCounted(item.selectedPrice))
    .reduce((sum, { quantity }) => sum + quantity, 0);

export const getInProgressOptionsQuantity = () => sumQuantities();

/** For the input of one option: its quantity, and the maximum with everything else. */
export const getAllowedOptionQuantity = ({ itemId, prices }: ItemButton, maximum: number) => {
  // Called for the check alone: an unknown item, or one that isn't normal, fails before anything
  // is counted.
  assertNormalItem(getSalesItem(itemId), `Cannot get allowed quantity for item with ID: ${itemId}`);
  const option = getInProgressOptions().get(itemId);
  const selectedQuantity = option?.quantity ?? 0;
  // The price with which the option was chosen goes before the lowest one, so that the promotion
  // counted is the one in use.
  const price = option?.item.selectedPrice ?? getLowestPrice(prices);
  // Here 0 stands for no promotion cap, which becomes Infinity below.
  const promotion = price && isPromotionItemPrice(price) ? getItemPromotionCap(price, itemId) : 0;
  // With a maximum of 10, 4 items in the order and 3 options chosen, 2 of them this one, the room
  // is 3 and the result 5. If its promotion allows 4 and all 3 options use it, only 1 is left
  // there, so the result is 3.
  const room = maximum - getInProgressOptionsQuantity() - getOrderItemCount();
  const roomOfPromotion =
    price && promotion > 0
      ? promotion - sumQuantities((other) => haveSamePromotion(price, other))
      : Infinity;
  // The option's own quantity is part of the sums subtracted above, so it is added back. The room
  // can be negative when the order already exceeds the maximum, hence the lower bound of 0.
  return { max: Math.max(0, Math.min(room, roomOfPromotion) + selectedQuantity), selectedQuantity };
};
