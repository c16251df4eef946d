import { getOrder } from "../lifecycle/currentOrder.ts";
import { reloadOrder } from "../lifecycle/reloadOrder.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItems } from "./orderItems.ts";
import { findOrderTicketType } from "./orderRecords.ts";
import { getOrderShowtimes } from "./orderShowtimes.ts";
import { getOrderRelatedItem } from "./salesItems.ts";

/** Whether it is known what the lines of the order in progress are about. */
export const hasOrderRecords = selector(
  () =>
    getOrderShowtimes().every(({ tickets }) =>
      (tickets ?? []).every(({ ticketTypeId }) => findOrderTicketType(ticketTypeId)),
    ) && getOrderItems().every(({ itemId }) => getOrderRelatedItem(itemId)),
);

/** They come with each answer about an order, but may be gone by the time a page opens. */
export const loadOrderRecords = async () => {
  if (getOrder() && !hasOrderRecords()) await reloadOrder(false);
};
