import { fail } from "../../records/fail.ts";
import type { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { Item, ItemProfile } from "../../sales-api/contract/items.ts";
import { keepList, selector } from "../../stores/selector.ts";
import { getSalesItem } from "../contents/salesItems.ts";
import { isDeliveryMethodAllowed } from "../deliveries/itemDeliveryMethods.ts";
import type { ItemButton } from "./createInProgressItem.ts";
import { isItemSellable } from "./isItemSellable.ts";

type DeliveryMethods = readonly ItemDeliveryMethod[];
/** A page of a menu. */
export type ItemProfilePage = ItemProfile["pages"][number];
type ItemProfilePages = readonly ItemProfilePage[];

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

// Checked each time, like all prices: a reward may have expired since.

/** What a guest can choose from when they order a parent item. */
export const getSellableOptions = (
  { options }: Item,
  deliveryMethods: DeliveryMethods,
  allowItemsWithoutMethods = false,
) =>
  keepList(
    (options ?? []).filter((option) =>
      isNormalItemSellable(option, deliveryMethods, allowItemsWithoutMethods),
    ),
  );

/** Whether this guest can order the item of a menu button in the app. */
const isItemButtonSellable = (
  button: ItemButton,
  deliveryMethods: DeliveryMethods,
  allowItemsWithoutMethods = false,
) => {
  const item = getSalesItem(button.itemId) ?? fail(`Cannot find item with ID: '${button.itemId}'.`);
  return item.type === ItemType.ParentSales
    ? getSellableOptions(item, deliveryMethods, allowItemsWithoutMethods).length > 0
    : isNormalItemSellable(button, deliveryMethods, allowItemsWithoutMethods);
};

const createPage = selector((page: ItemProfilePage, buttons: ItemProfilePage["buttons"]) => ({
  ...page,
  buttons,
}));

const transformPages = selector(
  (pages: ItemProfilePages, transform: (pages: ItemProfilePages) => ItemProfilePages) =>
    transform(pages),
);

const keepPages = (pages: ItemProfilePages) => pages;

/** The part of the menu that this guest can order; empty pages are left out. */
export const getSellableItemProfilePages = (
  pages: ItemProfilePages,
  deliveryMethods: DeliveryMethods,
  transform = keepPages,
  allowItemsWithoutMethods = false,
) => {
  const sellable = pages.map((page) =>
    createPage(
      page,
      page.buttons.filter((button) =>
        isItemButtonSellable(button, deliveryMethods, allowItemsWithoutMethods),
      ),
    ),
  );
  return transformPages(
    sellable.filter(({ buttons }) => buttons.length > 0),
    transform,
  );
};

/** A parent item has the delivery methods of its options. */
export const isDeliveryMethodAllowedForItem = (
  itemId: string,
  methods: readonly ItemDeliveryMethod[],
  allowItemsWithoutMethods = false,
) => {
  const item = getSalesItem(itemId) ?? fail(`Cannot find item with ID: '${itemId}'.`);
  return item.type === ItemType.ParentSales
    ? getSellableOptions(item, methods, allowItemsWithoutMethods).length > 0
    : isDeliveryMethodAllowed(item, methods, allowItemsWithoutMethods);
};
