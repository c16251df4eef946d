import { createContext, use } from "react";
import { findOrderTicketType, getOrderRelatedItem } from "ulk-domain/order/contents";
import type { EntityMap } from "ulk-domain/records";
import type { Item, TicketType } from "ulk-domain/sales-api/contract";

interface OrderRecords {
  items: EntityMap<Item>;
  ticketTypes: EntityMap<TicketType>;
}

/** The records that came with a completed order: it may have been bought on another phone. */
export const OrderRecordsContext = createContext<OrderRecords | undefined>(undefined);

/**
 * Finds what the lines of an order are about: a completed one's, or those of the one in progress. A line whose
 * record is missing still has a price.
 */
export const useOrderRecords = () => {
  const records = use(OrderRecordsContext);
  return {
    isCompletedOrder: records !== undefined,
    findItem: ({ itemId }: { itemId: string }) =>
      records?.items.getOptional(itemId) ?? getOrderRelatedItem(itemId),
    findTicketType: ({ ticketTypeId }: { ticketTypeId: string }) =>
      records?.ticketTypes.getOptional(ticketTypeId) ?? findOrderTicketType(ticketTypeId),
  };
};
