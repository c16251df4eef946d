import { fail } from "../records/fail.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";

export const getSeatLayout = (seatLayoutId: string) =>
  getLastPayload(stores.seating.data.seatLayouts.get(seatLayoutId));

export const getAreaCategory = (areaCategoryId: string) =>
  getLastPayload(stores.seating.data.areaCategories.get(areaCategoryId)) ??
  fail(`Cannot find area category with ID ${areaCategoryId}.`);

const getAreaCategories = selector((areaCategoryIds: readonly string[]) =>
  areaCategoryIds.map(getAreaCategory),
);

/** Each once, in the order of the layout's areas. */
export const getSeatLayoutAreaCategories = (seatLayoutId: string) => {
  const layout =
    getSeatLayout(seatLayoutId) ?? fail(`Cannot find seat layout with ID ${seatLayoutId}.`);
  return getAreaCategories([...new Set(layout.areas.map(({ areaCategoryId }) => areaCategoryId))]);
};

export const getShowtimeSeatAvailability = (showtimeId: string) =>
  getLastPayload(stores.seating.data.seatAvailabilities.get(showtimeId));
