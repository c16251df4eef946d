import { homeZone } from "../browsing/houses.ts";
import type { Chain } from "../chain/chain.ts";
import { toZonedText } from "../chain/time.ts";

/** The moment so many days after the chain opened. */
export const afterDays = ({ openedAt }: Chain, days: number) =>
  toZonedText(openedAt + days * 24 * 60 * 60_000, homeZone);
