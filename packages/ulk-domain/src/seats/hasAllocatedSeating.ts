import { getShowtime } from "../browsing/showtimes.ts";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { TicketingMode } from "../configuration/vocabulary.ts";

/** Whether guests pick their seats first for the showtime, and then tickets for these seats. */
export const hasAllocatedSeating = (showtimeId: string) => {
  if (configurationSettings.data.order.ticketingMode === TicketingMode.TicketFirst) return false;
  const showtime = getShowtime(showtimeId);
  if (!showtime) throw new Error(`Cannot find showtime with ID '${showtimeId}'.`);
  return showtime.isAllocatedSeating;
};

/** The message is open on the page where the guest's choice begins: seats or tickets. */
export const isCustomTicketingMessageExpanded = (isSeatsPage: boolean, showtimeId = "") => {
  const areSeatsFirst = getShowtime(showtimeId) !== undefined && hasAllocatedSeating(showtimeId);
  return areSeatsFirst === isSeatsPage;
};
