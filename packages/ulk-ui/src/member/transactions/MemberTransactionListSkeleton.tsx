import { cssBlock } from "../../frame/cssBlock.ts";
import "./MemberTransactionListTable.css";

const rowCss = cssBlock("wx-member-transaction-list-table-row-skeleton");

/**
 * Hidden from assistive technology, as it has no content to announce. The four rows are fixed and
 * keep their order, so the index will do as their key.
 */
export const MemberTransactionListSkeleton = () => (
  <div className="wx-member-transaction-list" aria-hidden>
    <table className="wx-member-transaction-list-table-skeleton">
      <thead className="wx-member-transaction-list-skeleton-table-header">
        <tr>
          <td />
          <td />
          <td />
        </tr>
      </thead>
      <tbody>
        {Array.from({ length: 4 }, (_, index) => (
          <tr key={index} className={rowCss.block()}>
            <td className={rowCss.element("date")}>
              <div className="wx-skeleton" />
            </td>
            <td className={rowCss.element("details")}>
              <div className="wx-skeleton" />
            </td>
            <td className={rowCss.element("cost")}>
              <div className="wx-skeleton" />
            </td>
          </tr>
        ))}
      </tbody>
    </table>
  </div>
);
MemberTransactionListSkeleton.displayName = "MemberTransactionListSkeleton";
