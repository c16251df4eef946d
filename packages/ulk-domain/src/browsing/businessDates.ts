import { toDate } from "../records/dates/toDate.ts";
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

/** The current date on the phone. */
export const getToday = () => formatBusinessDate(new Date(now()));

/** Whether a time is today on the phone. */
export const isToday = (time: string) => formatBusinessDate(new Date(time)) === getToday();

/** On the phone, in milliseconds since 1970. By the calendar: a day may have 23 or 25 hours. */
export const getNextMidnight = () => {
  const midnight = parseBusinessDate(getToday());
  midnight.setDate(midnight.getDate() + 1);
  return midnight.getTime();
};
