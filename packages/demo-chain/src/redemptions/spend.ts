import type { Order } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { release } from "../orders/holds.ts";
import { freeUnusedCards } from "./cards.ts";
import { countVouchers, holdOn, vouchersInOrdersOf } from "./vouchers.ts";

/** Whether a deal of the voucher reduces a line of the order. */
const isDealUsed = ({ showtimes, items, deals }: Order, voucherId: string) => {
  const lines = [...showtimes.flatMap(({ tickets }) => tickets), ...items];
  return deals.some(
    (deal) => deal.voucherId === voucherId && lines.some((one) => one.dealId === deal.id),
  );
};

/**
 * Redeems the vouchers that a completed order has used; a second call changes nothing.
 * Remaining redemptions and unused cards can then be added to another order.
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
