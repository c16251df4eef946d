/*
 * Draws the body of the refund dialog: a message on top, and below it, if the whole order can be
 * refunded, a card with what is given back. The message and the card both depend on
 * isFullRefundAvailable, so a summary doesn't appear under a text that refuses the refund. Texts
 * and heading level come from the component context, whereas the order is handed down as a prop.
 */
import { isFullRefundAvailable } from "ulk-domain/order/completion";
import { getOrderItemLines } from "ulk-domain/order/contents";
import { CompletedOrderTotalsDisplayMode } from "ulk-domain/order/totals";
import type { Order, RefundAvailability } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import {
  CompletedOrderDetailsTicketList,
  CompletedOrderItemList,
} from "../../order/line/CompletedOrderLists.tsx";
import { CompletedOrderTotals } from "../../order/totals/CompletedOrderTotals.tsx";
import { CompletedOrderCard } from "../section/CompletedOrderCard.tsx";
import { CompletedOrderDetailsSection } from "../section/CompletedOrderDetailsSection.tsx";
import { CompletedOrderIdentifier } from "../section/CompletedOrderIdentifier.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { getRefundModalMessage } from "./getRefundModalMessage.ts";
import "./CompletedOrderRefundModalDetails.css";

const css = cssBlock("wx-completed-order-refund-modal-details");

/**
 * Asks for nothing but refundAvailability, so that one filter serves ticket lines and item lines
 * alike.
 */
const isRefundable = (line: { refundAvailability: RefundAvailability }) =>
  line.refundAvailability.isAvailable;

const RefundSummary = ({ order }: { order: Order }) => {
  const { config, displayText } = useCompletedOrderComponent();
  // Applies to the two sections in the card, by default h3; the heading above the card is h3
  // whatever the config says.
  const headingLevel = config.orderDetailsSectionHeadingLevel;
  // Reads the first showtime alone. An order without showtimes, such as one from the gift shop,
  // gives an empty list, and the tickets section is then left out.
  const tickets = (order.showtimes?.[0]?.tickets ?? []).filter(isRefundable);
  // Of three item lines with one refundable, just that one is listed, which fits the Refundable
  // mode of the totals below.
  const items = getOrderItemLines(order).filter(isRefundable);
  return (
    <>
      <Heading level="h3" className={css.element("summary-heading")}>
        <DisplayText label={displayText.orderDetailsHeading} />
      </Heading>
      <CompletedOrderCard className={css.element("summary", {}, "wx-completed-order-details")}>
        <CompletedOrderIdentifier order={order} />
        {tickets.length > 0 && (
          <CompletedOrderDetailsSection
            className={css.element("tickets")}
            heading={displayText.orderDetailsTicketsSectionHeading}
            headingLevel={headingLevel}
          >
            <CompletedOrderDetailsTicketList ticketLines={tickets} showRefundablePrice />
          </CompletedOrderDetailsSection>
        )}
        {items.length > 0 && (
          <CompletedOrderDetailsSection
            className={css.element("items")}
            heading={displayText.orderDetailsItemsSectionHeading}
            headingLevel={headingLevel}
          >
            <CompletedOrderItemList itemLines={items} />
          </CompletedOrderDetailsSection>
        )}
        <CompletedOrderTotals
          order={order}
          displayMode={CompletedOrderTotalsDisplayMode.Refundable}
        />
      </CompletedOrderCard>
    </>
  );
};
RefundSummary.displayName = "RefundSummary";

/** What will be refunded, or why nothing can be. */
export const CompletedOrderRefundModalDetails = ({ order }: { order: Order }) => {
  const { displayText } = useCompletedOrderComponent();
  return (
    <div className={css.block()}>
      <DisplayText
        className={css.element("message")}
        label={getRefundModalMessage(order, displayText)}
      />
      {isFullRefundAvailable(order) && <RefundSummary order={order} />}
    </div>
  );
};
CompletedOrderRefundModalDetails.displayName = "CompletedOrderRefundModalDetails";
