import type { TicketSource, VoucherType } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { refuse } from "../chain/operations.ts";
import type { Exclusion } from "./exclusions.ts";

export interface Voucher {
  barcode: string;
  type: VoucherType;
  /** The prices or the deal that it is for. */
  typeCode: string;
  /** How many more tickets or deals it pays for. */
  redemptions: number;
  pin?: string;
  exclusions?: Exclusion[];
  /** Counted from the day the chain opened; undefined for no expiry. */
  validDays?: number;
  isCancelled?: true;
}

const ticket = (
  barcode: string,
  typeCode: string,
  redemptions: number,
  more: Partial<Voucher> = {},
): Voucher => ({ barcode, type: "Ticket", typeCode, redemptions, ...more });

const deal = (barcode: string, typeCode: string, more: Partial<Voucher> = {}): Voucher => ({
  barcode,
  type: "Deal",
  typeCode,
  redemptions: 1,
  ...more,
});

/** The vouchers that guests can try, as they are when the chain opens. */
export const vouchers: Voucher[] = [
  ticket("2040004821", "FILM", 1),
  ticket("2040005510", "FILM", 5, { pin: "7788" }),
  ticket("2040006120", "FAMILY", 4),
  ticket("2040007001", "FILM", 2, { exclusions: ["new films"] }),
  ticket("2040007002", "FILM", 2, { exclusions: ["strict distributors"] }),
  ticket("2040007003", "FILM", 2, { exclusions: ["holidays"] }),
  ticket("2040008001", "FILM", 0),
  ticket("2040008002", "FILM", 1, { validDays: -1 }),
  ticket("2040008003", "FILM", 1, { isCancelled: true }),
  deal("2050001111", "PAIR"),
  deal("2050002222", "POPCORN", { pin: "2468", redemptions: 3 }),
  deal("2050003333", "COUNTER"),
];

/** By barcode. */
export const vouchersOf = perChain(
  () => new Map(vouchers.map((voucher) => [voucher.barcode, { ...voucher }])),
);

/** A voucher belongs to one order at a time. */
export const holdOn = ({ barcode }: Voucher) => `voucher ${barcode}`;

/** The vouchers in orders, by their ids there. */
export const vouchersInOrdersOf = perChain(() => new Map<string, Voucher>());

/** How many tickets each voucher pays for. */
export const countVouchers = (tickets: TicketSource[]) => {
  const counts = new Map<string, number>();
  for (const { voucherId } of tickets)
    if (voucherId) counts.set(voucherId, (counts.get(voucherId) ?? 0) + 1);
  return counts;
};

const usedTooOften = 12007;

export const checkVouchers = (chain: Chain, tickets: TicketSource[]) => {
  for (const [voucherId, count] of countVouchers(tickets))
    if (count > (vouchersInOrdersOf(chain).get(voucherId)?.redemptions ?? 0))
      throw refuse(usedTooOften);
};
