/*
 * Decides whether a reward is barred from a showtime because the film is still new, which applies
 * to one reward only.
 */
import type { Showtime, TranslatableText } from "ulk-domain/sales-api/contract";
import { dayOf } from "../browsing/days.ts";
import { repertoireOf } from "../browsing/repertoire.ts";
import type { Chain } from "../chain/chain.ts";
import { text } from "../chain/texts.ts";
import type { RewardId } from "./rewards.ts";

const daysOfPremiere = 7;

const notForPremieres: RewardId = "free-ticket";

const explanation = text(
  "Not in the first week of a film.",
  "Pas pendant la première semaine d’un film.",
  "Nicht in der ersten Woche eines Films.",
);

/** Why a reward doesn't pay for this showtime, or undefined. */
export const findRewardException = (
  chain: Chain,
  rewardId: string,
  { filmId, schedule }: Showtime,
): TranslatableText | undefined => {
  // A film outside the repertoire counts as released on day 0.
  const release = repertoireOf(chain).get(filmId)?.release ?? 0;
  // With release day 10, days 10 to 16 are new and day 17 is not.
  const isNew = dayOf(chain, schedule.businessDate) < release + daysOfPremiere;
  return rewardId === notForPremieres && isNew ? explanation : undefined;
};
