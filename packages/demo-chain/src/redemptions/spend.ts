import type { Order } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { release } from "../orders/holds.ts";
import { freeUnusedCards } from "./cards.ts";
import { countVouchers, holdOn, vouchersInOrdersOf } from "./vouchers.ts";

/** Whether something in the order is cheaper by a deal of the voucher. */
const isDealUsed = ({ showtimes, items, deals }: Order, voucherId: string) => {
  const lines = [...showtimes.flatMap(({ tickets }) => tickets), ...items];
  return deals.some(
    (deal) => deal.voucherId === voucherId && lines.some((one) => one.dealId === deal.id),
  );
};

/**
 * Takes what a completed order has used of its vouchers, once: asked again it finds none of them.
 * What is left of a voucher can go into another order, and so can a card that has paid for nothing.
 */
export const spendRedemptions = (chain: Chain, order: Order) => {
  const counts = countVouchers(order.showtimes.flatMap(({ tickets }) => tickets));
  for (const { id } of order.vouchers) {
    const voucher = vouchersInOrdersOf(chain).get(id);
    if (!voucher) continue;
    const used = counts.get(id) ?? (isDealUsed(order, id) ? 1 : 0);
    voucher.redemptions = Math.max(0, voucher.redemptions - used);
    vouchersInOrdersOf(chain).delete(id);
    release(chain, holdOn(voucher), order.id);
  }
  freeUnusedCards(chain, order);
};
