import type { Offer } from "../../stores/Offer.ts";
import { stores } from "../../stores/stores.ts";

/**
 * The place whose food the guest chooses from: that of the order in progress, or of what they have
 * chosen for one. Items, extras and selling hours are read as they are there.
 */
export const getMenuPlace = (): Offer => {
  const { order, selections, formerPlace } = stores.order.data;
  const siteId = order?.siteId || selections.siteId;
  if (!siteId) return formerPlace ?? {};
  const locationId = order?.siteOrderLocationId ?? selections.siteOrderLocationId;
  return { siteId, siteOrderLocationId: locationId };
};

/** The records that come with an order are those of its cinema. */
export const getOrderCinema = (): Offer => ({ siteId: getMenuPlace().siteId });
