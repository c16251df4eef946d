import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";

/** All texts in a record, and so the ids of all that it refers to. */
const collectTexts = (value: unknown, texts = new Set<string>()) => {
  if (typeof value === "string") texts.add(value);
  else if (value && typeof value === "object")
    for (const part of Object.values(value)) collectTexts(part, texts);
  return texts;
};

/** The server sends the records of many orders at once: with all of them, 30 orders fill the storage. */
const keepOwnRecords = (order: Order, data: CompletedOrderRelatedData) => {
  const texts = collectTexts(order);
  const keep = <Entity extends { id: string }>(list: readonly Entity[] | undefined) =>
    (list ?? []).filter(({ id }) => texts.has(id));
  const showtimes = keep(data.showtimes);
  for (const { filmId, siteId, screenId } of showtimes)
    for (const id of [filmId, siteId, screenId]) if (id) texts.add(id);
  const films = keep(data.films);
  for (const { censorRatingId } of films) if (censorRatingId) texts.add(censorRatingId);
  return {
    films,
    ticketTypes: keep(data.ticketTypes),
    items: keep(data.items),
    itemServiceAreas: keep(data.itemServiceAreas),
    itemShowtimeDeliveryWindows: keep(data.itemShowtimeDeliveryWindows),
    itemPostalDeliveryMethods: keep(data.itemPostalDeliveryMethods),
    showtimes,
    sites: keep(data.sites),
    screens: keep(data.screens),
    censorRatings: keep(data.censorRatings),
    areaCategories: keep(data.areaCategories),
  };
};

/**
 * The orders of a visit as the phone stores them: each by itself, with only the records that it
 * refers to. `joinStoredOrders` puts them together again.
 */
export const separateOrders = (
  orders: readonly Order[],
  relatedData: CompletedOrderRelatedData,
): CompletedOrderRecord[] =>
  orders.map((order) => ({
    order,
    linkedOrders: [],
    relatedData: keepOwnRecords(order, relatedData),
  }));
