import { runInAction } from "mobx";
import { getShowtimeLoadable } from "../../browsing/showtimes.ts";
import type { OrderResponse } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { getCacheDuration } from "../../stores/loadWithCache.ts";
import { mergeOrderRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";

/** The cinema may have moved a showtime since it was loaded, and every page says when it begins. */
const followSchedules = (showtimes: readonly Showtime[] = []) => {
  for (const { id, schedule } of showtimes) {
    const entry = getShowtimeLoadable(id);
    const known = entry?.payload;
    if (known && known.schedule.startsAt !== schedule.startsAt)
      entry.change({ payload: { ...known, schedule } });
  }
};

/** Stores an order with its related records, in one change. */
export const storeOrderAnswer = ({ order, relatedData }: OrderResponse) =>
  runInAction(() => {
    stores.order.data.order = order;
    mergeOrderRelatedData(relatedData, order, getCacheDuration("orders"));
    followSchedules(relatedData.showtimes);
  });
