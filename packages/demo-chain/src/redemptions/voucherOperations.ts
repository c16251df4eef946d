/*
 * Adds vouchers to an order in progress and takes them out again. Adding finds the voucher by its
 * barcode, runs `checkVoucher`, then holds the voucher for the order and stores it under a new id;
 * removing undoes both. Each change ends with `applyDeals` on the new lists, so that the saved
 * prices fit the deals that are left. Redemptions aren't subtracted here: `spendRedemptions` does
 * that for a completed order.
 */
import { randomUUID } from "node:crypto";
import type {
  AddVoucherResponse,
  AddVoucherRequest,
  Order,
  OrderVoucher,
} from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { mask } from "../chain/mask.ts";
import { found, operations, refuse } from "../chain/operations.ts";
import { check, oneOf, optional, record, text } from "../chain/shapes.ts";
import { afterOpening } from "../chain/time.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { hold, holderOf, release } from "../orders/holds.ts";
import { orderInProgress } from "../orders/orders.ts";
import { ticketPricesOf } from "../tickets/prices.ts";
import { applyDeals, deals } from "./deals.ts";
import { findExclusion } from "./exclusions.ts";
import type { Exclusion } from "./exclusions.ts";
import { holdOn, vouchersInOrdersOf, vouchersOf } from "./vouchers.ts";
import type { Voucher } from "./vouchers.ts";

const credentialsInvalid = 12000;
const alreadyAdded = 12001;
const invalidated = 12002;
const noRedemptionsLeft = 12003;
const expired = 12004;
const inUse = 12005;
const invalidForOrder = 12006;
const onlyAtTheCounter = 12008;

const exclusionCodes: Record<Exclusion, number> = {
  "strict distributors": 12009,
  "new films": 12010,
  holidays: 12011,
};

const voucherRequest = record<AddVoucherRequest>({
  type: oneOf("Ticket", "Subscription", "Deal"),
  credentials: record({ barcode: text, pin: optional(text) }),
  showtimeId: optional(text),
});

const findVoucher = (chain: Chain, { credentials: { barcode, pin } }: AddVoucherRequest) => {
  const voucher = vouchersOf(chain).get(barcode);
  // An unknown barcode and a wrong pin give the same code, so the answer doesn't tell which it
  // was. A voucher without a pin ignores the one sent.
  if (!voucher || (voucher.pin && voucher.pin !== pin)) throw refuse(credentialsInvalid);
  return voucher;
};

/** The error code, if the voucher can't be added to the order. */
const findRefusalCode = (chain: Chain, voucher: Voucher, orderId: string) => {
  const holder = holderOf(chain, holdOn(voucher));
  // Comes first, so that an order adding its own voucher again gets `alreadyAdded` and not
  // `noRedemptionsLeft`, to which a holder leads below.
  if (holder === orderId) return alreadyAdded;
  if (voucher.isCancelled) return invalidated;
  if (afterOpening(chain, voucher.validDays) < chain.now()) return expired;
  // Another guest's order holds it, and may still release it.
  return holder || voucher.redemptions === 0 ? noRedemptionsLeft : undefined;
};

/** Refuses a ticket voucher if the showtime has no price for it. */
const checkShowtime = (
  chain: Chain,
  { typeCode, exclusions = [] }: Voucher,
  showtimeId?: string,
) => {
  // The request's shape leaves `showtimeId` optional, as only ticket vouchers come here; `text`
  // now makes it required.
  const showtime = found(findShowtime(chain, text(showtimeId, "showtimeId")), "showtime");
  const exclusion = findExclusion(chain, showtime, exclusions);
  if (exclusion) {
    const { reason, ...range } = exclusion;
    // For new films `range` carries the excluded period; for the other reasons it is empty.
    throw refuse(exclusionCodes[reason], range);
  }
  if (!ticketPricesOf(chain, showtime).some((row) => row.voucherTypeCodes.includes(typeCode)))
    throw refuse(invalidForOrder);
};

const checkVoucher = (
  chain: Chain,
  voucher: Voucher,
  { type, showtimeId }: AddVoucherRequest,
  order: Order,
) => {
  const code = findRefusalCode(chain, voucher, order.id);
  if (code) throw refuse(code);
  if (voucher.type !== type || order.type !== "Standard") throw refuse(invalidForOrder);
  if (type === "Ticket") checkShowtime(chain, voucher, showtimeId);
  // Codes of ticket vouchers, such as FILM, have no entry in `deals` and pass.
  if (deals[voucher.typeCode]?.isOnlyAtTheCounter) throw refuse(onlyAtTheCounter);
};

export const voucherOperations = operations({
  "POST orders/{orderId}/vouchers": async ({
    chain,
    path,
    body,
    beforeWrite,
  }): Promise<AddVoucherResponse> => {
    const request = check(body, voucherRequest);
    const entry = orderInProgress(chain, path.orderId);
    const { order } = entry;
    const voucher = findVoucher(chain, request);
    checkVoucher(chain, voucher, request, order);

    await beforeWrite();
    const inOrder: OrderVoucher = {
      id: randomUUID(),
      type: voucher.type,
      voucherTypeCode: voucher.typeCode,
      maskedBarcode: mask(voucher.barcode),
    };
    hold(chain, holdOn(voucher), order.id);
    // This must stay the same object as in `vouchersOf`: `spendRedemptions` lowers `redemptions`
    // through this map, and a copy would leave the barcode with its old count.
    vouchersInOrdersOf(chain).set(inOrder.id, voucher);
    // A deal voucher opens one deal, however many redemptions it has. With PAIR, `applyDeals` then
    // looks for two adult tickets and halves the price of the second.
    const opened = voucher.type === "Deal" ? [{ id: randomUUID(), voucherId: inOrder.id }] : [];
    saveOrder(
      chain,
      entry,
      applyDeals({
        ...order,
        vouchers: [...order.vouchers, inOrder],
        deals: [...order.deals, ...opened],
      }),
    );
    // Tickets of this order aren't counted yet: a voucher with 5 redemptions answers 5, and
    // `checkVouchers` refuses a sixth ticket.
    return { voucher: inOrder, availableRedemptions: voucher.redemptions };
  },

  "DELETE orders/{orderId}/vouchers/{voucherId}": ({ chain, path: { orderId, voucherId } }) => {
    const entry = orderInProgress(chain, orderId);
    const { order } = entry;
    found(
      order.vouchers.find(({ id }) => id === voucherId),
      "voucher in this order",
    );
    const tickets = order.showtimes.flatMap((showtime) => showtime.tickets);
    // Only tickets bought with the voucher block its removal. Lines reduced by its deal don't:
    // `applyDeals` below gives them back their full price.
    if (tickets.some((ticket) => ticket.voucherId === voucherId)) throw refuse(inUse);
    const voucher = vouchersInOrdersOf(chain).get(voucherId);
    if (voucher) release(chain, holdOn(voucher), orderId);
    vouchersInOrdersOf(chain).delete(voucherId);
    saveOrder(
      chain,
      entry,
      applyDeals({
        ...order,
        vouchers: order.vouchers.filter(({ id }) => id !== voucherId),
        deals: order.deals.filter((deal) => deal.voucherId !== voucherId),
      }),
    );
  },
});
