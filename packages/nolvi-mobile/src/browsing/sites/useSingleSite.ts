import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { getAllSites, getSingleSite, loadSites, selectSite } from "ulk-domain/browsing";
import { withTimeout } from "ulk-domain/http";
import type { Site } from "ulk-domain/sales-api/contract";
import { useResetCount } from "ulk-ui/frame";

/** In milliseconds. */
const timeLimit = 15_000;

/**
 * Selects the cinema of a chain that has only one, or passes it to `onSingleSite`. A page holds back its
 * cinema selector and its showtimes while `isLoading`, and needs no selector for a single cinema. If the
 * cinemas can't be loaded, loading ends too: the selector then reports the failure. After a refresh of any
 * page that has removed them, they are loaded again. Use it in an observer.
 */
export const useSingleSite = (onSingleSite?: (site: Site) => void) => {
  const hasSites = getAllSites() !== undefined;
  const resets = useResetCount(hasSites);
  const [state, setState] = useState(() => ({
    resets,
    isLoading: !hasSites,
    isSingleSite: getSingleSite() !== undefined,
  }));
  if (state.resets !== resets) setState({ ...state, resets, isLoading: true });

  // The guest may be on another page when the same cinema is loaded again.
  const chosenId = useRef<string>(undefined);
  const finish = useEffectEvent(() => {
    const site = getSingleSite();
    if (site && site.id !== chosenId.current) (onSingleSite ?? (({ id }) => selectSite(id)))(site);
    chosenId.current = site?.id;
    setState({ resets, isLoading: false, isSingleSite: site !== undefined });
  });
  useEffect(() => {
    let isLatest = true;
    void withTimeout(() => loadSites(), timeLimit)
      .catch((error: unknown) => mobileCoreLogger.error("Failed to preload site data", error))
      .then(() => isLatest && finish());
    return () => {
      isLatest = false;
    };
  }, [resets]);
  return { isLoading: state.isLoading, isSingleSite: state.isSingleSite };
};
