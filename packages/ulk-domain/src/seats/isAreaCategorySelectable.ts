import type { AreaCategory } from "../sales-api/contract/seats.ts";
import type { SeatMapData, SeatSelectionLimits } from "./SeatMapData.ts";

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

/** The areas for which the guest has no tickets. They are all that the limits change in the look of a hall. */
export const getClosedAreaLimits = ({ limitsPerAreaCategory = {} }: SeatSelectionLimits) =>
  Object.fromEntries(Object.entries(limitsPerAreaCategory).filter(([, { max }]) => max === 0));
