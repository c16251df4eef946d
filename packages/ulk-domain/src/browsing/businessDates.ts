import { toDate } from "../records/dates/toDate.ts";
import { awaitTime } from "../records/hasPassed.ts";
import { now } from "../records/now.ts";
import { validators } from "../validation/validators.ts";

/** The evening that a showtime belongs to, as year-month-day. */
export const businessDateSchema = validators.string({ format: /^\d{4}-\d{2}-\d{2}$/ });

/** The phone's date: what guests call today. */
export const formatBusinessDate = (date: Date) =>
  [
    String(date.getFullYear()).padStart(4, "0"),
    String(date.getMonth() + 1).padStart(2, "0"),
    String(date.getDate()).padStart(2, "0"),
  ].join("-");

/** Midnight on the phone. */
export const parseBusinessDate = (businessDate: string) => toDate(businessDate);

/** On the phone, in milliseconds since 1970. By the calendar: a day may have 23 or 25 hours. */
export const getNextMidnight = () => {
  const midnight = new Date(now());
  return midnight.setHours(24, 0, 0, 0);
};

/** The current date on the phone. Observers that ask are drawn again on the next day. */
export const getToday = () => {
  awaitTime(getNextMidnight());
  return formatBusinessDate(new Date(now()));
};

/** Whether a time is today on the phone. */
export const isToday = (time: string) => formatBusinessDate(new Date(time)) === getToday();
