/*
 * Looks up the vouchers of the order in progress, how many redemptions each has, and which ticket
 * lines use them. Vouchers are read from the order, their redemption details from a separate map
 * in the order store. Both the strict getter and the counting one go through the same lookup, so
 * they agree on a voucher whose details are missing.
 */
import { VoucherType } from "../../sales-api/contract/redemptions.ts";
import type { VoucherRedemptionDetails } from "../../stores/orderStates.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { getOrderTicketLinesWith } from "./orderShowtimes.ts";

export const getOrderVouchers = selector(() => getOrder()?.vouchers ?? []);

const getOrderVouchersOfType = selector((type: VoucherType) =>
  getOrderVouchers().filter((voucher) => voucher.type === type),
);

/** Vouchers for food and drink. */
export const getDealVouchers = () => getOrderVouchersOfType(VoucherType.Deal);

/**
 * Throws if the order has no such voucher, instead of returning undefined.
 */
export const getOrderVoucher = (voucherId: string) => {
  const voucher = getOrderVouchers().find(({ id }) => id === voucherId);
  if (!voucher) throw new Error(`Cannot find voucher with ID: ${voucherId}.`);
  return voucher;
};

export const getOrderVouchersForTypeCodes = selector((voucherTypeCodes: readonly string[]) =>
  getOrderVouchers().filter(({ voucherTypeCode }) => voucherTypeCodes?.includes(voucherTypeCode)),
);

/**
 * If the response to adding a voucher was lost, only the voucher itself is known. It pays for at
 * least one ticket: the server accepts no others.
 */
const findRedemptionDetails = selector(
  (voucherId: string): VoucherRedemptionDetails | undefined => {
    const { order, orderVoucherRedemptionDetailsById } = stores.order.data;
    const details = orderVoucherRedemptionDetailsById.get(voucherId);
    // Stored details win, even with 0 redemptions. The single redemption is assumed only for a
    // voucher that the order lists; any other id stays undefined.
    return !details && order?.vouchers?.some(({ id }) => id === voucherId)
      ? { voucherId, addedAt: order.createdAt, availableRedemptions: 1 }
      : details;
  },
);

/**
 * Stricter than `getVoucherRedemptions`, which takes unknown details as 0 redemptions where this
 * one throws.
 */
export const getOrderVoucherRedemptionDetails = (voucherId: string) => {
  const details = findRedemptionDetails(voucherId);
  if (!details)
    throw new Error(`Cannot find redemption details for order voucher with ID: '${voucherId}'.`);
  return details;
};

/** How many tickets a voucher of the order pays for. */
export const getVoucherRedemptions = (voucherId: string) =>
  findRedemptionDetails(voucherId)?.availableRedemptions ?? 0;

/**
 * One voucher with redemptions is enough: with 0 and 2 the result is true. Without a voucher of
 * the given type codes it is false.
 */
export const hasRedeemableVoucher = (voucherTypeCodes: readonly string[]) =>
  getOrderVouchersForTypeCodes(voucherTypeCodes).some(({ id }) => getVoucherRedemptions(id) > 0);

/**
 * Counts the lines that carry the voucher's id, a package as one, whichever showtime they belong
 * to.
 */
export const getVoucherTicketCount = (voucherId: string) =>
  getOrderTicketLinesWith({ voucherId }).length;
