import { ItemType } from "../../sales-api/contract/items.ts";
import type { Item } from "../../sales-api/contract/items.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { getOfOffer, offerKey } from "../../stores/Offer.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getMenuPlace, getOrderCinema } from "../lifecycle/menuPlace.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

const getLoadedItem = (itemId: string) =>
  getOfOffer(stores.salesData.data.itemsByOffer, getMenuPlace(), itemId);

/** Whether a recipe has nothing to choose. */
const isSimpleRecipe = ({ type, components }: Item) =>
  type === ItemType.Recipe &&
  (components ?? []).every(({ itemId, isModifiable }) => {
    const component = getLoadedItem(itemId);
    // One that isn't there could need a choice.
    return (
      !isModifiable && component?.type === ItemType.Normal && !component.modifierGroups?.length
    );
  });

/** An item as it is sold now where the guest orders: simple recipes are sold like any normal item. */
export const getSalesItem = selector((itemId: string): Item | undefined => {
  const item = getLoadedItem(itemId);
  return item && isSimpleRecipe(item) ? { ...item, type: ItemType.Normal } : item;
});

/** As stored with the order: it may no longer be sold. */
export const getOrderRelatedItem = (itemId: string) =>
  getOfOffer(stores.order.data.itemsByOffer, getOrderCinema(), itemId) ?? getSalesItem(itemId);

export const getItemModifierGroup = (itemModifierGroupId: string) =>
  getOfOffer(stores.salesData.data.itemModifierGroupsByOffer, getMenuPlace(), itemModifierGroupId);

/** The menu of a place, once it is loaded. */
export const getSiteItemProfile = (place: Partial<OrderPlace>) =>
  getLastPayload(stores.salesData.data.siteItemProfilesByQuery.get(offerKey(place)));
