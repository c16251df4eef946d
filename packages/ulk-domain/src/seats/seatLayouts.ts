import { fail } from "../records/fail.ts";
import type { AreaCategory } from "../sales-api/contract/seats.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";

export const getSeatLayout = (seatLayoutId: string) =>
  getLastPayload(stores.seating.data.seatLayouts.get(seatLayoutId));

/** One that the server leaves out has no name, but its seats can be sold all the same. */
export const getAreaCategory = (seatLayoutId: string, id: string): AreaCategory =>
  getLastPayload(stores.seating.data.areaCategoriesBySeatLayoutId.get(seatLayoutId)?.get(id)) ?? {
    id,
    name: { text: "", translations: [] },
    isAllocatedSeating: true,
    isInSeatItemDeliveryAvailable: false,
  };

const getAreaCategories = selector((seatLayoutId: string, ids: readonly string[]) =>
  ids.map((id) => getAreaCategory(seatLayoutId, id)),
);

/** Each once, in the order of the layout's areas. */
export const getSeatLayoutAreaCategories = (seatLayoutId: string) => {
  const layout =
    getSeatLayout(seatLayoutId) ?? fail(`Cannot find seat layout with ID ${seatLayoutId}.`);
  const ids = layout.areas.map(({ areaCategoryId }) => areaCategoryId);
  return getAreaCategories(seatLayoutId, [...new Set(ids)].filter(Boolean));
};

export const getShowtimeSeatAvailability = (showtimeId: string) =>
  getLastPayload(stores.seating.data.seatAvailabilities.get(showtimeId));
