import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { findOrder } from "../orders/orders.ts";

/** How many of an item or reward each order has reserved, by its key and the order's id. */
const countsOf = perChain(() => new Map<string, Map<string, number>>());

/**
 * How many other orders have reserved. Cancelled and expired orders don't count, completed ones do.
 */
export const reservedByOthers = (chain: Chain, key: string, orderId?: string) =>
  [...(countsOf(chain).get(key) ?? [])].reduce(
    (sum, [id, count]) => (id !== orderId && findOrder(chain, id) ? sum + count : sum),
    0,
  );

/** Replaces how many an order has reserved. */
export const reserve = (chain: Chain, key: string, orderId: string, count: number) => {
  const counts = [...(countsOf(chain).get(key) ?? [])].filter(
    ([id]) => id !== orderId && findOrder(chain, id),
  );
  if (count > 0) counts.push([orderId, count]);
  countsOf(chain).set(key, new Map(counts));
};
