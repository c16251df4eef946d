import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { kept } from "./kept.ts";

/**
 * Keeps what is costly to gather for as long as the chain's clock shows the same minute: all
 * showtimes end on a full one, so until then the result would be the same.
 */
export const perMinute = <T>(gather: (chain: Chain, siteId?: string) => T) => {
  const results = perChain(() => ({ minute: 0, bySite: new Map<string | undefined, T>() }));
  return (chain: Chain, siteId?: string): T => {
    const current = results(chain);
    const minute = Math.floor(chain.now() / 60_000);
    if (current.minute !== minute) Object.assign(current, { minute, bySite: new Map() });
    return kept(current.bySite, siteId, () => gather(chain, siteId));
  };
};
