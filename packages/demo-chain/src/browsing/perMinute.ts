import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { getOrCreate } from "../chain/getOrCreate.ts";
import { minute } from "../chain/time.ts";

/**
 * Caches an expensive result for the current minute of the chain's clock: all showtimes end on a full
 * minute, so until then the result is the same.
 */
export const perMinute = <T>(gather: (chain: Chain, siteId?: string) => T) => {
  const results = perChain(() => ({ gatheredIn: 0, bySite: new Map<string | undefined, T>() }));
  return (chain: Chain, siteId?: string): T => {
    const current = results(chain);
    const gatheredIn = Math.floor(chain.now() / minute);
    if (current.gatheredIn !== gatheredIn)
      Object.assign(current, { gatheredIn, bySite: new Map() });
    return getOrCreate(current.bySite, siteId, () => gather(chain, siteId));
  };
};
