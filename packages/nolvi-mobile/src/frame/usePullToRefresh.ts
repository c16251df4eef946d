import { useState } from "react";
import { resetDomainData } from "ulk-domain/start";
import { useCurrentRoute } from "../navigation/useNavigation.ts";

// In milliseconds.
const spinnerTime = 1000;
const timeToSpringBack = 280;
const timeWithoutContent = 60;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * Forgets the data that the page shows. Its content goes for a moment: drawn anew, it loads what it
 * misses.
 */
export const usePullToRefresh = () => {
  const [isResetting, setIsResetting] = useState(false);
  const resetData = useCurrentRoute()?.resetData ?? {};
  const refresh = async (completeSpinner: () => unknown) => {
    await wait(spinnerTime);
    completeSpinner();
    await wait(timeToSpringBack);
    setIsResetting(true);
    resetDomainData(resetData);
    await wait(timeWithoutContent);
    setIsResetting(false);
  };
  return { isResetting, refresh };
};
