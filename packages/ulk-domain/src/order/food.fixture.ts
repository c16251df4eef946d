/*
 * Lets tests order food in a few calls that go through the same functions for items in progress,
 * modifiers and deliveries as the rest of the package. The calls build on each other:
 * beginFoodOrder loads the menu and creates the order, chooseFood adds lines to it, and pickUpFood
 * assigns a delivery to the lines that are there by then.
 */
import { ItemType } from "../sales-api/contract/items.ts";
import { getOrderItems } from "./contents/orderItems.ts";
import { getItemModifierGroup, getSalesItem, getSiteItemProfile } from "./contents/salesItems.ts";
import { setOrderItemDeliveries, setOrderItemDelivery } from "./deliveries/chooseDeliveries.ts";
import { getModifierPriceForButton } from "./items/buttonPrices.ts";
import { addInProgressItemsToOrder } from "./items/editOrderItems.ts";
import {
  addInProgressItem,
  addInProgressItemWithLowestPrice,
  clearInProgressItems,
  setInProgressItemQuantity,
} from "./items/inProgressItems.ts";
import { updateInProgressModifier } from "./items/inProgressModifiers.ts";
import { updateInProgressOption } from "./items/inProgressOptions.ts";
import { loadSiteMenu } from "./items/siteMenu.ts";
import { createStandardOrder } from "./lifecycle/createOrder.ts";
import { getMenuPlace } from "./lifecycle/menuPlace.ts";

/** Creates an empty order at a cinema whose menu is loaded. */
export const beginFoodOrder = async (siteId = "hafenspeicher") => {
  const place = { siteId };
  await loadSiteMenu(place);
  return createStandardOrder(place);
};

/** Selects an item with these extras or options. A repeated one counts several times. */
export const chooseFood = (itemId: string, extras: string[] = [], copies = 1) => {
  const pages = getSiteItemProfile(getMenuPlace())?.pages ?? [];
  const button = pages.flatMap(({ buttons }) => buttons).find((one) => one.itemId === itemId);
  const item = getSalesItem(itemId);
  // Throwing here makes a mistyped id fail at once, not as a puzzling result later in the test.
  if (!button || !item) throw new Error(`"${itemId}" is not on the menu.`);
  const isNormal = item.type === ItemType.Normal;
  if (isNormal) addInProgressItemWithLowestPrice(button);
  else addInProgressItem(button);

  const groups = item.modifierGroups.map((group) =>
    getItemModifierGroup(group.itemModifierGroupId),
  );
  // The set visits each extra once and the count gives its quantity: ["a", "a", "b"] sets a to 2
  // and b to 1.
  for (const extra of new Set(extras)) {
    const quantity = extras.filter((one) => one === extra).length;
    const isExtra = (one: { itemId: string }) => one.itemId === extra;
    // The first group that contains the extra is used, even if a later one has it as well.
    const group = groups.find((one) => one?.modifiers.some(isExtra));
    const modifier = group?.modifiers.find(isExtra);
    const option = item.options?.find(isExtra);
    // An id that is both an option and a modifier is treated as an option.
    if (option) updateInProgressOption(option, quantity);
    else if (group && modifier)
      updateInProgressModifier(
        group.id,
        group.quantityLimit,
        quantity,
        extra,
        getModifierPriceForButton(button, modifier),
      );
    else throw new Error(`"${itemId}" can't have "${extra}".`);
  }
  setInProgressItemQuantity(button, copies);
  const lines = addInProgressItemsToOrder();
  // Leaves nothing in progress that the next call would add again.
  clearInProgressItems();
  return lines;
};

/** Selects pickup, with preparation on request, for the items that need any. */
export const pickUpFood = () => {
  setOrderItemDeliveries([
    { id: "pickup", method: "ServiceAreaPickup", schedule: { type: "OnRequest" } },
  ]);
  // Lines added after this call get no delivery from it, so it belongs after the last chooseFood.
  // Items without preparation are left as they are.
  for (const { id, itemId } of getOrderItems())
    if (getSalesItem(itemId)?.isPreparationRequired) setOrderItemDelivery(id, "pickup");
};
