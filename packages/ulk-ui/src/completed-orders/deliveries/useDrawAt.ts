import { use, useEffect, useReducer } from "react";
import { now } from "ulk-domain/records";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";

/** In milliseconds. A phone that sleeps stops its timers, so none of them may be long. */
const longestTimer = 60_000;

/** Draws the component again soon after the time has come. */
export const useDrawAt = (date: Date | undefined) => {
  const isPageVisible = use(PageVisibilityContext);
  const [count, draw] = useReducer((previous: number) => previous + 1, 0);
  const time = date?.getTime();
  useEffect(() => {
    const remaining = time === undefined ? 0 : time - now();
    if (!isPageVisible || remaining <= 0) return undefined;
    const timer = setTimeout(draw, Math.min(remaining, longestTimer));
    return () => clearTimeout(timer);
  }, [isPageVisible, time, count]);
};
