import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { findOrder } from "./orders.ts";

const holdersOf = perChain(() => new Map<string, string>());

/**
 * Some things belong to one order at a time: a seat of a showtime, a voucher, a member's card.
 * They are released when their order is cancelled or expires; a completed order keeps them.
 */
export const holderOf = (chain: Chain, thing: string): string | undefined => {
  const holder = holdersOf(chain).get(thing);
  return holder && findOrder(chain, holder) ? holder : undefined;
};

export const hold = (chain: Chain, thing: string, orderId: string) =>
  void holdersOf(chain).set(thing, orderId);

export const release = (chain: Chain, thing: string, orderId: string) => {
  if (holdersOf(chain).get(thing) === orderId) holdersOf(chain).delete(thing);
};
