/*
 * Draws the reward list in its different states from fixed rows, without a session or a request.
 * The carousel and the grid sit inside the list's context, filled with the defaults, while the
 * message and the skeleton get what they need as props.
 */
import type { ReactNode } from "react";
import type { MemberReward, Reward } from "ulk-domain/sales-api/contract";
import { memberRewardListDefaults, MemberRewardListMode } from "./MemberRewardList.defaults.ts";
import { MemberRewardListCarousel } from "./MemberRewardListCarousel.tsx";
import { MemberRewardListContext } from "./MemberRewardListContext.ts";
import { MemberRewardListGrid } from "./MemberRewardListGrid.tsx";
import { MemberRewardListMessage } from "./MemberRewardListMessage.tsx";
import { MemberRewardListSkeleton } from "./MemberRewardListSkeleton.tsx";
import type { RewardRow } from "./rewardRows.ts";

/**
 * A day has 86,400,000 milliseconds. The times count from the moment of the call, so the examples
 * don't run out as the calendar moves on.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const text = (words: string) => ({ text: words, translations: [] });

/**
 * Builds a row in the shape that the list components take, with the member's holding and the
 * reward under the same id. The caller gives only what differs between the examples; the
 * description and the instance number are the same for each.
 */
const createRow = (
  reward: Pick<Reward, "id" | "discountCalculation"> & { name: string },
  memberReward: Omit<MemberReward, "rewardId" | "instanceNumber">,
): RewardRow => {
  const { id, name, discountCalculation } = reward;
  const description = text("In any seat, also on a sofa.");
  return {
    id,
    held: {
      memberReward: { rewardId: id, instanceNumber: 1, ...memberReward },
      reward: {
        id,
        name: text(name),
        description,
        type: "Custom",
        restrictions: [],
        discountCalculation,
      },
    },
  };
};

/**
 * The first reward has a deadline as well as a quantity, the second only a quantity, the third
 * neither. The last row has an id but no `held`: it is the tile for the action button, not a
 * reward.
 */
const rows = [
  createRow(
    {
      id: "weekday-ticket",
      name: "Any film, Monday to Thursday",
      discountCalculation: { type: "SpecialPrice", specialPrice: 7 },
    },
    { expiresAt: inDays(3.5), availableQuantity: { isUnlimited: false, value: 1 } },
  ),
  createRow(
    {
      id: "half-price-snack",
      name: "Popcorn, any size",
      discountCalculation: { type: "PercentageOff", percentageOff: 50 },
    },
    { availableQuantity: { isUnlimited: false, value: 2 } },
  ),
  createRow(
    { id: "birthday-treat", name: "Birthday cake in the foyer" },
    { availableQuantity: { isUnlimited: true } },
  ),
  { id: "action-button" },
];

const { config } = memberRewardListDefaults;
/**
 * Needed around the carousel and the grid only.
 */
const inList = (list: ReactNode) => (
  <MemberRewardListContext value={memberRewardListDefaults}>{list}</MemberRewardListContext>
);

export const memberRewardListExamples = {
  "In a row": inList(<MemberRewardListCarousel rows={rows} />),
  "As a grid": inList(<MemberRewardListGrid rows={rows} />),
  None: <MemberRewardListMessage {...memberRewardListDefaults} />,
  Loading: <MemberRewardListSkeleton config={config} />,
  "A row that loads": (
    <MemberRewardListSkeleton config={{ ...config, mode: MemberRewardListMode.Carousel }} />
  ),
};
