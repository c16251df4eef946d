/*
 * Decides whether an item can be handed over by at least one of the given methods, asking the
 * options of a parent item and the item's own list otherwise.
 */
import { fail } from "../../records/fail.ts";
import type { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import { getSalesItem } from "../items/salesItems.ts";
import { getSellableOptions } from "../items/sellableItems.ts";
import { isDeliveryMethodAllowed } from "./itemDeliveryMethods.ts";

/** A parent item is handed over as one of its options is. */
export const isDeliveryMethodAllowedForItem = (
  itemId: string,
  methods: readonly ItemDeliveryMethod[],
  allowItemsWithoutMethods = false,
) => {
  // An unknown id throws, so that false can only mean that the methods don't fit.
  const item = getSalesItem(itemId) ?? fail(`Cannot find item with ID: '${itemId}'.`);
  return item.type === ItemType.ParentSales
    ? getSellableOptions(item, methods, allowItemsWithoutMethods).length > 0
    : isDeliveryMethodAllowed(item, methods, allowItemsWithoutMethods);
};
