/*
 * Lists the tickets of one showtime below a divider, with lines of the same group drawn as one
 * entry. `ticketLineGroupKey` says which lines belong together, and each group gives one line, its
 * quantity and the key by which React tells the entries apart.
 */
import { observer } from "mobx-react-lite";
import { use } from "react";
import { groupOrderLines, ticketLineGroupKey } from "ulk-domain/order/contents";
import type { OrderTicketLine } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { OrderTicket } from "../line/OrderTicket.tsx";
import { OrderCartContext } from "./OrderCartContext.ts";
import { OrderCartSectionDivider } from "./OrderCartSectionDivider.tsx";

const css = cssBlock("wx-order-cart-ticket-list");

interface OrderCartTicketListProps {
  orderTickets: readonly OrderTicketLine[];
}

export const OrderCartTicketList = observer(({ orderTickets }: OrderCartTicketListProps) => {
  const { config, displayText, events } = use(OrderCartContext);
  // Without this, a showtime without tickets would still get a title and perhaps a button.
  if (orderTickets.length === 0) return null;
  return (
    <ul className={css.block()}>
      <OrderCartSectionDivider
        title={displayText.ticketsSectionTitle}
        actionButtonLabel={displayText.ticketsSectionActionButtonLabel}
        showActionButton={config.tickets.showActionButton}
        onActionButtonClicked={events.onTicketsActionButtonClicked}
      />
      {groupOrderLines(orderTickets, ticketLineGroupKey).map(({ key, line, quantity }) => (
        <OrderTicket key={key} ticketLine={line} quantity={quantity} />
      ))}
    </ul>
  );
});
OrderCartTicketList.displayName = "OrderCartTicketList";
