/*
 * Works out whether a ticket or item can have a discount, how often and until when. Each
 * restriction of a discount is turned into a number of lines, the lowest number counts, and the
 * lines that already have the discount are subtracted from it. Discounts are looked up by showtime
 * for tickets and by menu place for food, while the availability of food discounts goes by the
 * order's first showtime if it has one.
 */
import { DiscountRestriction } from "../../sales-api/contract/discounts.ts";
import type { Discount } from "../../sales-api/contract/discounts.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { getOfOffer, offerKey } from "../../stores/Offer.ts";
import { stores } from "../../stores/stores.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";
import { getFoodOffer } from "./foodOffer.ts";
import { countDiscountLines, getOrderEntityMaximum, OrderEntityType } from "./orderEntities.ts";
import type { SoldEntity } from "./orderEntities.ts";
import { isPromotionRefused } from "./refusedPromotions.ts";
import {
  getEarliestRewardExpiry,
  getRewardAvailableQuantity,
  getUsableRewards,
  isRewardQuantityLimited,
} from "./rewards.ts";

const getDiscount = (discountId: string, entity: SoldEntity) =>
  getOfOffer(
    stores.salesData.data.discountsByOffer,
    entity.type === OrderEntityType.Ticket ? entity : getMenuPlace(),
    discountId,
  );

/** The rewards of which members need one for the discount; undefined if it needs none. */
export const getRequiredRewardIds = (discountId: string | null | undefined, entity: SoldEntity) => {
  // A restricted discount that names no rewards gives an empty list, not undefined: it still needs
  // a reward, but none can fulfil it. A discount that isn't found gives undefined, like one
  // without the restriction.
  const discount = discountId ? getDiscount(discountId, entity) : undefined;
  return discount?.restrictions?.includes(DiscountRestriction.MemberReward)
    ? (discount.rewardIds ?? [])
    : undefined;
};

/** Undefined if the server doesn't list the discount. */
export const isDiscountAvailable = (discountId: string, entity: SoldEntity) => {
  // Must be the offer under which the availability was stored; for food that can be a showtime,
  // unlike in the lookup of the discount itself.
  const offer = entity.type === OrderEntityType.Ticket ? entity : getFoodOffer();
  const { discountAvailabilitiesByOffer } = stores.salesData.data;
  return getLastPayload(discountAvailabilitiesByOffer.get(offerKey(offer)))?.[discountId]
    ?.isAvailable;
};

/** How many lines each kind of restriction allows. One that isn't listed allows none. */
const limitsByRestriction: Partial<
  Record<DiscountRestriction, (discount: Discount, entity: SoldEntity) => number>
> = {
  // Anything but true allows no lines, so a discount that isn't listed or whose availability isn't
  // loaded counts as unavailable.
  Availability: ({ id }, entity) => (isDiscountAvailable(id, entity) ? Infinity : 0),
  MemberReward: ({ rewardIds }) => getRewardAvailableQuantity(rewardIds ?? []),
};

/** How many lines of an order can have the discount. */
export const getDiscountQuantityLimit = (discountId: string, entity: SoldEntity) => {
  const discount = getDiscount(discountId, entity);
  if (!discount || isPromotionRefused("discountId", discountId)) return 0;
  // With a maximum of 10, an available discount whose rewards pay for 2 lines has the limits
  // Infinity and 2, which gives 2. A restriction without an entry adds 0 and so blocks the
  // discount, while a discount without restrictions keeps the maximum of 10.
  const limits = (discount.restrictions ?? []).map(
    (restriction) => limitsByRestriction[restriction]?.(discount, entity) ?? 0,
  );
  return Math.min(getOrderEntityMaximum(entity), ...limits);
};

/** How many more lines of the order in progress can have it. */
export const getRemainingDiscountQuantity = (discountId: string, entity: SoldEntity) =>
  Math.max(
    0,
    getDiscountQuantityLimit(discountId, entity) - countDiscountLines(discountId, entity),
  );

/**
 * Whether the discount itself sets a limit, beyond the order's own maximum. One usable reward
 * without a limit is enough to make a member discount unlimited in this respect; with no usable
 * reward at all, `every` is true and it counts as limited. Without restrictions the result is
 * false.
 */
export const isDiscountQuantityLimited = (discountId: string, entity: SoldEntity) =>
  (getDiscount(discountId, entity)?.restrictions ?? []).some((restriction) =>
    restriction === DiscountRestriction.MemberReward
      ? getUsableRewards(getRequiredRewardIds(discountId, entity) ?? []).every(({ reward }) =>
          isRewardQuantityLimited(reward.id, entity),
        )
      : getDiscountQuantityLimit(discountId, entity) < getOrderEntityMaximum(entity),
  );

/** When the discount ends, or the first reward that it needs. */
export const getDiscountExpiry = (discountId: string, entity: SoldEntity) => {
  const discount = getDiscount(discountId, entity);
  if (!discount) throw new Error(`Cannot find discount '${discountId}'.`);
  const expiries = [
    discount.expiresAt ? new Date(discount.expiresAt) : undefined,
    getEarliestRewardExpiry(getRequiredRewardIds(discountId, entity) ?? []),
  ];
  // Missing expiries are dropped here. The length has to be checked afterwards because the minimum
  // of no times is Infinity, which makes an invalid date. If the discount ends at 18:00 and a
  // reward at 12:00, the result is 12:00.
  const times = expiries.flatMap((expiry) => expiry?.getTime() ?? []);
  return times.length > 0 ? new Date(Math.min(...times)) : undefined;
};
