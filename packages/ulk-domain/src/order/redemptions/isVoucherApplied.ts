import type { VoucherType } from "../../sales-api/contract/redemptions.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItems } from "../items/getOrderItems.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { getOrderTicketLines } from "../seats-and-tickets/getOrderShowtimes.ts";
import { getOrderSubscription } from "../totals/getOrderSubscription.ts";
import { getOrderVoucher, getVoucherTicketCount } from "./orderVouchers.ts";

/** The price reductions that the order has by a voucher. */
export const getVoucherDeals = selector((voucherId: string) =>
  (getOrder()?.deals ?? []).filter((deal) => deal.voucherId === voucherId),
);

const isDealUsed = (voucherId: string) => {
  const dealIds = getVoucherDeals(voucherId).map(({ id }) => id);
  return [...getOrderItems(), ...getOrderTicketLines()].some(
    ({ dealId }) => dealId && dealIds.includes(dealId),
  );
};

const rules: Partial<Record<string, (voucherId: string) => boolean>> = {
  Deal: isDealUsed,
  Subscription: (voucherId) => getOrderSubscription()?.voucherId === voucherId,
  Ticket: (voucherId) => getVoucherTicketCount(voucherId) > 0,
} satisfies Record<VoucherType, (voucherId: string) => boolean>;

/** Whether the voucher pays for something in the order. */
export const isVoucherApplied = (voucherId: string) => {
  const { type } = getOrderVoucher(voucherId);
  const isApplied = rules[type];
  if (!isApplied) throw new Error(`Unsupported order voucher type '${type}'.`);
  return isApplied(voucherId);
};
