import { use, useEffect, useEffectEvent, useReducer, useState } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { RetryContext } from "../../frame/ErrorBoundary.tsx";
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
  const [, draw] = useReducer((count: number) => count + 1, 0);
  // Changes as soon as the page comes in again: it shows the time that is left now, not when it was left.
  use(RetryContext);
  const time = getRemainingTime(targetDate);
  const target = targetDate.getTime();
  // A later date starts it again.
  const [expiredTarget, setExpiredTarget] = useState<number>();
  const isExpired = expiredTarget === target;

  const tick = useEffectEvent(() => {
    draw();
    props.onTick?.();
    if (!isRemainingTimeZero(getRemainingTime(targetDate))) return;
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
