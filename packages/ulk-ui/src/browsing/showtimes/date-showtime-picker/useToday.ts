import { use, useEffect, useState } from "react";
import { getToday } from "ulk-domain/browsing";
import { PageVisibilityContext } from "../../../frame/PageVisibilityContext.ts";

/** In milliseconds. One long timer would be late after the phone has slept. */
const checkInterval = 10_000;

/** Draws the component again on the next day, at the latest when its page is visible again. */
export const useToday = () => {
  const isPageVisible = use(PageVisibilityContext);
  const [, setToday] = useState(getToday);
  useEffect(() => {
    if (!isPageVisible) return undefined;
    const timer = setInterval(() => setToday(getToday()), checkInterval);
    return () => clearInterval(timer);
  }, [isPageVisible]);
};
