/*
 * Turns one transaction into a table row. The transaction holds mostly ids, so the row looks up
 * films, sites, tickets, items and balance types in the member's stores, and leaves out what it
 * can't find. The totals mode then decides whether points, the price or both are drawn. Some
 * values are drawn twice under different class names, so that styles can choose between them.
 */
import { observer } from "mobx-react-lite";
import {
  getBalanceType,
  getLoyaltyFilm,
  getLoyaltyItem,
  getLoyaltyShowtime,
  getLoyaltySite,
  getLoyaltyTicketType,
  getTransactionBalance,
} from "ulk-domain/member/account";
import { groupBy } from "ulk-domain/records";
import type { MemberTransaction, TranslatableText } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { formatMemberBalance } from "../../texts/memberBalance.ts";
import { MissingRecord } from "../MissingRecord.tsx";
import { TransactionTotalsMode } from "./MemberTransactionList.defaults.ts";
import { useMemberTransactionList } from "./MemberTransactionListContext.ts";

const css = cssBlock("wx-member-transaction-list-table-row");

/** How many of each were bought, in the order of their first one. */
const countByName = (
  ids: readonly string[],
  getName: (id: string) => TranslatableText | undefined,
) =>
  [...groupBy(ids, (id) => id)].flatMap(([id, { length: quantity }]) => {
    // An id without a known name is dropped, not shown as a number: cola, cola, unknown gives the
    // single line "2x Cola".
    const name = getName(id);
    return name ? { id, quantity, name } : [];
  });

/**
 * Gives undefined instead of a function when there is no id or no record for it, so callers have
 * to check before they format.
 */
const useFormatUnits = (balanceTypeId: string | undefined) => {
  const { i18n, displayText } = useUlkContext();
  const balanceType = balanceTypeId ? getBalanceType(balanceTypeId) : undefined;
  return (
    balanceType &&
    ((units: number) => formatMemberBalance(i18n, displayText.member, units, balanceType))
  );
};

/** What was bought, when and where, and what it cost. */
export const MemberTransactionListTableRow = observer(
  (props: { transaction: MemberTransaction }) => {
    const { transaction } = props;
    const { config } = useMemberTransactionList();
    const { i18n } = useUlkContext();
    // Only the first showtime is shown. A purchase of items alone has none, and then film, site
    // and tickets are all absent.
    const [visit] = transaction.showtimes;
    // Each lookup depends on the one before: without the showtime there is neither film nor site,
    // even if those records are known.
    const showtime = visit && getLoyaltyShowtime(visit.showtimeId);
    const film = showtime && getLoyaltyFilm(showtime.filmId);
    const site = showtime && getLoyaltySite(showtime.siteId);
    // Tickets come before items, each group in the order of purchase.
    const lines = [
      ...countByName(
        (visit?.tickets ?? []).map(({ ticketTypeId }) => ticketTypeId),
        (id) => getLoyaltyTicketType(id)?.description,
      ),
      ...countByName(
        transaction.items.map(({ itemId }) => itemId),
        (id) => getLoyaltyItem(id)?.name,
      ),
    ];

    const mode = config.transactionTotalsMode;
    const showBalance = mode !== TransactionTotalsMode.Price;
    const price = transaction.totalPriceIncludingTax;
    // `Price` shows every price, even 0. `PriceAndBalanceAdjustment` leaves out a price of 0, so a
    // purchase paid with 50 points shows just the points. `BalanceAdjustment` shows no price.
    const showPrice =
      !showBalance || (mode === TransactionTotalsMode.PriceAndBalanceAdjustment && price !== 0);
    // Both amounts are without a sign: adjustments of 120 and -50 points give 120 earned and 50
    // spent. The minus and plus are added when drawing.
    const { balanceTypeId, earned, spent } = getTransactionBalance(transaction);
    // Called in every mode, even where its result isn't used, because it is a hook.
    const formatUnits = useFormatUnits(balanceTypeId);
    // False or undefined when there is nothing to show, which React draws as nothing. Zero is
    // ruled out first, or "0 points" would appear.
    const earnedUnits = showBalance && earned !== 0 && formatUnits?.(earned);
    const spentUnits = showBalance && spent !== 0 && formatUnits?.(spent);
    // Tells a missing balance type from a purchase that changed no points. Only the first is
    // reported, and only in modes that would have shown the amount.
    const isBalanceMissing = showBalance && !formatUnits && (earned !== 0 || spent !== 0);

    // Told in the time zone of the cinema when the site is known, since a late purchase can fall
    // on another day elsewhere.
    const date =
      transaction.createdAt &&
      i18n.date(transaction.createdAt, {
        format: "DateShort",
        ianaTimeZoneName: site?.ianaTimeZoneName,
      });
    // The date has a cell of its own and a copy among the details, and earned points likewise
    // appear there with a plus sign. The cell for earned points stays when it is empty, to keep
    // the columns in line.
    return (
      <tr className={css.block()}>
        <td className={css.element("date")}>{date}</td>
        <td className={css.element("details")}>
          <span className={css.element("details-date")}>{date}</span>
          {film && (
            <span className={css.element("details-film")}>{i18n.translatable(film.title)}</span>
          )}
          {lines.length > 0 && (
            <ul className={css.element("details-line-items")}>
              {lines.map(({ id, quantity, name }) => (
                <li key={id}>{`${quantity}x ${i18n.translatable(name)}`}</li>
              ))}
            </ul>
          )}
          {site && (
            <span className={css.element("details_site")}>{i18n.translatable(site.name)}</span>
          )}
          {earnedUnits && (
            <span className={css.element("positive-balance-adjustment-with-prefix")}>
              {`+${earnedUnits}`}
            </span>
          )}
          {isBalanceMissing && (
            <MissingRecord reason="Cannot format balance adjustment without related BalanceType." />
          )}
        </td>
        {showBalance && (
          <td className={css.element("positive-balance-adjustment")}>
            {earnedUnits && (
              <span className={css.element("positive-balance-adjustment-without-prefix")}>
                {earnedUnits}
              </span>
            )}
          </td>
        )}
        <td className={css.element("cost")}>
          {spentUnits && (
            <>
              <span className={css.element("negative-balance-adjustment-without-prefix")}>
                {spentUnits}
              </span>
              <span className={css.element("negative-balance-adjustment-with-prefix")}>
                {`-${spentUnits}`}
              </span>
            </>
          )}
          {showPrice && <span className={css.element("price")}>{i18n.currency(price)}</span>}
        </td>
      </tr>
    );
  },
);
MemberTransactionListTableRow.displayName = "MemberTransactionListTableRow";
