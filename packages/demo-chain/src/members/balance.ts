import type { Member, MemberBalance } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import type { MemberEntry } from "./members.ts";
import { balanceTypes } from "./programme.ts";

export const balanceTypesOf = perChain(() => new Map(balanceTypes.map((type) => [type.id, type])));

/** The one that pays for orders. */
export const primaryBalanceType = (chain: Chain) => {
  const primary = [...balanceTypesOf(chain).values()].find(({ isPrimary }) => isPrimary);
  if (!primary) throw new Error("The chain has no primary balance type.");
  return primary;
};

/**
 * Adds units to the balance that pays for orders, or with a minus takes them: a payment takes some,
 * a cancelled one gives them back, a purchase earns some.
 */
export const adjustBalance = (chain: Chain, entry: MemberEntry, units: number) => {
  const { id } = primaryBalanceType(chain);
  const adjust = (balance: MemberBalance): MemberBalance =>
    balance.balanceTypeId === id
      ? { ...balance, availableUnits: balance.availableUnits + units }
      : balance;
  const balances: Member["balances"] = entry.member.balances.map(adjust);
  entry.member = { ...entry.member, balances };
};
