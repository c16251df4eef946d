import type {
  AdvanceBookingPeriod,
  BookingMode,
  FilmAdvanceBookingRule,
  Showtime,
} from "ulk-domain/sales-api/contract";
import { byId } from "../chain/byId.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { atLocalTime, toZonedText } from "../chain/time.ts";
import { dateOf } from "./days.ts";
import { homeZone } from "./chainCinemas.ts";
import { repertoireOf } from "./repertoire.ts";

const at = (chain: Chain, day: number) =>
  toZonedText(atLocalTime(dateOf(chain, day), 10 * 60, homeZone), homeZone);

/** Tickets are sold from eight days before the release, to some members earlier; reservations follow. */
const periodsBefore = (chain: Chain, release: number): AdvanceBookingPeriod[] => [
  {
    startsAt: at(chain, release - 10),
    restriction: "MemberReward",
    rewardId: "preview-night",
    orderBookingModes: ["Paid"],
  },
  { startsAt: at(chain, release - 8), restriction: "None", orderBookingModes: ["Paid"] },
  {
    startsAt: at(chain, release - 6),
    restriction: "None",
    orderBookingModes: ["Unpaid", "UnpaidConfirmed"],
  },
];

/** Of showtimes that only members with a reward can book. */
export const membersOnlyRuleId = "members-only";

const membersOnlyRule = (chain: Chain): FilmAdvanceBookingRule => ({
  id: membersOnlyRuleId,
  bookingPeriods: [
    {
      startsAt: at(chain, -30),
      restriction: "MemberReward",
      rewardId: "sofa-evening",
      orderBookingModes: ["Paid"],
    },
  ],
});

/** One rule for each film released after the chain opened, by the film's id, and that for members. */
export const advanceBookingRulesOf = perChain((chain) => {
  const ofFilms = [...repertoireOf(chain).values()]
    .filter(({ release }) => release > 0)
    .map(({ id, release }) => ({ id, bookingPeriods: periodsBefore(chain, release) }));
  return byId<FilmAdvanceBookingRule>([...ofFilms, membersOnlyRule(chain)]);
});

/** Whether a guest who holds these rewards may book the showtime already. */
export const isOnSale = (
  chain: Chain,
  { filmAdvanceBookingRuleId }: Showtime,
  mode: BookingMode,
  rewardIds: string[],
) => {
  const rule = advanceBookingRulesOf(chain).get(filmAdvanceBookingRuleId ?? "");
  return (
    !rule ||
    rule.bookingPeriods.some(
      ({ startsAt, restriction, rewardId = "", orderBookingModes }) =>
        Date.parse(startsAt) <= chain.now() &&
        orderBookingModes.includes(mode) &&
        (restriction === "None" || rewardIds.includes(rewardId)),
    )
  );
};
