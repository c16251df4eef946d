import { EntityMap } from "../../records/EntityMap.ts";
import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import { splitLinkedOrders } from "./splitLinkedOrders.ts";

/** The records that orders refer to, by their ids. */
export const indexRelatedData = (relatedData: CompletedOrderRelatedData) => ({
  ...relatedData,
  films: new EntityMap("OrderRelatedFilm", relatedData.films, "id"),
  ticketTypes: new EntityMap("OrderRelatedTicketType", relatedData.ticketTypes, "id"),
  items: new EntityMap("OrderRelatedItem", relatedData.items, "id"),
  itemServiceAreas: new EntityMap("ItemServiceArea", relatedData.itemServiceAreas, "id"),
  itemShowtimeDeliveryWindows: new EntityMap(
    "ItemShowtimeDeliveryWindow",
    relatedData.itemShowtimeDeliveryWindows,
    "id",
  ),
  itemPostalDeliveryMethods: new EntityMap(
    "OrderRelatedItemPostalDeliveryMethod",
    relatedData.itemPostalDeliveryMethods,
    "id",
  ),
  showtimes: new EntityMap("OrderRelatedShowtime", relatedData.showtimes, "id"),
  sites: new EntityMap("Site", relatedData.sites, "id"),
  screens: new EntityMap("Screen", relatedData.screens, "id"),
  censorRatings: new EntityMap("CensorRating", relatedData.censorRatings, "id"),
  areaCategories: new EntityMap("AreaCategory", relatedData.areaCategories, "id"),
});

/** A completed order with all that has added food to it, and its related records by their ids. */
export const selectCompletedOrderData = (record: CompletedOrderRecord) => {
  const { parentOrder, childOrders, relatedData } = splitLinkedOrders(record);
  return {
    order: parentOrder,
    /** The oldest first. */
    childOrders,
    relatedData: indexRelatedData(relatedData),
  };
};
export type CompletedOrderData = ReturnType<typeof selectCompletedOrderData>;
