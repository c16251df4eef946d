/*
 * Tells whether a voucher of the order is in use, with one rule for each voucher type. Deal
 * vouchers count through the deals they brought, ticket vouchers through the number of tickets
 * they pay for, and subscription vouchers through the order's subscription.
 */
import type { VoucherType } from "../../sales-api/contract/redemptions.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderTicketLines } from "../contents/orderShowtimes.ts";
import { getOrderVoucher, getVoucherTicketCount } from "../contents/orderVouchers.ts";
import { getOrder, getOrderSubscription } from "../lifecycle/currentOrder.ts";

/** The price reductions from a voucher of the order. */
const getVoucherDeals = selector((voucherId: string) =>
  (getOrder()?.deals ?? []).filter((deal) => deal.voucherId === voucherId),
);

/**
 * One voucher can have several deals, and a single item or ticket line with one of them is enough.
 * Lines without a deal are passed over.
 */
const isDealUsed = (voucherId: string) => {
  const dealIds = getVoucherDeals(voucherId).map(({ id }) => id);
  return [...getOrderItems(), ...getOrderTicketLines()].some(
    ({ dealId }) => dealId && dealIds.includes(dealId),
  );
};

/**
 * Typed by plain strings so that an unknown type from the server reaches the error below, while
 * satisfies still demands a rule for each known type.
 */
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
