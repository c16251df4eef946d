import { fail } from "../../records/fail.ts";
import type { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { Item, ItemProfile } from "../../sales-api/contract/items.ts";
import { selector } from "../../stores/selector.ts";
import { isItemSellable } from "../prices/isItemSellable.ts";
import type { ItemButton } from "./createInProgressItem.ts";
import { getSalesItem } from "./salesItems.ts";

type DeliveryMethods = readonly ItemDeliveryMethod[];
type ItemProfilePages = readonly ItemProfile["pages"][number][];

const isNormalItemSellable = (
  { itemId, prices }: ItemButton,
  deliveryMethods: DeliveryMethods,
  allowItemsWithoutMethods: boolean,
) => {
  const item = getSalesItem(itemId) ?? fail(`Cannot find item with ID: '${itemId}'.`);
  return (
    item.type === ItemType.Normal &&
    isItemSellable(item, prices, deliveryMethods, allowItemsWithoutMethods)
  );
};

/** What a guest can choose from when they order a parent item. */
export const getSellableOptions = selector(
  (parentItem: Item, deliveryMethods: DeliveryMethods, allowItemsWithoutMethods: boolean = false) =>
    (parentItem.options ?? []).filter((option) =>
      isNormalItemSellable(option, deliveryMethods, allowItemsWithoutMethods),
    ),
);

/** Whether a button of the menu is for something that can be ordered from afar, by this guest. */
export const isItemButtonSellable = (
  button: ItemButton,
  deliveryMethods: DeliveryMethods,
  allowItemsWithoutMethods: boolean = false,
) => {
  const item = getSalesItem(button.itemId) ?? fail(`Cannot find item with ID: '${button.itemId}'.`);
  return item.type === ItemType.ParentSales
    ? getSellableOptions(item, deliveryMethods, allowItemsWithoutMethods).length > 0
    : isNormalItemSellable(button, deliveryMethods, allowItemsWithoutMethods);
};

/** The menu as this guest can order from it; pages without anything are left out. */
export const getSellableItemProfilePages = selector(
  (
    pages: ItemProfilePages,
    deliveryMethods: DeliveryMethods,
    transform: (pages: ItemProfilePages) => ItemProfilePages = (same) => same,
    allowItemsWithoutMethods: boolean = false,
  ) =>
    transform(
      pages
        .map((page) => ({
          ...page,
          buttons: page.buttons.filter((button) =>
            isItemButtonSellable(button, deliveryMethods, allowItemsWithoutMethods),
          ),
        }))
        .filter(({ buttons }) => buttons.length > 0),
    ),
);
