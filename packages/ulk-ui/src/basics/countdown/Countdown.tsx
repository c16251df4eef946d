/*
 * Shows the time left until a date and refreshes it with an interval timer. Each tick computes the
 * time anew from the clock, so late ticks don't add up to an error. At zero the timer ends and
 * `onExpire` is called.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { getRemainingTime, isRemainingTimeZero, padNumber } from "./remainingTime.ts";

interface CountdownProps {
  targetDate: Date;
  /** A template with `days`, `hours`, `minutes` and `seconds`. */
  labelFormat: DisplayTextLabel;
  /** In milliseconds; by default a second. */
  intervalDelay?: number;
  /** Stops the ticks, and with them `onExpire`. */
  isPaused?: boolean;
  onTick?: () => void;
  onExpire?: () => void;
  className?: string;
}

const css = cssBlock("wx-countdown");

export const Countdown = (props: CountdownProps) => {
  const { targetDate, labelFormat, intervalDelay = 1000, isPaused, className } = props;
  const [time, setTime] = useState(() => getRemainingTime(targetDate));
  const target = targetDate.getTime();
  // A later date starts it again.
  const [expiredTarget, setExpiredTarget] = useState<number>();
  // Compared by time rather than by `Date` object, so an equal date created in a new render
  // doesn't restart an expired countdown.
  const isExpired = expiredTarget === target;

  // An effect event sees the latest props, so new callbacks or a new date don't restart the
  // interval.
  const tick = useEffectEvent(() => {
    const remaining = getRemainingTime(targetDate);
    setTime(remaining);
    props.onTick?.();
    // Parts are rounded down, so with 900 ms left this already counts as zero. A date in the past
    // expires at the first tick, not at mount.
    if (!isRemainingTimeZero(remaining)) return;
    setExpiredTarget(target);
    props.onExpire?.();
  });
  useEffect(() => {
    if (isExpired || isPaused) return undefined;
    const timer = setInterval(() => tick(), intervalDelay);
    return () => clearInterval(timer);
  }, [isExpired, isPaused, intervalDelay]);

  return (
    <DisplayText
      label={labelFormat}
      templateParameters={{ ...time, seconds: padNumber(time.seconds, 2) }}
      className={css.block({}, className)}
    />
  );
};
Countdown.displayName = "Countdown";
