import { withTimeout } from "../../http/withTimeout.ts";
import { logger } from "../../logger/logger.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import {
  createLoadable,
  ensureLoadable,
  hasBeenLoaded,
  mergeLoadableInAction,
} from "../../stores/loadable.ts";
import { loadWithCache } from "../../stores/loadWithCache.ts";
import { offerKey } from "../../stores/Offer.ts";
import type { Offer } from "../../stores/Offer.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";

const request = ({ showtimeId, siteId = "", siteOrderLocationId }: Offer) => {
  const { discountAvailability } = ulkapiClient.instance.v1.sales.availability;
  if (showtimeId) return discountAvailability.getForShowtime(showtimeId);
  return siteOrderLocationId
    ? discountAvailability.getForSiteOrderLocation(siteId, siteOrderLocationId)
    : discountAvailability.getForSite(siteId);
};

const findEntry = (offer: Offer) =>
  ensureLoadable(stores.salesData.data.discountAvailabilitiesByOffer, offerKey(offer));

/** Which discounts are available now for a showtime, or with the menu of a place. */
export const loadDiscountAvailability = async (offer: Offer, reload = false) => {
  if (!offer.showtimeId) assertIds("Cannot load discount availability", { siteId: offer.siteId });
  return loadWithCache({
    api: () => request(offer),
    state: findEntry(offer),
    cacheDuration: 0,
    onSuccess: ({ discountAvailabilities }) =>
      Object.fromEntries(discountAvailabilities.map((one) => [one.discountId, one])),
    reloadCachedData: reload,
  });
};

/** In milliseconds. An answer that comes later still counts. */
const timeLimit = 5000;

/**
 * Loads them for pages that sell. Without an answer they sell all the same, only without the discounts
 * that may not be available.
 */
export const tryLoadingDiscountAvailability = async (offer: Offer) => {
  try {
    await withTimeout(() => loadDiscountAvailability(offer), timeLimit);
  } catch (error) {
    logger.warn("Selling without discounts that may not be available.", error);
    const entry = findEntry(offer);
    if (!hasBeenLoaded(entry)) mergeLoadableInAction(entry, createLoadable({}, 0));
  }
};

/** Whether it is known which discounts are available, or that nobody says so. */
export const hasDiscountAvailability = (offer: Offer) =>
  hasBeenLoaded(stores.salesData.data.discountAvailabilitiesByOffer.get(offerKey(offer)));
