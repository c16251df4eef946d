import type { Item, ItemPrice, ItemType } from "../sales-api/contract/items.ts";
import type { MonetaryValue } from "../sales-api/contract/shared.ts";

interface Totals {
  totalPrice: MonetaryValue;
  totalSavings: MonetaryValue;
}

export interface InProgressItemModifier extends Totals {
  itemId: string;
  quantity: number;
  /** Units that the group includes in the price of the item. */
  freeQuantity: number;
  selectedPrice: ItemPrice;
}

export interface InProgressItemModifierGroup extends Totals {
  itemModifierGroupId: string;
  selectedQuantity: number;
  minimumReached: boolean;
  maximumReached: boolean;
  maximumExceeded: boolean;
  modifiers: InProgressItemModifier[];
}

/** Totals are those of one copy. */
interface CommonFields extends Totals {
  id: string;
  item: Item;
  isValid: boolean;
  comment?: string;
  /** The reward or discount behind the selected price. */
  rewardId?: string;
  discountId?: string;
}

export interface NormalInProgressItem extends CommonFields {
  type: typeof ItemType.Normal;
  selectedPrice: ItemPrice;
  /** While it is true, a group with missing choices isn't shown as an error. */
  initiallyDisplayAsValid: boolean;
  /** In the order in which the item lists them. */
  modifierGroups: InProgressItemModifierGroup[];
}

interface InProgressOption {
  optionItemId: string;
  item: NormalInProgressItem;
  quantity: number;
}

export interface ParentSalesInProgressItem extends CommonFields {
  type: typeof ItemType.ParentSales;
  /** By the item id of the option. */
  selectedInProgressItems: ReadonlyMap<string, InProgressOption>;
}

export interface WeightBasedInProgressItem extends CommonFields {
  type: typeof ItemType.WeightBased;
  selectedPrice: ItemPrice;
  /** In the unit of the item. */
  weight: number;
}

/** An item that the guest is customising, before it is added to the order. */
export type InProgressItem =
  | NormalInProgressItem
  | ParentSalesInProgressItem
  | WeightBasedInProgressItem;
