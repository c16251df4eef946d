import { runInAction } from "mobx";
import type { DiscountAvailabilitiesResponse } from "../../sales-api/contract/discounts.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createNotLoaded } from "../../stores/loadable.ts";
import { loadWithCache } from "../../stores/loadWithCache.ts";
import { queryKey } from "../../stores/queryKey.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

const task = "Cannot load discount availability";

let lastSubject: string | undefined;

/** What is available for another showtime or cinema is cleared first: this load may fail. */
const loadDiscountAvailability = (
  subject: object,
  api: () => Promise<DiscountAvailabilitiesResponse>,
) => {
  const key = queryKey(subject);
  if (key !== lastSubject)
    runInAction(() => {
      stores.salesData.data.discountAvailabilitiesByDiscountId = createNotLoaded();
    });
  lastSubject = key;
  return loadWithCache({
    api,
    state: stores.salesData.data.discountAvailabilitiesByDiscountId,
    cacheDuration: 0,
    onSuccess: ({ discountAvailabilities }) =>
      Object.fromEntries(discountAvailabilities.map((one) => [one.discountId, one])),
    // A load that is running may be for another showtime or cinema.
    reloadCachedData: true,
  });
};

/** Which discounts are available for a showtime now. */
export const loadShowtimeDiscountAvailability = async (showtimeId: string) => {
  assertIds(task, { showtimeId });
  const { discountAvailability } = ulkapiClient.instance.v1.sales.availability;
  return loadDiscountAvailability({ showtimeId }, () =>
    discountAvailability.getForShowtime(showtimeId),
  );
};

/** Which discounts are available now at a cinema, or at its tables with a menu of their own. */
export const loadSiteDiscountAvailability = async (place: OrderPlace) => {
  const { siteId, siteOrderLocationId } = place;
  assertIds(task, { siteId });
  const { discountAvailability } = ulkapiClient.instance.v1.sales.availability;
  return loadDiscountAvailability({ siteId, siteOrderLocationId }, () =>
    siteOrderLocationId
      ? discountAvailability.getForSiteOrderLocation(siteId, siteOrderLocationId)
      : discountAvailability.getForSite(siteId),
  );
};
