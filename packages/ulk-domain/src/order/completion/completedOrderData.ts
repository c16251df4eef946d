/*
 * Turns the record of a completed order into the form that the other modules read: the parent
 * order, its child orders, and the related records by id. The linked orders are split off first,
 * because the related data is completed for all of the orders together. The exported data type is
 * taken from what the selector returns, so a change there reaches its users through the type.
 */
import { EntityMap } from "../../records/EntityMap.ts";
import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { selector } from "../../stores/selector.ts";
import { splitLinkedOrders } from "../contents/splitLinkedOrders.ts";
import { addUnknownRecords } from "./addUnknownRecords.ts";

/**
 * Takes the plain lists, so addUnknownRecords has to run before it and not after. Related data
 * that isn't named here passes through the spread unchanged.
 */
const indexAll = (relatedData: CompletedOrderRelatedData) => ({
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

/** The records that orders refer to, by their ids. */
export const indexRelatedData = (
  orders: readonly Order[],
  relatedData: CompletedOrderRelatedData,
) => indexAll(addUnknownRecords(orders, relatedData));

/** A completed order with all that has added food to it, and its related records by their ids. */
export const selectCompletedOrderData = selector((record: CompletedOrderRecord) => {
  const { parentOrder, childOrders, relatedData } = splitLinkedOrders(record);
  return {
    order: parentOrder,
    /** The oldest first. */
    childOrders,
    relatedData: indexRelatedData([parentOrder, ...childOrders], relatedData),
  };
});
export type CompletedOrderData = ReturnType<typeof selectCompletedOrderData>;
