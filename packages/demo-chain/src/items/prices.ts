/*
 * Makes the price rows of items and extras. The ordinary row comes first and has no promotion id,
 * and each reward or discount adds a row marked with its own id. Order lines find their row by
 * these ids, so a promotion without a row can't be used for that item.
 */
import type { ItemPrice, ItemPriceRestriction } from "ulk-domain/sales-api/contract";
import { price } from "../chain/money.ts";
import { rewardsById } from "../members/rewards.ts";
import type { RewardId } from "../members/rewards.ts";
import { reduce } from "../tickets/reduce.ts";
import { itemDiscounts } from "./discounts.ts";
import type { DiscountId } from "./discounts.ts";

/** Tax on food and goods, in percent. */
const itemTax = 19;

/**
 * Weighed goods and parcel fees use this too, which keeps them at the same tax rate.
 */
export const priceOfItem = (amount: number) => price(amount, itemTax);

const ordinaryPrice = (amount: number): ItemPrice => ({
  price: priceOfItem(amount),
  isDefault: true,
  restrictions: [],
});

const rewardPrice = (
  amount: number,
  rewardId: RewardId,
  restriction: ItemPriceRestriction,
): ItemPrice => {
  // A reward without a calculation leaves the price as it is. The row has no discount, so an order
  // line shows nothing saved for it.
  const calculation = rewardsById.get(rewardId)?.discountCalculation;
  const before = priceOfItem(amount);
  return {
    price: calculation ? reduce(before, calculation).price : before,
    isDefault: false,
    restrictions: [restriction],
    rewardId,
  };
};

const discountPrice = (
  amount: number,
  discountId: DiscountId,
  restriction: ItemPriceRestriction,
): ItemPrice => {
  const { calculation } = itemDiscounts[discountId];
  // The saved amount is kept in the row, because order lines add it up separately from the price.
  const { price: reduced, amountSaved } = reduce(priceOfItem(amount), calculation);
  return {
    price: reduced,
    isDefault: false,
    restrictions: [restriction],
    discountId,
    discount: { amountSaved, calculation },
  };
};

/** All prices of an item that is ordered by itself. */
export const pricesOfItem = (
  amount: number,
  { rewards = [], discounts = [] }: { rewards?: RewardId[]; discounts?: DiscountId[] },
): ItemPrice[] => [
  ordinaryPrice(amount),
  ...rewards.map((id) => rewardPrice(amount, id, "MemberReward")),
  ...discounts.map((id) => discountPrice(amount, id, "Discount")),
];

/** All prices of an extra, some of which depend on how the item itself is paid for. */
export const pricesOfExtra = (
  amount: number,
  inherits?: { reward: RewardId } | { discount: DiscountId },
): ItemPrice[] => {
  // A free extra has nothing to reduce, so it gets no inherited row, and an order with a promotion
  // falls back to the ordinary one.
  if (!inherits || amount === 0) return [ordinaryPrice(amount)];
  const inherited =
    "reward" in inherits
      ? rewardPrice(amount, inherits.reward, "InheritedMemberReward")
      : discountPrice(amount, inherits.discount, "InheritedDiscount");
  return [ordinaryPrice(amount), inherited];
};
