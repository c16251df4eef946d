/*
 * Draws the items of a completed order, its tickets, and both together for a refund. Items keep
 * one row per line, while tickets are grouped first and get one row per group with its quantity.
 * The refund list is built from the other two and switches its tickets to refundable prices. Each
 * list draws nothing without lines, so no empty element is left on the page.
 */
import { observer } from "mobx-react-lite";
import { groupOrderLines, ticketLineGroupKey } from "ulk-domain/order/contents";
import type { OrderItemLine, OrderTicketLine } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { OrderItem } from "./OrderItem.tsx";
import { OrderTicket } from "./OrderTicket.tsx";

interface Items {
  itemLines: readonly OrderItemLine[];
}

interface Tickets {
  ticketLines: readonly OrderTicketLine[];
  /**
   * Handed on to OrderTicket as it is; left out, the rows show the usual ticket price.
   */
  showRefundablePrice?: boolean;
}

const itemListCss = cssBlock("wx-completed-order-item-list");
const ticketListCss = cssBlock("wx-completed-order-ticket-list");
const refundListCss = cssBlock("wx-completed-order-refund-list");

export const CompletedOrderItemList = observer(({ itemLines }: Items) =>
  itemLines.length === 0 ? null : (
    <ul className={itemListCss.block()}>
      {itemLines.map((itemLine) => (
        <OrderItem key={itemLine.id} itemLine={itemLine} />
      ))}
    </ul>
  ),
);
// The function inside observer has no name of its own, so React's tools take it from here.
CompletedOrderItemList.displayName = "CompletedOrderItemList";

/** Equal tickets share a line. */
export const CompletedOrderDetailsTicketList = observer((props: Tickets) => {
  const { ticketLines, showRefundablePrice } = props;
  if (ticketLines.length === 0) return null;
  // The key of the group doubles as the React key, so it has to differ between groups.
  return (
    <ul className={ticketListCss.block()}>
      {groupOrderLines(ticketLines, ticketLineGroupKey).map(({ key, line, quantity }) => (
        <OrderTicket
          key={key}
          ticketLine={line}
          quantity={quantity}
          showRefundablePrice={showRefundablePrice}
        />
      ))}
    </ul>
  );
});
CompletedOrderDetailsTicketList.displayName = "CompletedOrderDetailsTicketList";

/** What a refund returns. */
export const CompletedOrderRefundList = ({ ticketLines, itemLines }: Tickets & Items) =>
  ticketLines.length + itemLines.length === 0 ? null : (
    <div className={refundListCss.block()}>
      <CompletedOrderDetailsTicketList ticketLines={ticketLines} showRefundablePrice />
      <CompletedOrderItemList itemLines={itemLines} />
    </div>
  );
CompletedOrderRefundList.displayName = "CompletedOrderRefundList";
