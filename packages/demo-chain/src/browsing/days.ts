import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { addDays, daysBetween, hour, localDate } from "../chain/time.ts";
import { homeZone } from "./chainCinemas.ts";

// The programme counts in days from the one on which the chain opened, so that it is the same on
// any date of the calendar.

/** Late shows belong to the evening before: guests call half past midnight on Saturday "Friday night". */
const afterMidnight = 5 * hour;

export const businessDateAt = (milliseconds: number, zone: string) =>
  localDate(milliseconds - afterMidnight, zone);

const openingDateOf = perChain(({ openedAt }) => businessDateAt(openedAt, homeZone));

export const dateOf = (chain: Chain, day: number) => addDays(openingDateOf(chain), day);

/** NaN if the text is not a date. */
export const dayOf = (chain: Chain, date: string) => daysBetween(openingDateOf(chain), date);

/** The current business day in that time zone. */
export const currentDay = (chain: Chain, zone: string) =>
  dayOf(chain, businessDateAt(chain.now(), zone));

/** How many days of the programme are published, today included. */
export const daysOnSale = ({ size }: Chain) => (size === "large" ? 60 : 14);
