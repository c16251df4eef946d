/*
 * Answers how far a promotion reaches, as a number for the normal item in progress or as a yes or
 * no for a given price and quantity.
 */
import { ItemType } from "../../sales-api/contract/items.ts";
import type { ItemPrice } from "../../sales-api/contract/items.ts";
import { isPromotionItemPrice } from "../prices/itemPriceRestrictions.ts";
import { getItemPromotionCap } from "../prices/itemPromotions.ts";
import { getInProgressItem } from "./inProgressItems.ts";

/** How many copies the discount or reward of the chosen price allows; 0 when it has neither. */
export const getAllowedPromotionQuantity = (
  maximum: number,
  itemId: string,
  includeSelected = false,
) => {
  const item = getInProgressItem();
  return item?.type === ItemType.Normal && isPromotionItemPrice(item.selectedPrice)
    ? Math.min(maximum, getItemPromotionCap(item.selectedPrice, itemId, includeSelected))
    : 0;
};

/**
 * With a cap of 2, a quantity of 2 has reached it and 1 hasn't. A price without a promotion never
 * does. Note that includeSelected defaults to true here, but to false above.
 */
export const isPromotionLimitReached = (
  itemId: string,
  price: ItemPrice,
  quantity: number,
  includeSelected = true,
) => isPromotionItemPrice(price) && quantity >= getItemPromotionCap(price, itemId, includeSelected);
