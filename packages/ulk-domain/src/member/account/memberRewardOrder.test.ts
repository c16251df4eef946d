/*
 * Checks which rewards get a tag for running out, and the order in which rewards are listed.
 * Expiry times are set relative to the current clock, and the sorting test first puts reward
 * records into the shared store, because sorting looks them up there.
 */
import { expect, test } from "vitest";
import type { MemberReward, Reward } from "../../sales-api/contract/rewards.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { getRewardTags, sortMemberRewards } from "./memberRewardOrder.ts";

const hour = 3_600_000;
const day = 24 * hour;
const thresholds = { expiryTagThresholdInDays: 14, quantityTagThreshold: 7 };
const i18n = {
  compareTranslatable: (one: Reward["name"], other: Reward["name"]) =>
    one.text.localeCompare(other.text),
};

/**
 * Without the extra minute, "15 days" would be a few milliseconds short when read, round down to
 * 14 and wrongly get a tag. A reward without a quantity is unlimited but still carries the value
 * 99, which must be ignored.
 */
const createReward = (rewardId: string, expiresIn?: number, quantity?: number): MemberReward => ({
  rewardId,
  instanceNumber: 1,
  // A minute more, as the clock goes on.
  expiresAt:
    expiresIn === undefined ? undefined : new Date(Date.now() + expiresIn + 60_000).toISOString(),
  availableQuantity: { isUnlimited: quantity === undefined, value: quantity ?? 99 },
});

test.each([
  { left: "15 days", expiresIn: 15 * day, tags: {} },
  { left: "14 days and some hours", expiresIn: 14 * day + 5 * hour, tags: { daysLeft: 14 } },
  { left: "some hours", expiresIn: 5 * hour, tags: { daysLeft: 0 } },
  { left: "8 pieces", quantity: 8, tags: {} },
  { left: "7 pieces", quantity: 7, tags: { quantityLeft: 7 } },
  { left: "no limit", tags: {} },
])("a reward with $left is tagged $tags", ({ expiresIn, quantity, tags }) => {
  const reward = createReward("cake", expiresIn, quantity);
  expect(getRewardTags(reward, thresholds)).toEqual(tags);
  // `toEqual` ignores properties that are undefined, so `{}` matches a result whose two tags are
  // both undefined.
  expect(getRewardTags(reward, {})).toEqual({});
});

test("what runs out first comes first; what has expired or isn't known is left out", () => {
  const rewards = [
    createReward("b: no limit"),
    createReward("a: no limit"),
    createReward("2 pieces", undefined, 2),
    createReward("3 days and 2 hours", 3 * day + 2 * hour),
    createReward("3 days and 20 hours, 5 pieces", 3 * day + 20 * hour, 5),
    createReward("2 days", 2 * day),
    createReward("expired", -day),
  ];
  // The id doubles as the name, so the last tie-break, by name, can be read off the expected ids.
  const records = rewards.map(({ rewardId: id }) => ({ id, name: { text: id, translations: [] } }));
  mergeById(stores.loyaltyTemporary.data.rewardsById, records as unknown as Reward[], 10);
  // "unknown" gets no record in the store, which is why it must be missing from the result.
  const sorted = sortMemberRewards([createReward("unknown"), ...rewards], thresholds, i18n);
  // Both rewards with 3 days and some hours count as 3 days left, so the quantity decides: 5
  // pieces come before no limit, although that reward expires 18 hours later. "2 pieces" has no
  // expiry and follows all that do.
  expect(sorted.map(({ rewardId }) => rewardId)).toEqual([
    "2 days",
    "3 days and 20 hours, 5 pieces",
    "3 days and 2 hours",
    "2 pieces",
    "a: no limit",
    "b: no limit",
  ]);
});
