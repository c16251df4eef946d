import { PersistentStorageKeys, setPreference } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { compareStructural, reaction } from "mobx";
import { useEffect } from "react";
import { getSelectedSiteIds } from "ulk-domain/browsing";
import { getSiteIdsToPreload, preloadSiteData } from "./preload.ts";

/** Fetches what the guest's cinemas show when they choose others, and keeps the choice on the phone. */
export const useSelectedSiteObserver = () =>
  useEffect(
    () =>
      reaction(
        () => [getSiteIdsToPreload(), [...getSelectedSiteIds()]] as const,
        ([, selectedSiteIds]) => {
          void preloadSiteData();
          setPreference(PersistentStorageKeys.selectedSiteIds, selectedSiteIds).catch(
            (error: unknown) => mobileCoreLogger.warn("The chosen sites aren't kept.", error),
          );
        },
        { equals: compareStructural },
      ),
    [],
  );
