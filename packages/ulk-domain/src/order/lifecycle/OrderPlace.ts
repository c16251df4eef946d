import { queryKey } from "../../stores/queryKey.ts";

/** A cinema, or the tables in it that have a menu of their own. */
export interface OrderPlace {
  siteId: string;
  siteOrderLocationId?: string;
}

/** Finds what is kept of a place, whatever else the record has. */
export const orderPlaceKey = ({ siteId, siteOrderLocationId }: OrderPlace) =>
  queryKey({ siteId, siteOrderLocationId });
