/*
 * Tells from the restrictions of an item price which promotion it belongs to. One factory builds
 * the simple predicates, and the check for a percentage off adds the way the discount is
 * calculated.
 */
import { DiscountCalculationType } from "../../sales-api/contract/discounts.ts";
import { ItemPriceRestriction } from "../../sales-api/contract/items.ts";
import type { ItemPrice } from "../../sales-api/contract/items.ts";

/**
 * One matching restriction is enough, so a price with both a discount and a reward passes the
 * predicates of both. A price without restrictions passes none.
 */
const hasAnyOf =
  (...restrictions: ItemPriceRestriction[]) =>
  (price: ItemPrice) =>
    restrictions.some((restriction) => price.restrictions?.includes(restriction));

export const isMemberRewardItemPrice = hasAnyOf(ItemPriceRestriction.MemberReward);
export const isDiscountItemPrice = hasAnyOf(ItemPriceRestriction.Discount);
export const isPromotionItemPrice = hasAnyOf(
  ItemPriceRestriction.Discount,
  ItemPriceRestriction.MemberReward,
);

/** Inherited prices are those of a modifier; they apply if its item has such a price itself. */
export const isInheritedMemberRewardItemPrice = hasAnyOf(
  ItemPriceRestriction.InheritedMemberReward,
);
export const isInheritedDiscountItemPrice = hasAnyOf(ItemPriceRestriction.InheritedDiscount);
export const hasInheritedPriceRestriction = hasAnyOf(
  ItemPriceRestriction.InheritedMemberReward,
  ItemPriceRestriction.InheritedDiscount,
);

/**
 * False for a special price and for a discount without a calculation, so inherited discount prices
 * of modifiers don't apply to such an item.
 */
export const isPercentageOffDiscountItemPrice = (price: ItemPrice) =>
  isDiscountItemPrice(price) &&
  price.discount?.calculation?.type === DiscountCalculationType.PercentageOff;
