/*
 * Lists the signed-in member's transactions page by page. The operation joins the purchases on the
 * member's entry with the past ones, cuts out the requested part, and collects the sites, films,
 * items and other records which that part refers to. Related data is gathered from the page alone,
 * so its size follows the limit rather than the whole history.
 */
import type { MemberTransaction, MemberTransactionsResponse } from "ulk-domain/sales-api/contract";
import { filmsOf, sitesOf } from "../browsing/catalogue.ts";
import { findShowtime } from "../browsing/schedule.ts";
import { byId } from "../chain/byId.ts";
import type { Chain } from "../chain/chain.ts";
import { operations, Refusal } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { checkQuery, numberText, optional, record } from "../chain/shapes.ts";
import { menuAt } from "../items/menu.ts";
import { ticketTypesById } from "../tickets/ticketTypes.ts";
import { balanceTypesById } from "./memberships.ts";
import { pastPurchasesOf } from "./pastPurchases.ts";
import { requireMember } from "./session.ts";

/**
 * Item ids are looked up on the menu of the transaction's own site, so this runs per transaction
 * before the results are merged.
 */
const itemsIn = ({ siteId, items }: MemberTransaction) =>
  pick(
    menuAt(siteId).items,
    items.map(({ itemId }) => itemId),
  );

const relatedToTransactions = (
  chain: Chain,
  transactions: MemberTransaction[],
): MemberTransactionsResponse["relatedData"] => {
  const visits = transactions.flatMap(({ showtimes }) => showtimes);
  // A showtime that is no longer found is left out, and its film with it, while the transaction
  // itself stays in the results.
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
    items: [...byId(transactions.flatMap(itemsIn)).values()],
    showtimes,
    ticketTypes: pick(
      ticketTypesById,
      visits.flatMap(({ tickets }) => tickets.map(({ ticketTypeId }) => ticketTypeId)),
    ),
    balanceTypes: pick(
      balanceTypesById,
      adjustments.map(({ balanceTypeId }) => balanceTypeId),
    ),
  };
};

export const transactionOperations = operations({
  "GET members/current/transactions": ({ chain, headers, query }): MemberTransactionsResponse => {
    const entry = requireMember(chain, headers);
    const { limit = 10, offset = 0 } = checkQuery(
      query,
      record<{ limit?: number; offset?: number }>({
        limit: optional(numberText),
        offset: optional(numberText),
      }),
    );
    if (limit < 1 || offset < 0)
      throw new Refusal(400, { message: "There is no such part of the list." });
    // Offsets count through this joined list, in which the entry's purchases precede the past
    // ones.
    const all = [...entry.purchases, ...pastPurchasesOf(chain, entry.id)];
    const results = all.slice(offset, offset + limit);
    // With 12 transactions and a limit of 10, offset 0 gives ten results and more to come (12 >
    // 10); offset 10 gives the last two and no more (12 > 20 is false).
    return {
      results,
      hasMoreResults: all.length > offset + limit,
      relatedData: relatedToTransactions(chain, results),
    };
  },
});
