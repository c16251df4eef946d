import type { AreaCategory } from "../sales-api/contract/seats.ts";
import type { SeatMapData } from "./SeatMapData.ts";

type Limits = Pick<SeatMapData, "showtimeAreaCategories" | "seatSelectionLimits">;

/** Whether seats can be chosen there: they are numbered, and the guest has tickets for the area. */
export const isAreaCategorySelectable = (
  { id, isAllocatedSeating }: AreaCategory,
  { showtimeAreaCategories, seatSelectionLimits }: Limits,
  allowUnallocatedAreas: boolean,
) => {
  const ofShowtime = showtimeAreaCategories?.find(({ areaCategoryId }) => areaCategoryId === id);
  const isAllocated = ofShowtime?.isAllocatedSeating ?? isAllocatedSeating;
  const { max = Infinity } = seatSelectionLimits.limitsPerAreaCategory?.[id] ?? {};
  return (isAllocated || allowUnallocatedAreas) && max > 0;
};
