/*
 * Decides whether an item is offered to the current guest. Its restrictions are checked first,
 * then its default price, then its delivery methods, and the first failure ends the check.
 */
import { warnOnce } from "../../logger/warnOnce.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import type { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import type { Item, ItemPrice, ItemRestriction } from "../../sales-api/contract/items.ts";
import { isDeliveryMethodAllowed } from "../deliveries/itemDeliveryMethods.ts";
import { getDefaultPrice, isItemPriceSellable } from "../prices/itemPrices.ts";

/**
 * The Record type demands a rule for each restriction in the contract, so a new one there doesn't
 * compile until it has a rule here.
 */
const restrictionRules: Record<ItemRestriction, () => boolean> = {
  Member: isMemberSignedIn,
  // The item stays on the menu, which shows from when it can be ordered.
  AvailableHours: () => true,
};

/**
 * A restriction without a rule hides the item and leaves a warning, rather than selling something
 * whose condition isn't understood.
 */
const isMet = (itemId: string, restriction: ItemRestriction) => {
  const rule = (restrictionRules as Partial<typeof restrictionRules>)[restriction];
  if (!rule) warnOnce(`Cannot sell item '${itemId}' with unknown restriction '${restriction}'.`);
  return rule?.() ?? false;
};

/** Whether an item with these prices is on this guest's menu. */
export const isItemSellable = (
  item: Item,
  prices: readonly ItemPrice[],
  deliveryMethods: readonly ItemDeliveryMethod[],
  allowItemsWithoutMethods = false,
) =>
  (item.restrictions ?? []).every((restriction) => isMet(item.id, restriction)) &&
  isItemPriceSellable(getDefaultPrice(prices)) &&
  isDeliveryMethodAllowed(item, deliveryMethods, allowItemsWithoutMethods);
