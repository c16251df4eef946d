/*
 * Draws transactions as a table whose columns depend on the totals mode. The settings come from
 * the list's context and the transactions from props, so the table can be drawn without the
 * loading around it. The header is made here, while each transaction is passed to a row component.
 */
import type { MemberTransaction } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { TransactionTotalsMode } from "./MemberTransactionList.defaults.ts";
import { useMemberTransactionList } from "./MemberTransactionListContext.ts";
import { MemberTransactionListTableRow } from "./MemberTransactionListTableRow.tsx";
import "./MemberTransactionListTable.css";

interface MemberTransactionListTableProps {
  /**
   * Drawn in the given order, without sorting. The ids have to be unique, as they are the row
   * keys.
   */
  transactions: readonly MemberTransaction[];
}

const css = cssBlock("wx-member-transaction-list-table");
const headerCss = cssBlock("wx-member-transaction-list-table-header");
const bodyCss = cssBlock("wx-member-transaction-list-table-body");

/**
 * Has to offer the same columns as a row has cells: three in `Price` mode, and a fourth for earned
 * points in the others. A change to this condition belongs in the row as well.
 */
const MemberTransactionListTableHeader = () => {
  const { config, displayText } = useMemberTransactionList();
  return (
    <thead className={headerCss.block()}>
      <tr>
        <th className={headerCss.element("date")}>{displayText.tableColumnDateHeaderLabel}</th>
        <th className={headerCss.element("details")}>
          {displayText.tableColumnDetailsHeaderLabel}
        </th>
        {config.transactionTotalsMode !== TransactionTotalsMode.Price && (
          <th className={headerCss.element("positive-balance-adjustment")}>
            {displayText.tableColumnBalanceEarnedHeaderLabel}
          </th>
        )}
        <th className={headerCss.element("cost")}>{displayText.tableColumnPaymentHeaderLabel}</th>
      </tr>
    </thead>
  );
};
MemberTransactionListTableHeader.displayName = "MemberTransactionListTableHeader";

export const MemberTransactionListTable = (props: MemberTransactionListTableProps) => {
  // The mode also goes into the table's class, which lets the stylesheet tell the layouts apart.
  const { config } = useMemberTransactionList();
  return (
    <table className={css.block({ mode: config.transactionTotalsMode })}>
      <MemberTransactionListTableHeader />
      <tbody className={bodyCss.block()}>
        {props.transactions.map((transaction) => (
          <MemberTransactionListTableRow key={transaction.id} transaction={transaction} />
        ))}
      </tbody>
    </table>
  );
};
MemberTransactionListTable.displayName = "MemberTransactionListTable";
