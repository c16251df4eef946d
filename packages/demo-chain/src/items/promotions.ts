/*
 * Decides whether the lines of an order may use their discounts, rewards and members' items, and
 * keeps count of the rewards in use. The check only reads and throws, while takeRewards writes the
 * counts that later checks of the member's other orders subtract. Taking rewards looks at no
 * limits, so the check has to come first.
 */
import type { Order, OrderItemLine } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { Refusal, refuse } from "../chain/operations.ts";
import type { MemberEntry } from "../members/members.ts";
import { rewardsById, usableReward } from "../members/rewards.ts";
import { itemDiscountAvailabilitiesAt } from "./discountAvailability.ts";
import { discountsUnavailable } from "./lines.ts";
import { menuAt } from "./menu.ts";
import type { Place } from "./places.ts";
import { reservedByOthers, reserve } from "./reservations.ts";

/**
 * The member's id keeps members from using up each other's rewards, and the first word keeps these
 * keys apart from those of the stock, which begin with "item".
 */
const usesOf = (member: MemberEntry, rewardId: string) => `reward ${member.id} ${rewardId}`;

const countUses = (items: OrderItemLine[], rewardId: string) =>
  items.filter((line) => line.rewardId === rewardId).length;

/** How many items of an order the member's reward pays for. */
const limitOf = (chain: Chain, member: MemberEntry, rewardId: string, orderId: string) => {
  const held = usableReward(chain, member, rewardId)?.availableQuantity;
  if (!held) return 0;
  // A quantity without a value is unlimited. With 3 held, 1 reserved by another order and at most
  // 2 per order, the limit is min(3 - 1, 2) = 2.
  const left =
    (held.value ?? Infinity) - reservedByOthers(chain, usesOf(member, rewardId), orderId);
  return Math.min(left, rewardsById.get(rewardId)?.limitPerOrder ?? Infinity);
};

/** Refuses members' items to guests, and discounts and rewards that the buyer can't use. */
export const checkPromotions = (
  chain: Chain,
  { site }: Place,
  order: Order,
  items: OrderItemLine[],
  member?: MemberEntry,
) => {
  const discounts = itemDiscountAvailabilitiesAt(chain, site);
  for (const { itemId, discountId, rewardId } of items) {
    if (!member && menuAt(site.id).items.get(itemId)?.restrictions.includes("Member"))
      throw new Refusal(400, { message: `"${itemId}" is for members.` });
    const isOver = discounts.some((one) => one.discountId === discountId && !one.isAvailable);
    // For a guest the limit is 0, so a single line with a reward is refused.
    const limit = rewardId && member ? limitOf(chain, member, rewardId, order.id) : 0;
    if (isOver || (rewardId && countUses(items, rewardId) > limit))
      throw refuse(discountsUnavailable);
  }
};

/** Reserves the rewards for this order, so that the member's other orders can't use them. */
export const takeRewards = (
  chain: Chain,
  { id }: Order,
  items: OrderItemLine[],
  member?: MemberEntry,
) => {
  // Goes through all rewards, not just those in the lines: one that was removed from the order
  // gets a count of 0, which frees it for other orders.
  for (const rewardId of rewardsById.keys())
    if (member) reserve(chain, usesOf(member, rewardId), id, countUses(items, rewardId));
};
