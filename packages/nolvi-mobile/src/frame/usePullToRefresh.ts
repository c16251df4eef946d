import { observable, runInAction } from "mobx";
import { useEffect, useRef, useState } from "react";
import { resetDomainData } from "ulk-domain/start";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { useFooterContext } from "../context/FooterContext.ts";
import { useOwnPathname, usePathname } from "../navigation/useNavigation.ts";

// In milliseconds.
const spinnerTime = 1000;
const timeToSpringBack = 280;
const timeHidden = 60;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** How often a page has been refreshed. */
const resets = observable.box(0);

/** How often the guest has returned after a while. */
const returns = observable.box(0);

/** Draws the pages to browse anew: showtimes have begun since, and it may be another day. */
export const renewBrowsingPages = () => runInAction(() => returns.set(returns.get() + 1));

/**
 * Forgets the data that the page shows. Its content is hidden for a moment: shown again, it loads what it
 * misses, and keeps what the guest has typed and chosen. Pages beneath miss the same, and stay hidden
 * until they are entered: they would load unseen, and show their errors on the page in front. Use it in an
 * observer.
 */
export const usePullToRefresh = () => {
  const [isResetting, setIsResetting] = useState(false);
  const ownPathname = useOwnPathname();
  const { resetData = {} } = findRoute(useAppConfigContext().routes, ownPathname) ?? {};
  const newestResets = resets.get();
  const newestReturns = resetData.browsing ? returns.get() : 0;
  const [shown, setShown] = useState({ resets: newestResets, returns: newestReturns });
  const isNewest = shown.resets === newestResets && shown.returns === newestReturns;
  // Not by the toolkit's events: an old phone misses some when the guest is quick, and stays empty.
  const isOnTop = usePathname() === ownPathname;
  const wasOnTop = useRef(isOnTop);
  useEffect(() => {
    wasOnTop.current = isOnTop;
  }, [isOnTop]);
  // An open modal belongs to the content.
  const { isNotificationListEnabled: hasNoModal } = useFooterContext();
  if (isOnTop && hasNoModal && !isNewest)
    setShown({ resets: newestResets, returns: newestReturns });

  const refresh = async (completeSpinner: () => unknown) => {
    await wait(spinnerTime);
    completeSpinner();
    await wait(timeToSpringBack);
    // Its data may be on the page that the guest has gone on to.
    if (!wasOnTop.current) return;
    setIsResetting(true);
    runInAction(() => {
      resets.set(resets.get() + 1);
      resetDomainData(resetData);
    });
    await wait(timeHidden);
    setIsResetting(false);
  };
  return {
    isContentShown: !isResetting && (isOnTop || isNewest),
    /** The content with another key is new: a day may have passed. */
    contentKey: shown.returns,
    refresh,
  };
};
