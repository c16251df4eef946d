/*
 * Chooses the texts about a ticket's status from the order, its showtime and the clock. The
 * functions keep no state and read the time at each call, so a caller has to call them again to
 * follow it. isCountedDown decides between the two kinds of text: getCountdownFormat serves the
 * countdown, and getStatusLabel all other cases.
 */
import { isToday } from "ulk-domain/browsing";
import type { CompletedOrderShowtime, CompletedOrderState } from "ulk-domain/order/completion";
import { now } from "ulk-domain/records";
import { getRemainingTime } from "../../basics/countdown/remainingTime.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

type Texts = CompletedOrderProps["displayText"];

/**
 * `satisfies` makes a new status a type error here until it has a text.
 */
const labelOfOrder = {
  active: "orderStatusItemOnlyPendingLabel",
  unpaid: "orderStatusUnpaidLabel",
  refunded: "orderStatusRefundedLabel",
  collected: "orderStatusItemOnlyCollectedLabel",
  expired: "orderStatusExpiredLabel",
} as const satisfies Record<CompletedOrderState["orderStatus"], keyof Texts>;

const labelOfShowtime = {
  pending: "orderStatusShowtimePendingFormat",
  admittingNow: "orderStatusShowtimeAdmittingNowLabel",
  admitted: "orderStatusShowtimeAdmittedLabel",
  nowPlaying: "orderStatusShowtimeNowPlayingLabel",
  refunded: "orderStatusRefundedLabel",
  expired: "orderStatusExpiredLabel",
} as const satisfies Record<CompletedOrderShowtime["status"], keyof Texts>;

/** A template with `startsAt`. */
export const getStatusLabel = (
  { orderStatus, currentShowtime }: CompletedOrderState,
  texts: Texts,
) => {
  // The showtime only matters for an active order. A refunded order says so even if its showtime
  // is pending, and an active one without a showtime gets the text for items.
  if (orderStatus !== "active" || !currentShowtime) return texts[labelOfOrder[orderStatus]];
  const { status, showtime } = currentShowtime;
  return status === "pending" && isToday(showtime.schedule.startsAt)
    ? texts.orderStatusShowtimePendingTodayFormat
    : texts[labelOfShowtime[status]];
};

/** Whether the showtime starts in less than the threshold, in minutes. */
export const isCountedDown = (
  currentShowtime: CompletedOrderShowtime | undefined,
  threshold: number,
) => {
  if (currentShowtime?.status !== "pending") return false;
  // With a threshold of 120, a start 7,199 seconds away is counted, as 7,199,000 is below
  // 7,200,000. Exactly two hours isn't. A date that can't be parsed gives NaN, which fails both
  // comparisons.
  const remaining = Date.parse(currentShowtime.showtime.schedule.startsAt) - now();
  // An unpaid order is no longer followed, and would count zero for ever.
  return remaining > 0 && remaining < threshold * 60_000;
};

/** The shortest one that still has all units. */
export const getCountdownFormat = (start: Date, texts: Texts) => {
  // The largest unit that isn't zero chooses the format: 90 minutes are one hour and 30 minutes,
  // so they get the one with hours.
  const { days, hours, minutes } = getRemainingTime(start);
  if (days > 0) return texts.orderStatusShowtimeCountdownDaysFormat;
  if (hours > 0) return texts.orderStatusShowtimeCountdownHoursFormat;
  if (minutes > 0) return texts.orderStatusShowtimeCountdownMinutesFormat;
  return texts.orderStatusShowtimeCountdownSecondsFormat;
};
