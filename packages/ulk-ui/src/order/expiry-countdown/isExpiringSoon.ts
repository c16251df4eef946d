import { isRemainingTimeZero } from "../../basics/countdown/remainingTime.ts";
import type { RemainingTime } from "../../basics/countdown/remainingTime.ts";

/** Whether more time can be offered: some is left, but less than the threshold in seconds. */
export const isExpiringSoon = (time: RemainingTime, thresholdInSeconds: number) =>
  !isRemainingTimeZero(time) &&
  time.days === 0 &&
  time.hours === 0 &&
  time.minutes * 60 + time.seconds < thresholdInSeconds;
