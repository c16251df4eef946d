import type { DiscountAvailabilitiesResponse } from "../../sales-api/contract/discounts.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { loadWithCache } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

const task = "Cannot load discount availability";

const loadDiscountAvailability = (api: () => Promise<DiscountAvailabilitiesResponse>) =>
  loadWithCache({
    api,
    state: stores.salesData.data.discountAvailabilitiesByDiscountId,
    cacheDuration: 0,
    onSuccess: ({ discountAvailabilities }) =>
      Object.fromEntries(discountAvailabilities.map((one) => [one.discountId, one])),
    // A load that is running may be for another showtime or cinema.
    reloadCachedData: true,
  });

/** Which discounts are available for a showtime now. */
export const loadShowtimeDiscountAvailability = async (showtimeId: string) => {
  assertIds(task, { showtimeId });
  const { discountAvailability } = ulkapiClient.instance.v1.sales.availability;
  return loadDiscountAvailability(() => discountAvailability.getForShowtime(showtimeId));
};

/** Which discounts are available now at a cinema, or at its tables with a menu of their own. */
export const loadSiteDiscountAvailability = async ({ siteId, siteOrderLocationId }: OrderPlace) => {
  assertIds(task, { siteId });
  const { discountAvailability } = ulkapiClient.instance.v1.sales.availability;
  return loadDiscountAvailability(() =>
    siteOrderLocationId
      ? discountAvailability.getForSiteOrderLocation(siteId, siteOrderLocationId)
      : discountAvailability.getForSite(siteId),
  );
};
