import { randomUUID } from "node:crypto";
import type { MemberTransaction, MemberTransactionsAnswer } from "ulk-domain/sales-api/contract";
import { filmsOf, sitesOf } from "../browsing/catalogue.ts";
import { pick } from "../browsing/pick.ts";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { operations, Refusal } from "../chain/operations.ts";
import { check, numberText, optional, record } from "../chain/shapes.ts";
import { itemsOf } from "../items/menu.ts";
import { ticketTypesOf } from "../tickets/prices.ts";
import { adjustBalance, balanceTypesOf, primaryBalanceType } from "./balance.ts";
import type { MemberEntry } from "./members.ts";
import { pastPurchasesOf } from "./pastPurchases.ts";
import { requireMember } from "./session.ts";

/** Writes a completed order on the member's account. It earns one point for each whole unit of money. */
export const recordPurchase = (
  chain: Chain,
  entry: MemberEntry,
  {
    unitsSpent = 0,
    ...purchase
  }: Pick<MemberTransaction, "siteId" | "totalPriceIncludingTax" | "showtimes" | "items"> & {
    /** What the member's balance has paid; it is taken from there separately. */
    unitsSpent?: number;
  },
) => {
  const { id: balanceTypeId } = primaryBalanceType(chain);
  const earned = Math.floor(purchase.totalPriceIncludingTax);
  const adjustments = [earned, -unitsSpent].filter((units) => units !== 0);
  adjustBalance(chain, entry, earned);
  entry.purchases = [
    {
      ...purchase,
      id: randomUUID(),
      createdAt: new Date(chain.now()).toISOString(),
      balanceAdjustments: adjustments.map((units) => ({ balanceTypeId, units })),
    },
    ...entry.purchases,
  ];
};

const relatedToTransactions = (
  chain: Chain,
  transactions: MemberTransaction[],
): MemberTransactionsAnswer["relatedData"] => {
  const visits = transactions.flatMap(({ showtimes }) => showtimes);
  const showtimes = visits.flatMap(({ showtimeId }) => findShowtime(chain, showtimeId) ?? []);
  const adjustments = transactions.flatMap(({ balanceAdjustments }) => balanceAdjustments);
  return {
    sites: pick(
      sitesOf(chain),
      transactions.map(({ siteId }) => siteId),
    ),
    films: pick(
      filmsOf(chain),
      showtimes.map(({ filmId }) => filmId),
    ),
    items: pick(
      itemsOf(chain),
      transactions.flatMap(({ items }) => items.map(({ itemId }) => itemId)),
    ),
    showtimes,
    ticketTypes: pick(
      ticketTypesOf(chain),
      visits.flatMap(({ tickets }) => tickets.map(({ ticketTypeId }) => ticketTypeId)),
    ),
    balanceTypes: pick(
      balanceTypesOf(chain),
      adjustments.map(({ balanceTypeId }) => balanceTypeId),
    ),
  };
};

export const transactionOperations = operations({
  "GET members/current/transactions": ({ chain, headers, query }): MemberTransactionsAnswer => {
    const entry = requireMember(chain, headers);
    const { limit = 10, offset = 0 } = check(
      Object.fromEntries(query),
      record<{ limit?: number; offset?: number }>({
        limit: optional(numberText),
        offset: optional(numberText),
      }),
    );
    if (limit < 1 || offset < 0)
      throw new Refusal(400, { message: "There is no such part of the list." });
    const all = [...entry.purchases, ...pastPurchasesOf(chain, entry.id)];
    const results = all.slice(offset, offset + limit);
    return {
      results,
      hasMoreResults: all.length > offset + limit,
      relatedData: relatedToTransactions(chain, results),
    };
  },
});
