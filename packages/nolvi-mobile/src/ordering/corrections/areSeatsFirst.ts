import { getShowtime } from "ulk-domain/browsing";
import { hasAllocatedSeating } from "ulk-domain/seats";

/** Whether seats are chosen before tickets. An order can be corrected while its showtime is loaded again. */
export const areSeatsFirst = (showtimeId: string) =>
  !getShowtime(showtimeId) || hasAllocatedSeating(showtimeId);
