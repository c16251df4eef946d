/*
 * Shows the lists of a completed order and a refund, using the shared example order.
 */
import {
  createExampleItem,
  createExampleTicket,
  exampleItems,
  exampleTickets,
  storeExampleOrder,
} from "../exampleOrder.ts";
import {
  CompletedOrderDetailsTicketList,
  CompletedOrderItemList,
  CompletedOrderRefundList,
} from "./CompletedOrderLists.tsx";

// The rows look up their names in this order, so it is stored first.
storeExampleOrder();

const cheese = createExampleItem("cheese", 9.35, {
  type: "WeightBased",
  weight: 0.5,
  unitAbbreviation: "kg",
});

/**
 * The refund copies each item line before marking it, which leaves the shared examples unchanged.
 */
export const orderLinesExamples = {
  Tickets: (
    <CompletedOrderDetailsTicketList
      ticketLines={[...exampleTickets, createExampleTicket("family", 39)]}
    />
  ),
  Items: <CompletedOrderItemList itemLines={[...exampleItems, cheese]} />,
  "A refund": (
    <CompletedOrderRefundList
      ticketLines={exampleTickets}
      itemLines={exampleItems.slice(1).map((line) => ({ ...line, refundStatus: "Refunded" }))}
    />
  ),
};
