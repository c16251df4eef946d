/*
 * Loads the layout of a hall, by its own ID or through a showtime, and keeps it in the seating
 * store. One response feeds three places: the layout itself, its area categories and the screens
 * of the browsing store. The layout passes through placeSeats on the way, so its areas have
 * boundaries even if the server sent none.
 */
import { loadShowtime } from "../browsing/loadShowtimes.ts";
import { toList } from "../records/lists.ts";
import { readApiErrorCode } from "../sales-api/contract/errors/readApiError.ts";
import { SeatLayoutErrorCode } from "../sales-api/contract/errors/seats.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { ensureLoadable, ensureMap } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { mergeById } from "../stores/relatedData.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { placeSeats } from "./placeSeats.ts";

const task = "Cannot load seat layout";

export const loadSeatLayout = async (seatLayoutId: string) => {
  assertIds(task, { seatLayoutId });
  const { seating, browsing } = stores;
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.seating.masterData.seatLayout.getById(seatLayoutId),
    state: ensureLoadable(seating.data.seatLayouts, seatLayoutId),
    cacheDuration: getCacheDuration("seatingMasterData"),
    // The related data is merged with the same cache duration as the layout it came with.
    onSuccess: ({ seatLayout, relatedData }, cacheDuration) => {
      // Area categories are kept apart for each layout, while screens go into one map for all
      // halls.
      const areaCategories = ensureMap(seating.data.areaCategoriesBySeatLayoutId, seatLayoutId);
      mergeById(areaCategories, relatedData.areaCategories, cacheDuration);
      mergeById(browsing.data.screensById, toList(relatedData.screen), cacheDuration);
      return placeSeats(seatLayout);
    },
  });
};

export const loadSeatLayoutForShowtime = async (showtimeId: string) => {
  assertIds(task, { showtimeId });
  // The showtime has to come first, as only it names the layout. If it fails to load, the error
  // passes to the caller and no layout is requested.
  const { seatLayoutId } = await loadShowtime(showtimeId);
  return loadSeatLayout(seatLayoutId);
};

/** Whether a server that knows of no free seat has refused the hall. */
export const isSoldOutError = async (error: unknown) =>
  (await readApiErrorCode(error)) === SeatLayoutErrorCode.SoldOut;
