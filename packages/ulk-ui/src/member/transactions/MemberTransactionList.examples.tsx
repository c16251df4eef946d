/*
 * Draws the transaction list's table and skeleton with fixed data. The table gets its settings
 * from a context provided here instead of from the list component, so nothing has to be loaded.
 */
import type { MemberTransaction } from "ulk-domain/sales-api/contract";
import { storeExampleMemberships } from "../exampleMember.ts";
import { memberTransactionListDefaults } from "./MemberTransactionList.defaults.ts";
import type { TransactionTotalsMode } from "./MemberTransactionList.defaults.ts";
import { MemberTransactionListContext } from "./MemberTransactionListContext.ts";
import { MemberTransactionListSkeleton } from "./MemberTransactionListSkeleton.tsx";
import { MemberTransactionListTable } from "./MemberTransactionListTable.tsx";

// Runs on import, so that the rows find the records they look up, such as the points balance type.
storeExampleMemberships();

/**
 * Both purchases are alike except for their ids, which the table uses as row keys. The cast allows
 * leaving out fields.
 */
const transactions = [1, 2].map((id) => ({
  id: String(id),
  createdAt: "2026-12-20T19:00:00Z",
  totalPriceIncludingTax: 41.7,
  showtimes: [],
  items: [],
  balanceAdjustments: [
    { balanceTypeId: "points", units: 120 },
    { balanceTypeId: "points", units: -50 },
  ],
})) as unknown as MemberTransaction[];

const draw = (transactionTotalsMode: TransactionTotalsMode) => (
  <MemberTransactionListContext
    value={{
      ...memberTransactionListDefaults,
      config: { ...memberTransactionListDefaults.config, transactionTotalsMode },
    }}
  >
    <MemberTransactionListTable transactions={transactions} />
  </MemberTransactionListContext>
);

export const memberTransactionListExamples = {
  Points: draw("BalanceAdjustment"),
  Prices: draw("Price"),
  Loading: <MemberTransactionListSkeleton />,
};
