import { DiscountRestriction } from "../../sales-api/contract/discounts.ts";
import type { Discount } from "../../sales-api/contract/discounts.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { countDiscountLines, getOrderEntityMaximum } from "./orderEntities.ts";
import type { OrderEntity } from "./orderEntities.ts";
import {
  getEarliestRewardExpiry,
  getRewardAvailableQuantity,
  getUsableRewards,
  isRewardQuantityLimited,
} from "./rewards.ts";

const getDiscount = (discountId: string) =>
  getLastPayload(stores.salesData.data.discountsById.get(discountId));

/** The rewards of which members need one for the discount; undefined if it needs none. */
export const getRequiredRewardIds = (discountId: string | null | undefined) => {
  const discount = discountId ? getDiscount(discountId) : undefined;
  return discount?.restrictions?.includes(DiscountRestriction.MemberReward)
    ? (discount.rewardIds ?? [])
    : undefined;
};

/** Undefined if the server doesn't list the discount. */
export const isDiscountAvailable = (discountId: string) =>
  getLastPayload(stores.salesData.data.discountAvailabilitiesByDiscountId)?.[discountId]
    ?.isAvailable;

/** How many lines each kind of restriction allows. One that isn't listed allows none. */
const limitsByRestriction: Partial<Record<DiscountRestriction, (discount: Discount) => number>> = {
  Availability: ({ id }) => (isDiscountAvailable(id) ? Infinity : 0),
  MemberReward: ({ rewardIds }) => getRewardAvailableQuantity(rewardIds ?? []),
};

/** How many lines of an order can have the discount. */
export const getDiscountQuantityLimit = (discountId: string, entity: OrderEntity) => {
  const discount = getDiscount(discountId);
  if (!discount) return 0;
  const limits = (discount.restrictions ?? []).map(
    (restriction) => limitsByRestriction[restriction]?.(discount) ?? 0,
  );
  return Math.min(getOrderEntityMaximum(entity), ...limits);
};

/** How many more lines of the order in progress can have it. */
export const getRemainingDiscountQuantity = (discountId: string, entity: OrderEntity) =>
  Math.max(
    0,
    getDiscountQuantityLimit(discountId, entity) - countDiscountLines(discountId, entity),
  );

export const isDiscountQuantityLimited = (discountId: string, entity: OrderEntity) =>
  (getDiscount(discountId)?.restrictions ?? []).some((restriction) =>
    restriction === DiscountRestriction.MemberReward
      ? getUsableRewards(getRequiredRewardIds(discountId) ?? []).every(({ reward }) =>
          isRewardQuantityLimited(reward.id, entity),
        )
      : getDiscountQuantityLimit(discountId, entity) < getOrderEntityMaximum(entity),
  );

/** When the discount ends, or the first reward that it needs. */
export const getDiscountExpiry = (discountId: string) => {
  const discount = getDiscount(discountId);
  if (!discount) throw new Error(`Cannot find discount '${discountId}'.`);
  const expiries = [
    discount.expiresAt ? new Date(discount.expiresAt) : undefined,
    getEarliestRewardExpiry(getRequiredRewardIds(discountId) ?? []),
  ];
  const times = expiries.flatMap((expiry) => expiry?.getTime() ?? []);
  return times.length > 0 ? new Date(Math.min(...times)) : undefined;
};
