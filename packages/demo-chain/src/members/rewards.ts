/*
 * Defines the rewards of the member programme and works out which of them a member can still use.
 * The rows are completed once into rewardsById, and rewards that can be ordered also get an item.
 * What a member was granted is never reduced here: redemptions are counted separately, and
 * rewardsLeft subtracts them on each call. Expiry is a separate question, answered by
 * usableReward, so a caller that needs both has to ask both.
 */
import type { Item, MemberReward, Reward } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { text } from "../chain/texts.ts";
import { isPast } from "../chain/time.ts";

/**
 * A row leaves out what can be derived: the id is its key, the item id follows from id and type,
 * and missing restrictions become an empty list.
 */
type RewardRow = Omit<Reward, "id" | "restrictions" | "itemId"> &
  Partial<Pick<Reward, "restrictions">>;

/**
 * Marks rewards that depend on the showtime; the availability request considers only rewards with
 * a restriction.
 */
const perShowtime: Reward["restrictions"] = ["MemberRewardAvailability"];

/** The rewards of the member programme. Tickets and items have prices for these ids. */
const rewards = {
  "weekday-ticket": {
    name: text("Any film, Monday to Thursday", "Tous les films, du lundi au jeudi"),
    description: text(
      "One ticket for any film on a Monday, Tuesday, Wednesday or Thursday, in any seat.",
      "Une place pour le film de votre choix, du lundi au jeudi.",
    ),
    type: "Ticket",
    restrictions: perShowtime,
    discountCalculation: { type: "SpecialPrice", specialPrice: 7 },
  },
  "half-price-snack": {
    name: text("Popcorn, any size", "Pop-corn, toutes tailles", "Popcorn, jede Größe"),
    description: text(
      "Salted or sweet, in the paper bag or the tin bucket: you pay half.",
      "Salé ou sucré, vous payez la moitié.",
    ),
    type: "Item",
    discountCalculation: { type: "PercentageOff", percentageOff: 50 },
    limitPerOrder: 2,
  },
  "birthday-treat": {
    name: text("Birthday cake in the foyer", "Gâteau d’anniversaire au foyer"),
    description: text(
      "A cake for eight with candles, waiting in the foyer before your film. Ask two days ahead.",
      "Un gâteau pour huit avec des bougies, avant votre film.",
    ),
    type: "Custom",
    balanceCost: { balanceTypeId: "points", units: 300 },
  },
  "spritzer-saving": {
    name: text("Rhabarberschorle, naturtrüb", "Rhubarbe pétillante"),
    description: text(
      "From the press in Elmschenhagen. Two euros off the large glass.",
      "Du pressoir d’Elmschenhagen. Deux euros de moins sur le grand verre.",
    ),
    type: "Item",
    discountCalculation: { type: "PriceOff", priceOff: 2 },
    limitPerOrder: 1,
  },
  "free-ticket": {
    name: text("A ticket on the house", "Une place offerte", "Eine Karte aufs Haus"),
    description: text("For any film and any seat, sofas too.", "Pour tous les films."),
    type: "Ticket",
    restrictions: perShowtime,
    discountCalculation: { type: "SpecialPrice", specialPrice: 0 },
    limitPerShowtime: 1,
  },
  "half-price-ticket": {
    name: text("Bring a friend for half the price", "Un ami à moitié prix"),
    description: text(
      "The second ticket of your order costs half.",
      "Le deuxième billet de votre commande est à moitié prix.",
    ),
    type: "Discount",
    discountCalculation: { type: "PercentageOff", percentageOff: 50 },
    limitPerOrder: 1,
  },
  "free-popcorn": {
    name: text("A small popcorn, salted", "Un petit pop-corn salé", "Kleines Popcorn, salzig"),
    description: text("Warm from the pan, at any counter.", "À tous les comptoirs."),
    type: "Item",
    discountCalculation: { type: "SpecialPrice", specialPrice: 0 },
  },
  "preview-night": {
    name: text("Preview nights", "Avant-premières", "Vorpremieren"),
    description: text(
      "You can book new films two days before everybody else.",
      "Réservez les nouveautés deux jours avant tout le monde.",
    ),
    type: "Custom",
  },
  "sofa-evening": {
    name: text("A sofa instead of a seat", "Un canapé au lieu d’un fauteuil"),
    description: text(
      "Tell the usher before the film; as long as one is free.",
      "Dites-le à l’ouvreuse avant le film, tant qu’il en reste un de libre.",
    ),
    type: "Custom",
    balanceCost: { balanceTypeId: "points", units: 150 },
  },
} satisfies Record<string, RewardRow>;

/**
 * Derived from the keys above, which "satisfies" keeps as literal names. A new reward therefore
 * extends this type, and the tables typed with it must follow.
 */
export type RewardId = keyof typeof rewards;

/** The id of a reward's item, for rewards that can be redeemed in an order. */
const itemIdOf = (id: string, { type }: Pick<Reward, "type">) =>
  type === "Custom" ? undefined : `reward-${id}`;

/**
 * The order of the spread matters: the empty restrictions come first so that a row can replace
 * them, and the ids come last. "free-ticket" gets the item "reward-free-ticket", while
 * "birthday-treat" is of type Custom and gets none.
 */
export const rewardsById = new Map(
  Object.entries<RewardRow>(rewards).map(([id, row]): [string, Reward] => [
    id,
    { restrictions: [], ...row, id, itemId: itemIdOf(id, row) },
  ]),
);

/**
 * The item that stands for a reward in an order, or undefined for a Custom reward. Its id has to
 * equal the reward's itemId, which is why both come from itemIdOf.
 */
const toItem = ({ id, name, type }: Reward): Item | undefined => {
  const itemId = itemIdOf(id, { type });
  // itemIdOf already returns undefined for Custom; testing the type as well narrows it for the
  // itemClass below.
  if (!itemId || type === "Custom") return undefined;
  return {
    id: itemId,
    name,
    shortName: name,
    hoCode: `R-${id}`,
    hopk: `R-${id}`,
    type: "Normal",
    prices: [],
    modifierGroups: [],
    restrictions: ["Member"],
    allowedDeliveryMethods: [],
    isPreparationRequired: false,
    isSundry: false,
    itemClass: { group: { type } },
  };
};

/**
 * Custom rewards add nothing, so the result can be shorter than the list of rewards.
 */
export const relatedToRewards = (rewards: Reward[]): Item[] =>
  rewards.flatMap((reward) => toItem(reward) ?? []);

/** The reward as originally granted, if it hasn't expired. */
export const usableReward = (
  chain: Chain,
  { rewards: given }: { rewards: MemberReward[] },
  rewardId: string,
) =>
  given.find(
    ({ rewardId: id, expiresAt }) => id === rewardId && !(expiresAt && isPast(chain, expiresAt)),
  );

/** The member's rewards, without those already redeemed. */
export const rewardsLeft = ({
  rewards: given,
  redeemedRewards,
}: {
  /**
   * The quantities as granted, before any redemption.
   */
  rewards: MemberReward[];
  /**
   * How often each reward was used, by its id. recordPurchase adds 1 for each ticket or item of an
   * order that used the reward.
   */
  redeemedRewards: Map<string, number>;
}): MemberReward[] =>
  given
    .map((reward) => {
      // A limited reward without a value counts as 0 and is filtered out below.
      const { isUnlimited, value = 0 } = reward.availableQuantity;
      // The whole count is subtracted from each entry with this id, so a member should have only
      // one entry per reward.
      const left = value - (redeemedRewards.get(reward.rewardId) ?? 0);
      // Unlimited rewards pass unchanged, whatever was redeemed. Of 2 granted, 1 redemption leaves
      // 1; with 3 redemptions the result stops at 0 instead of -1, so the filter below, which
      // compares with exactly 0, removes the reward. The copy keeps the granted reward as it was.
      return isUnlimited
        ? reward
        : { ...reward, availableQuantity: { isUnlimited, value: Math.max(left, 0) } };
    })
    .filter(({ availableQuantity }) => availableQuantity.value !== 0);
