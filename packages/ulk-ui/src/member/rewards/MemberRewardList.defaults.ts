import type { MemberReward, Reward } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { carouselConfigSchema } from "../../basics/carousel/CarouselConfig.ts";
import { displayTextValueSchema, imageSizeSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

export const MemberRewardListMode = { Grid: "Grid", Carousel: "Carousel" } as const;
export type MemberRewardListMode = keyof typeof MemberRewardListMode;

/** Below the list, or as its last tile. */
export const RewardActionButtonMode = { Basic: "Basic", ListItem: "ListItem" } as const;
export type RewardActionButtonMode = keyof typeof RewardActionButtonMode;

const texts = {
  modalActionButtonLabel: "View showtimes",
  availableRewardQuantityFormat: "${quantity} remaining",
  expiryCountdownFormat: "${days} days left",
  expiryDateFormat: "Expires ${expiryDate|d|MMMM D, YYYY}",
  percentageOffDiscountFormat: "${discount}% off",
  priceOffDiscountFormat: "${discount} off",
  specialPriceDiscountFormat: "Now ${price}",
  noRewardsErrorTitle: "There are currently no rewards",
  noRewardsErrorMessage: "Any rewards you receive will be shown here.",
  actionButtonLabel: "See all rewards",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading rewards again.",
};

export const memberRewardListDefaults = {
  config: {
    mode: MemberRewardListMode.Grid as MemberRewardListMode,
    quantityTagThreshold: 7,
    expiryTagThresholdInDays: 14,
    rewardDetailsExpiryThresholdInDays: 365,
    actionButton: { show: false, mode: RewardActionButtonMode.Basic as RewardActionButtonMode },
    carousel: {
      showPositionIndicators: false,
      settings: { slidesToScroll: "auto" as const, watchDrag: true, dragFree: true },
    },
    modalActionButton: { show: true },
  },
  // Apps pass on only the chain's texts that are listed here.
  displayText: { ...texts, modalHelpText: undefined },
  assets: {
    noRewardsIconName: "member-reward-info-message",
    failedToLoadDataIconName: "generic-error-message",
    actionButtonListItemIconName: "chevron-right",
  },
  cdnOptions: { rewardImage: { width: 600 }, rewardThumbnail: { width: 120 } },
  events: {},
};

const { boolean, fn, number, object, oneOf, optional } = validators;

export const memberRewardListSchema = object({
  config: object({
    mode: oneOf(MemberRewardListMode),
    /** A smaller quantity is shown on the reward. Without it none is. */
    quantityTagThreshold: optional(number({ min: 0 })),
    /** The days left are shown on the reward from here on. Without it they never are. */
    expiryTagThresholdInDays: optional(number({ min: 0 })),
    /** The reward's details have no expiry date that is further away. */
    rewardDetailsExpiryThresholdInDays: number({ min: 0 }),
    actionButton: object({ show: boolean(), mode: oneOf(RewardActionButtonMode) }),
    /** Gets the sorted rewards and returns those to show. */
    rewardFilterFn: optional(fn<(rewards: MemberReward[]) => MemberReward[]>()),
    carousel: carouselConfigSchema,
    modalActionButton: object({ show: boolean() }),
  }),
  displayText: textsSchema(texts, {
    /** In the details of items and discounts. */
    modalHelpText: optional(displayTextValueSchema),
  }),
  assets: textsSchema(memberRewardListDefaults.assets),
  cdnOptions: object({ rewardImage: imageSizeSchema, rewardThumbnail: imageSizeSchema }),
  events: object({
    onModalActionButtonClicked: optional(fn<(reward: Reward) => void>()),
    onActionButtonClicked: optional(fn<() => void>()),
  }),
});
export type MemberRewardListProps = CheckedBy<typeof memberRewardListSchema>;
