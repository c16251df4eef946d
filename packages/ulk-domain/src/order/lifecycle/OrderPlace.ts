/** A cinema, or the tables in it that have a menu of their own. */
export interface OrderPlace {
  siteId: string;
  siteOrderLocationId?: string;
}
