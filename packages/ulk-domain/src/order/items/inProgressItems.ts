/*
 * Holds what the guest is customising as a list in the temporary order store, with one entry per
 * copy. The copies are references to a single record: setting the quantity repeats it, and an edit
 * puts a new record in place of all of them. Quantity is the length of the list, and the totals
 * are those of the first entry times that length. Writes go through setInProgressItems, which
 * wraps them in a MobX action.
 */
import { runInAction } from "mobx";
import { multiplyMonetaryValue } from "../../money/money.ts";
import { fail } from "../../records/fail.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { ItemPrice } from "../../sales-api/contract/items.ts";
import type { InProgressItem } from "../../stores/InProgressItem.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getSalesItem } from "../contents/salesItems.ts";
import { getLowestPrice } from "../prices/itemPrices.ts";
import { createInProgressItem } from "./createInProgressItem.ts";
import type { ItemButton } from "./createInProgressItem.ts";

const getInProgressItems = () => stores.orderTemporary.data.inProgressItems;

const setInProgressItems = (items: readonly InProgressItem[]) =>
  runInAction(() => {
    stores.orderTemporary.data.inProgressItems = items;
  });

/** The item that the guest is customising; all copies are one record. */
export const getInProgressItem = () => getInProgressItems()[0];

/** The number of copies. */
export const getInProgressItemQuantity = () => getInProgressItems().length;

/** Replaces every copy. */
export const changeInProgressItem = (item: InProgressItem) => {
  const former = getInProgressItem();
  // Copies are recognised by identity, not by content. An entry that was appended by a separate
  // call to addInProgressItem is another record and stays unchanged.
  setInProgressItems(getInProgressItems().map((one) => (one === former ? item : one)));
};

export const addInProgressItem = (button: ItemButton) =>
  setInProgressItems([...getInProgressItems(), createInProgressItem(button)]);

const createWithLowestPrice = (button: ItemButton, price = getLowestPrice(button.prices)) =>
  createInProgressItem(
    button,
    price ?? fail(`Could not find lowest price for item ${button.itemId}`),
  );

export const addInProgressItemWithLowestPrice = (button: ItemButton, price?: ItemPrice) =>
  setInProgressItems([...getInProgressItems(), createWithLowestPrice(button, price)]);

/** Sets the number of copies, of a new item if there is none. */
export const setInProgressItemQuantity = (
  button: ItemButton,
  quantity: number,
  price?: ItemPrice,
) => {
  // A normal item starts at the given or lowest price. For other types the given price is not
  // used, and createInProgressItem also reports an item that isn't found.
  const create = () => {
    const item = getSalesItem(button.itemId);
    return item?.type === ItemType.Normal
      ? createWithLowestPrice(button, price)
      : createInProgressItem(button);
  };
  // An existing item keeps its choices, and the button and price are then ignored.
  const item = getInProgressItem() ?? create();
  // Quantity 3 gives three references to the same record; 0 empties the list, and the guest's
  // choices go with it.
  setInProgressItems(Array.from({ length: quantity }, () => item));
};

export const setInProgressItemComment = (comment: string | undefined) => {
  const item =
    getInProgressItem() ??
    fail("Cannot update in-progress item comment without an in-progress item.");
  changeInProgressItem({ ...item, comment });
};

/** With false, groups with missing choices are shown as errors from now on. */
export const setInProgressItemInitialValidationDisplay = (initiallyDisplayAsValid: boolean) => {
  const item =
    getInProgressItem() ??
    fail("Cannot set in-progress order item validation state without an in-progress item.");
  // Other item types are left as they are, without an error.
  if (item.type === ItemType.Normal) changeInProgressItem({ ...item, initiallyDisplayAsValid });
};

export const clearInProgressItems = () => setInProgressItems([]);

/** Of all copies. */
const multiplyByCopies = (field: "totalPrice" | "totalSavings") =>
  selector(() => multiplyMonetaryValue(getInProgressItem()?.[field], getInProgressItemQuantity()));

/**
 * Relies on all entries being the same record, as only the first one's total is read.
 */
export const getInProgressItemsTotalPrice = multiplyByCopies("totalPrice");
export const getInProgressItemsTotalSavings = multiplyByCopies("totalSavings");

export const isInProgressItemPreparationRequired = () => {
  const item = getInProgressItem();
  // For a parent item its options decide, not its own flag, which matches how createOptionLines
  // passes on the comment. Without any item the answer is false.
  if (item?.type !== ItemType.ParentSales) return item?.item.isPreparationRequired ?? false;
  return [...item.selectedInProgressItems.values()].some(
    (option) => option.quantity > 0 && option.item.item.isPreparationRequired,
  );
};
