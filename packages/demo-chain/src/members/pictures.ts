/*
 * Assigns picture names to clubs, levels, rewards and subscriptions, in one map for each kind.
 */
import type { RewardId } from "./rewards.ts";

/**
 * The type demands a picture for every RewardId, so a new reward doesn't compile without one.
 */
const rewardPictures: Record<RewardId, string> = {
  "weekday-ticket": "ticket",
  "half-price-snack": "popcorn",
  "birthday-treat": "cake",
  "spritzer-saving": "drink",
  "free-ticket": "ticket",
  "half-price-ticket": "friend",
  "free-popcorn": "popcorn",
  "preview-night": "projector",
  "sofa-evening": "sofa",
};

/**
 * Object keys are strings, so club 1 is found under "1", not under the number.
 */
const toMap = (pictures: Record<string, string>) =>
  new Map(Object.entries(pictures).map(([id, picture]) => [id, { picture }]));

/** The pictures of the member programme, by the media server's kinds of owner. */
export const memberPictures = {
  loyaltyClub: toMap({ 1: "circle", 2: "junior" }),
  loyaltyMembershipProgram: toMap({ 1: "bronze", 2: "silver", 3: "gold", 4: "gold" }),
  loyaltyReward: toMap(rewardPictures),
  loyaltySubscription: toMap({ monthly: "monthly", duo: "duo", weekday: "weekday" }),
};
