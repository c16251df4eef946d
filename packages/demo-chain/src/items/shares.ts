import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { findOrder } from "../orders/orders.ts";

/** By thing and order: how many the order has of what there are several of. */
const countsOf = perChain(() => new Map<string, Map<string, number>>());

/**
 * How many belong to other orders than the given one. Those that are cancelled or have expired give
 * theirs back, completed ones keep them.
 */
export const countOfOthers = (chain: Chain, thing: string, orderId?: string) =>
  [...(countsOf(chain).get(thing) ?? [])].reduce(
    (sum, [id, count]) => (id !== orderId && findOrder(chain, id) ? sum + count : sum),
    0,
  );

/** Puts the count of an order in place of the one it had. */
export const setCount = (chain: Chain, thing: string, orderId: string, count: number) => {
  const counts = [...(countsOf(chain).get(thing) ?? [])].filter(
    ([id]) => id !== orderId && findOrder(chain, id),
  );
  if (count > 0) counts.push([orderId, count]);
  countsOf(chain).set(thing, new Map(counts));
};
