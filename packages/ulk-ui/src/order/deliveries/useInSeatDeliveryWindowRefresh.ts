import { use, useEffect, useState } from "react";
import { getInSeatDeliveryWindow } from "ulk-domain/browsing";
import { hasPassed } from "ulk-domain/records";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";

/** In milliseconds. One long timer would be late after the phone has slept. */
const checkInterval = 500;

/** Renders the component again when food can begin to be brought to the seats, and when it no longer can. */
export const useInSeatDeliveryWindowRefresh = (showtime?: Showtime) => {
  const { start, end } = (showtime && getInSeatDeliveryWindow(showtime)) ?? {};
  const isVisible = use(PageVisibilityContext);
  const [, setPassedTimes] = useState("");
  useEffect(() => {
    const times = [start, end];
    if (!isVisible || !end || hasPassed(end)) return undefined;
    const timer = setInterval(() => {
      setPassedTimes(times.filter(hasPassed).join());
      if (hasPassed(end)) clearInterval(timer);
    }, checkInterval);
    return () => clearInterval(timer);
  }, [isVisible, start, end]);
};
