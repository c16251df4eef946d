/*
 * While its component is mounted, a change in the selected sites starts a preload and a write of
 * the selection. Neither waits for the other, and a failed write is only logged.
 */
import { PersistentStorageKeys, setPreference } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { compareStructural, reaction } from "mobx";
import { useEffect } from "react";
import { getSelectedSiteIds } from "ulk-domain/browsing";
import { getSiteIdsToPreload, preloadSiteData } from "./preload.ts";

/** Loads the films of newly selected cinemas, and stores the selection. */
export const useSelectedSiteObserver = () =>
  useEffect(
    () =>
      reaction(
        () => [getSiteIdsToPreload(), [...getSelectedSiteIds()]] as const,
        ([, selectedSiteIds]) => {
          // Both arrays are new on each run, hence the comparison by content: equal ids cause no
          // load.
          void preloadSiteData();
          setPreference(PersistentStorageKeys.selectedSiteIds, selectedSiteIds).catch(
            (error: unknown) => mobileCoreLogger.warn("The chosen sites aren't kept.", error),
          );
        },
        { equals: compareStructural },
      ),
    [],
  );
