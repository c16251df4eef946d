import { configurationSettings } from "../configuration/configurationSettings.ts";
import { now } from "../records/now.ts";
import { getShowtime } from "./showtimes.ts";

/** Whether it is early enough to book a showtime and pay at the cinema. */
export const isUnpaidBookingAvailable = (showtimeId: string) => {
  const showtime = getShowtime(showtimeId);
  if (!showtime) throw new Error(`Cannot find showtime with ID '${showtimeId}'.`);
  const minutesBefore = configurationSettings.data.order.unpaidBookingCutoffTime;
  return (
    minutesBefore === 0 || Date.parse(showtime.schedule.startsAt) - minutesBefore * 60_000 > now()
  );
};
