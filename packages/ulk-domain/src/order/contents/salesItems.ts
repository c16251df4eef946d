import { fail } from "../../records/fail.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { Item } from "../../sales-api/contract/items.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { orderPlaceKey } from "../lifecycle/OrderPlace.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

const getLoadedItem = (itemId: string) =>
  getLastPayload(stores.salesData.data.itemsById.get(itemId));

/** Whether a recipe has nothing to choose. */
const isSimpleRecipe = ({ type, components }: Item) =>
  type === ItemType.Recipe &&
  (components ?? []).every(({ itemId, isModifiable }) => {
    const component = getLoadedItem(itemId) ?? fail(`Cannot find item with ID: '${itemId}'.`);
    return !isModifiable && component.type === ItemType.Normal && !component.modifierGroups?.length;
  });

/** An item as it is sold now: simple recipes are sold like any normal item. */
export const getSalesItem = selector((itemId: string): Item | undefined => {
  const item = getLoadedItem(itemId);
  return item && isSimpleRecipe(item) ? { ...item, type: ItemType.Normal } : item;
});

/** As stored with the order: it may no longer be sold. */
export const getOrderRelatedItem = (itemId: string) =>
  getLastPayload(stores.order.data.itemsById.get(itemId)) ?? getSalesItem(itemId);

export const getItemModifierGroup = (itemModifierGroupId: string) =>
  getLastPayload(stores.salesData.data.itemModifierGroupsById.get(itemModifierGroupId));

/** The menu of a place, once it is loaded. */
export const getSiteItemProfile = (place: OrderPlace) =>
  getLastPayload(stores.salesData.data.siteItemProfilesByQuery.get(orderPlaceKey(place)));
