/*
 * Decides whether items can be delivered to seats of an area at a showtime, and gives the reason
 * if not. The showtime's delivery window is checked before the area, so a guest in an area without
 * service reads about the time first if that fails as well. The answer depends on the clock and
 * holds only for the moment of the call.
 */
import { getShowtime } from "../browsing/showtimes.ts";
import { getInSeatDeliveryWindow } from "../browsing/showtimeTimes.ts";
import { hasPassed } from "../records/hasPassed.ts";
import { ItemDeliveryScheduleType } from "../sales-api/contract/deliveries.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { getAreaCategory } from "./seatLayouts.ts";

export const InSeatDeliveryUnavailableReason = {
  /** It is available. */
  NotApplicable: "NotApplicable",
  NotAvailableForShowtime: "NotAvailableForShowtime",
  NotAvailableForAreaCategory: "NotAvailableForAreaCategory",
  NotStarted: "NotStarted",
  Ended: "Ended",
} as const;
export type InSeatDeliveryUnavailableReason = keyof typeof InSeatDeliveryUnavailableReason;

/**
 * Taken out as constants, so that the result can be compared with the same value that findReason
 * returns.
 */
const { NotApplicable, NotAvailableForShowtime, NotAvailableForAreaCategory, NotStarted, Ended } =
  InSeatDeliveryUnavailableReason;

const findReason = (
  showtime: Showtime,
  isServed: boolean,
  scheduleType: ItemDeliveryScheduleType,
): InSeatDeliveryUnavailableReason => {
  const window = getInSeatDeliveryWindow(showtime);
  if (!window) return NotAvailableForShowtime;
  // Only immediate delivery has to wait for the window to open. With a window from 19:00 to 21:00,
  // a request at 18:30 gives NotStarted if immediate, while any other schedule type goes on to the
  // checks of the end and the area.
  if (scheduleType === ItemDeliveryScheduleType.Immediate && !hasPassed(window.start))
    return NotStarted;
  if (hasPassed(window.end)) return Ended;
  return isServed ? NotApplicable : NotAvailableForAreaCategory;
};

/** Whether food can be brought to the seats of an area; undefined for an unknown showtime. */
export const getInSeatDeliveryAvailability = (
  showtimeId: string,
  areaCategoryId: string,
  scheduleType: ItemDeliveryScheduleType,
) => {
  const showtime = getShowtime(showtimeId);
  if (!showtime) return undefined;
  // The layout comes from the showtime, so the area is looked up among those of its own hall.
  const { isInSeatItemDeliveryAvailable } = getAreaCategory(showtime.seatLayoutId, areaCategoryId);
  const unavailableReason = findReason(showtime, isInSeatItemDeliveryAvailable, scheduleType);
  // The reason is always filled in, with NotApplicable when delivery is possible, so callers
  // should test isAvailable and not whether a reason exists.
  return { isAvailable: unavailableReason === NotApplicable, unavailableReason };
};
