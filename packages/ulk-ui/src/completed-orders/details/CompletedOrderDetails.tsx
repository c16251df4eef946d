/*
 * Draws one order as a card that reads like a receipt. Ticket and item lines are first split by
 * whether they were refunded: what was kept fills the upper sections, and the refunded lines of
 * both kinds meet in one section further down. A section without lines is left out, but the totals
 * of what was not refunded are drawn in any case. The refund button at the end gets `onShowOrder`,
 * so that it can lead to another order of the visit.
 */
import { getOrderItemLines } from "ulk-domain/order/contents";
import { getFirstItemDeliveryComment } from "ulk-domain/order/deliveries";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { CompletedOrderTotalsDisplayMode } from "ulk-domain/order/totals";
import { RefundStatus } from "ulk-domain/sales-api/contract";
import type { Order } from "ulk-domain/sales-api/contract";
import { Detail } from "../../basics/detail/Detail.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import {
  CompletedOrderDetailsTicketList,
  CompletedOrderItemList,
  CompletedOrderRefundList,
} from "../../order/line/CompletedOrderLists.tsx";
import { CompletedOrderTotals } from "../../order/totals/CompletedOrderTotals.tsx";
import { CompletedOrderRefundActionButton } from "../refund/CompletedOrderRefundActionButton.tsx";
import { CompletedOrderCard } from "../section/CompletedOrderCard.tsx";
import { CompletedOrderDetailsSection } from "../section/CompletedOrderDetailsSection.tsx";
import { CompletedOrderIdentifier } from "../section/CompletedOrderIdentifier.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import "./CompletedOrderDetails.css";

const css = cssBlock("wx-completed-order-details");

/**
 * The order of the two statuses fixes the order of the result, kept lines first, and the callers'
 * destructuring depends on it. The cast is needed because `map` is typed as an array of any
 * length. Of three lines with only the middle one refunded, the first and third come back in the
 * first list and the second in the other. A line is in neither list if its status is neither of
 * these two.
 */
const splitByRefund = <Line extends { refundStatus: RefundStatus }>(lines: readonly Line[]) =>
  [RefundStatus.NotRefunded, RefundStatus.Refunded].map((status) =>
    lines.filter(({ refundStatus }) => refundStatus === status),
  ) as [kept: Line[], refunded: Line[]];

interface CompletedOrderDetailsProps {
  order: Order;
  /**
   * False when the section around the card already shows the identifier, so that it does not
   * appear twice.
   */
  showIdentifier: boolean;
  /** Shows another order of the same visit. */
  onShowOrder: (orderId: string) => void;
}

/** What one order contains and what it cost, as on a receipt. */
export const CompletedOrderDetails = (props: CompletedOrderDetailsProps) => {
  const { order, showIdentifier, onShowOrder } = props;
  const { config, displayText } = useCompletedOrderComponent();
  const { patronCommentFormat } = useDisplayText().order;
  const i18n = useI18n();
  const isStandard = isCompletedStandardOrder(order);
  // Tickets are taken from the first showtime, and only for a standard order. If the order is of
  // another type or has no showtime, `||` replaces the false or undefined value with an empty
  // list, so `splitByRefund` can always filter.
  const [tickets, refundedTickets] = splitByRefund(
    (isStandard && order.showtimes?.[0]?.tickets) || [],
  );
  const [items, refundedItems] = splitByRefund(getOrderItemLines(order));
  // One refunded line of either kind is enough. This also sets the modifier on the card's class,
  // so the look of the card and its refund section go together.
  const hasRefunds = refundedTickets.length + refundedItems.length > 0;
  // One comment stands for the whole order. It is drawn inside the section of kept items, so it
  // disappears with them once every item is refunded.
  const comment = getFirstItemDeliveryComment(order);
  // Tickets, items and refunds are siblings within the card and therefore share one level, which
  // is configured apart from that of the surrounding section.
  const headingLevel = config.orderDetailsSectionHeadingLevel;
  // With a refund the totals appear twice, both from the same `order`, and only `displayMode`
  // tells them apart. If everything is refunded, the ticket and item sections are gone, but the
  // first totals remain above the refunds.
  return (
    <CompletedOrderCard className={css.block({ hasRefunds })}>
      {showIdentifier && <CompletedOrderIdentifier order={order} />}
      {tickets.length > 0 && (
        <CompletedOrderDetailsSection
          className={css.element("tickets")}
          heading={displayText.orderDetailsTicketsSectionHeading}
          headingLevel={headingLevel}
        >
          <CompletedOrderDetailsTicketList ticketLines={tickets} />
        </CompletedOrderDetailsSection>
      )}
      {items.length > 0 && (
        <CompletedOrderDetailsSection
          className={css.element("items")}
          heading={
            isStandard
              ? displayText.orderDetailsItemsSectionHeading
              : displayText.orderDetailsGiftShopItemsSectionHeading
          }
          headingLevel={headingLevel}
        >
          <CompletedOrderItemList itemLines={items} />
          {comment && (
            <Detail
              className={css.element("item-deliveries-comment")}
              label={displayText.orderDetailsItemDeliveriesCommentLabel}
              content={i18n.template(patronCommentFormat, { comment })}
            />
          )}
        </CompletedOrderDetailsSection>
      )}
      <CompletedOrderTotals
        order={order}
        displayMode={CompletedOrderTotalsDisplayMode.NotRefunded}
      />
      {hasRefunds && (
        <CompletedOrderDetailsSection
          className={css.element("refunds")}
          heading={displayText.orderDetailsRefundsSectionHeading}
          headingLevel={headingLevel}
        >
          <CompletedOrderRefundList ticketLines={refundedTickets} itemLines={refundedItems} />
          <CompletedOrderTotals
            order={order}
            displayMode={CompletedOrderTotalsDisplayMode.Refunded}
          />
        </CompletedOrderDetailsSection>
      )}
      <CompletedOrderRefundActionButton
        order={order}
        className={css.element("refund-button")}
        onShowOrder={onShowOrder}
      />
    </CompletedOrderCard>
  );
};
CompletedOrderDetails.displayName = "CompletedOrderDetails";
