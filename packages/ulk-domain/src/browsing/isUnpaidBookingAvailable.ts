import { configurationSettings } from "../configuration/configurationSettings.ts";
import { hasPassed } from "../records/hasPassed.ts";
import { getShowtime } from "./showtimes.ts";

/** Whether it is early enough to book a showtime and pay at the cinema. */
export const isUnpaidBookingAvailable = (showtimeId: string) => {
  const showtime = getShowtime(showtimeId);
  if (!showtime) throw new Error(`Cannot find showtime with ID '${showtimeId}'.`);
  const minutesBefore = configurationSettings.data.order.unpaidBookingCutoffTime;
  const end = Date.parse(showtime.schedule.startsAt) - minutesBefore * 60_000;
  return minutesBefore === 0 || !hasPassed(new Date(end));
};
