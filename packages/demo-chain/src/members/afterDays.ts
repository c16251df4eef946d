import { homeZone } from "../browsing/chainCinemas.ts";
import type { Chain } from "../chain/chain.ts";
import { afterOpening, toZonedText } from "../chain/time.ts";

/** The time so many days after the chain opened. */
export const afterDays = (chain: Chain, days: number) =>
  toZonedText(afterOpening(chain, days), homeZone);
