import { useIonViewDidLeave, useIonViewWillEnter } from "@ionic/react";
import { useRef, useState } from "react";
import { resetDomainData } from "ulk-domain/start";
import { useCurrentRoute } from "../navigation/useNavigation.ts";

// In milliseconds.
const spinnerTime = 1000;
const timeToSpringBack = 280;
const timeWithoutContent = 60;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

let resets = 0;

/**
 * Forgets the data that the page shows. Its content goes for a moment: drawn anew, it loads what it
 * misses. Pages beneath may miss the same: with another `contentKey` theirs is new once they are entered.
 */
export const usePullToRefresh = () => {
  const [isResetting, setIsResetting] = useState(false);
  const [contentKey, setContentKey] = useState(resets);
  const isOnTop = useRef(true);
  useIonViewWillEnter(() => {
    isOnTop.current = true;
    setContentKey(resets);
  });
  useIonViewDidLeave(() => {
    isOnTop.current = false;
  });
  const resetData = useCurrentRoute()?.resetData ?? {};
  const refresh = async (completeSpinner: () => unknown) => {
    await wait(spinnerTime);
    completeSpinner();
    await wait(timeToSpringBack);
    // Its data may be on the page that the guest has gone on to.
    if (!isOnTop.current) return;
    resets += 1;
    setContentKey(resets);
    setIsResetting(true);
    resetDomainData(resetData);
    await wait(timeWithoutContent);
    setIsResetting(false);
  };
  return { isResetting, contentKey, refresh };
};
