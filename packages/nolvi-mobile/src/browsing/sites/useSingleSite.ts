import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent, useState } from "react";
import { getAllSites, getSingleSite, loadSites, selectSite } from "ulk-domain/browsing";
import { withTimeout } from "ulk-domain/http";
import type { Site } from "ulk-domain/sales-api/contract";

/** In milliseconds. */
const timeLimit = 15_000;

/**
 * Selects the cinema of a chain that has only one, or passes it to `onSingleSite`. A page holds back its
 * cinema selector and its showtimes while `isLoading`, and needs no selector for a single cinema. If the
 * cinemas can't be loaded, loading ends too: the selector then reports the failure.
 */
export const useSingleSite = (onSingleSite?: (site: Site) => void) => {
  const [isLoading, setIsLoading] = useState(() => getAllSites() === undefined);
  const [isSingleSite, setIsSingleSite] = useState(() => getSingleSite() !== undefined);
  const finish = useEffectEvent(() => {
    const site = getSingleSite();
    if (site) (onSingleSite ?? (({ id }) => selectSite(id)))(site);
    setIsLoading(false);
    setIsSingleSite(site !== undefined);
  });
  useEffect(() => {
    let isMounted = true;
    void withTimeout(() => loadSites(), timeLimit)
      .catch((error: unknown) => mobileCoreLogger.error("Failed to preload site data", error))
      .then(() => isMounted && finish());
    return () => {
      isMounted = false;
    };
  }, []);
  return { isLoading, isSingleSite };
};
