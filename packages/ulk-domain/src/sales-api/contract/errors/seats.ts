/*
 * Turns a refused seat query into an error by HTTP status alone, without reading the body; other
 * statuses leave the failure as it is.
 */
import { apiErrorFamily } from "./apiErrorFamily.ts";
import type { CodeIn } from "./apiErrorFamily.ts";

export const SeatAvailabilityErrorCode = {
  NoAllocatedSeats: 12002,
  ShowtimeUnavailable: 12003,
} as const;
export type SeatAvailabilityErrorCode = CodeIn<typeof SeatAvailabilityErrorCode>;
/**
 * A 404 gives 12003 here but 12001 in SeatLayoutError, so the numbers can't be compared across the
 * two.
 */
export class SeatAvailabilityError extends apiErrorFamily(
  "SeatAvailabilityError",
  "Failed to get seat layout information.",
  SeatAvailabilityErrorCode,
  {
    400: SeatAvailabilityErrorCode.NoAllocatedSeats,
    404: SeatAvailabilityErrorCode.ShowtimeUnavailable,
  },
) {}

export const SeatLayoutErrorCode = {
  SoldOut: 12000,
  ShowtimeUnavailable: 12001,
} as const;
export type SeatLayoutErrorCode = CodeIn<typeof SeatLayoutErrorCode>;
export class SeatLayoutError extends apiErrorFamily(
  "SeatLayoutError",
  "Failed to get seat layout information.",
  SeatLayoutErrorCode,
  {
    400: SeatLayoutErrorCode.SoldOut,
    404: SeatLayoutErrorCode.ShowtimeUnavailable,
  },
) {}
