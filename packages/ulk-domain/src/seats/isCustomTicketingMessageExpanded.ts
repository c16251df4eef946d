import { getShowtime } from "../browsing/showtimes.ts";
import { hasAllocatedSeating } from "./hasAllocatedSeating.ts";

/** The message is open on the page where the guest's choice begins: seats or tickets. */
export const isCustomTicketingMessageExpanded = (isSeatsPage: boolean, showtimeId = "") => {
  const areSeatsFirst = getShowtime(showtimeId) !== undefined && hasAllocatedSeating(showtimeId);
  return areSeatsFirst === isSeatsPage;
};
