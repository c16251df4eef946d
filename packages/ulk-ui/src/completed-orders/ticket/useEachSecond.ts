import { use, useEffect, useReducer } from "react";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";

/** Draws the component again each second while it is needed and its page is visible. */
export const useEachSecond = (isNeeded: boolean) => {
  const isPageVisible = use(PageVisibilityContext);
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const isRunning = isNeeded && isPageVisible;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(draw, 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
};
