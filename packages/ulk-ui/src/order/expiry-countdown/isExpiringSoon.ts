import { isRemainingTimeZero } from "../../basics/countdown/remainingTime.ts";
import type { RemainingTime } from "../../basics/countdown/remainingTime.ts";

const toSeconds = ({ days, hours, minutes, seconds }: RemainingTime) =>
  ((days * 24 + hours) * 60 + minutes) * 60 + seconds;

/** In seconds, once an extension has been too short for the chain's threshold. */
let longestThreshold = Infinity;

/**
 * To be called with the time that an extension has given. The chain may want to ask when there is as much left: then
 * half of it has to be over first, as guests would otherwise be asked for ever, and could buy nothing.
 */
export const limitThreshold = (extended: RemainingTime, thresholdInSeconds: number) => {
  if (isExpiringSoon(extended, thresholdInSeconds)) longestThreshold = toSeconds(extended) / 2;
};

/** Whether more time can be offered: some is left, but less than the threshold in seconds. */
export const isExpiringSoon = (time: RemainingTime, thresholdInSeconds: number) =>
  !isRemainingTimeZero(time) && toSeconds(time) < Math.min(thresholdInSeconds, longestThreshold);
