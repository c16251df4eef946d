import type { MemberBalance } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { isPast } from "../chain/time.ts";
import type { MemberEntry } from "./members.ts";
import { primaryBalanceType } from "./memberships.ts";

const changeBalances = (entry: MemberEntry, change: (balance: MemberBalance) => MemberBalance) => {
  entry.member = { ...entry.member, balances: entry.member.balances.map(change) };
};

/** Units that expire first are spent first. */
const spendExpiring = (expiries: MemberBalance["expiries"], spent: number) => {
  let left = spent;
  return expiries.flatMap((expiry) => {
    const used = Math.min(expiry.units, left);
    left -= used;
    return expiry.units > used ? [{ ...expiry, units: expiry.units - used }] : [];
  });
};

/**
 * Adds units to the balance that pays for orders, or deducts them if negative: payments deduct units,
 * refunds and purchases add some.
 */
export const adjustBalance = (entry: MemberEntry, units: number) => {
  changeBalances(entry, (balance) =>
    balance.balanceTypeId === primaryBalanceType.id
      ? {
          ...balance,
          availableUnits: balance.availableUnits + units,
          expiries: spendExpiring(balance.expiries, -Math.min(units, 0)),
        }
      : balance,
  );
};

/** Removes expired units from the balances. */
export const dropExpiredUnits = (chain: Chain, entry: MemberEntry) => {
  const isOver = ({ expiresAt }: { expiresAt: string }) => isPast(chain, expiresAt);
  if (!entry.member.balances.some(({ expiries }) => expiries.some(isOver))) return;
  changeBalances(entry, ({ expiries, availableUnits, ...balance }) => ({
    ...balance,
    availableUnits: expiries
      .filter(isOver)
      .reduce((units, expired) => units - expired.units, availableUnits),
    expiries: expiries.filter((expiry) => !isOver(expiry)),
  }));
};
