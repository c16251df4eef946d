import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { findOrder } from "../orders/orders.ts";

/** How many of an item or reward each order has reserved. */
const countsOf = perChain(() => new Map<string, Map<string, number>>());

/**
 * How many other orders have reserved. Cancelled and expired orders don't count, completed ones do.
 */
export const countOfOthers = (chain: Chain, thing: string, orderId?: string) =>
  [...(countsOf(chain).get(thing) ?? [])].reduce(
    (sum, [id, count]) => (id !== orderId && findOrder(chain, id) ? sum + count : sum),
    0,
  );

/** Replaces how many an order has reserved. */
export const setCount = (chain: Chain, thing: string, orderId: string, count: number) => {
  const counts = [...(countsOf(chain).get(thing) ?? [])].filter(
    ([id]) => id !== orderId && findOrder(chain, id),
  );
  if (count > 0) counts.push([orderId, count]);
  countsOf(chain).set(thing, new Map(counts));
};
