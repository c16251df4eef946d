import { observable, runInAction } from "mobx";
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { refreshDomainData } from "ulk-domain/start";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { useFooterContext } from "../context/FooterContext.ts";
import { useOwnPathname, usePathname } from "../navigation/useNavigation.ts";

// In milliseconds.
const spinnerTime = 1000;
const timeToSpringBack = 280;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** How often a page has been refreshed. */
const refreshes = observable.box(0);

/** How often the guest has returned after a while. */
const returns = observable.box(0);

/** Draws the pages to browse anew: showtimes have begun since, and it may be another day. */
export const renewBrowsingPages = () => runInAction(() => returns.set(returns.get() + 1));

/**
 * Loads again what the page shows, which stays until the new data is there, with all that the guest has typed
 * and chosen. Pages beneath do the same once they are entered: before, they would show their errors on the page
 * in front. Use it in an observer.
 */
export const usePullToRefresh = () => {
  const ownPathname = useOwnPathname();
  const { refreshedData = {} } = findRoute(useAppConfigContext().routes, ownPathname) ?? {};
  const newest = {
    refreshes: refreshes.get(),
    returns: refreshedData.browsing ? returns.get() : 0,
  };
  const [shown, setShown] = useState(newest);
  // Not by the toolkit's events: an old phone misses some when the guest is quick.
  const isOnTop = usePathname() === ownPathname;
  const wasOnTop = useRef(isOnTop);
  useEffect(() => {
    wasOnTop.current = isOnTop;
  }, [isOnTop]);
  // An open modal belongs to the content.
  const { isNotificationListEnabled: hasNoModal } = useFooterContext();
  const canChange = isOnTop && hasNoModal;
  if (canChange && shown.returns !== newest.returns) setShown(newest);
  const isLoadingAgain = canChange && shown.refreshes !== newest.refreshes;
  const finishHiding = useEffectEvent(() => setShown(newest));
  useLayoutEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the browser mustn't draw the page without its content
    if (isLoadingAgain) finishHiding();
  }, [isLoadingAgain]);

  const refresh = async (completeSpinner: () => unknown) => {
    await wait(spinnerTime);
    completeSpinner();
    await wait(timeToSpringBack);
    // Its data may be on the page that the guest has gone on to.
    if (!wasOnTop.current) return;
    runInAction(() => {
      refreshes.set(refreshes.get() + 1);
      refreshDomainData(refreshedData);
    });
  };
  return {
    /**
     * Content that is hidden and shown again loads what has expired. The browser draws neither: both happen
     * in one update.
     */
    isContentShown: !isLoadingAgain,
    /** The content with another key is new: a day may have passed. */
    contentKey: shown.returns,
    refresh,
  };
};
