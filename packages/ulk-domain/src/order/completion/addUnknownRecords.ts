import { completeRecord } from "../../sales-api/completeRecord.ts";
import type { CompletedOrderRelatedData } from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { film, showtime, site } from "../../sales-api/defaults/browsing.ts";
import type { Defaults } from "../../sales-api/defaults/Defaults.ts";
import { item } from "../../sales-api/defaults/menu.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";

interface Identified {
  id: string;
}

/** Keeps the list as it is if it has a record for each id. */
const addUnknown = <Entity extends Identified>(
  list: readonly Entity[] | undefined,
  ids: readonly string[],
  defaults: Defaults<Entity>,
  fields: Partial<Entity> = {},
) => {
  const known = new Set(list?.map(({ id }) => id));
  const unknown = [...new Set(ids)].filter((id) => !known.has(id));
  const added = unknown.map((id) => completeRecord({ ...fields, id } as Entity, defaults));
  return [...(list ?? []), ...added];
};

/**
 * Adds an empty record for each that the orders refer to and that the server has left out: without
 * its film, a paid ticket still has its code and seats.
 */
export const addUnknownRecords = (
  orders: readonly Order[],
  relatedData: CompletedOrderRelatedData,
): CompletedOrderRelatedData => {
  const visits = orders.flatMap((order) => order.showtimes ?? []);
  const showtimes = addUnknown(
    relatedData.showtimes,
    visits.map(({ showtimeId }) => showtimeId),
    showtime,
    { filmId: "" },
  );
  return {
    ...relatedData,
    showtimes,
    films: addUnknown(
      relatedData.films,
      showtimes.map(({ filmId }) => filmId),
      film,
    ),
    sites: addUnknown(
      relatedData.sites,
      orders.map(({ siteId }) => siteId),
      site,
    ),
    items: addUnknown(
      relatedData.items,
      orders.flatMap((order) => getOrderItemLines(order).map(({ itemId }) => itemId)),
      item,
    ),
  };
};
