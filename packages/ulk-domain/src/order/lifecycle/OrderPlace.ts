import { queryKey } from "../../stores/queryKey.ts";

/** A cinema, or the tables in it that have a menu of their own. */
export interface OrderPlace {
  siteId: string;
  siteOrderLocationId?: string;
}

/** The key of a place in the stores. Other fields of the record are ignored. */
export const orderPlaceKey = ({ siteId, siteOrderLocationId }: OrderPlace) =>
  queryKey({ siteId, siteOrderLocationId });
