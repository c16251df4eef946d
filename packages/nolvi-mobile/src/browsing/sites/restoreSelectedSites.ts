import { getPreference, PersistentStorageKeys } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { getSelectedSiteIds, setSelectedSiteIds } from "ulk-domain/browsing";
import { isDeepEqual } from "ulk-domain/records";

/**
 * Selects the cinemas that the phone has stored: an update clears the cinema layer's stores, and
 * phones may delete a web view's storage. Never fails: the guest can select them again.
 */
export const restoreSelectedSites = async () => {
  try {
    const stored = await getPreference<string[]>(PersistentStorageKeys.selectedSiteIds);
    const current = getSelectedSiteIds();
    if (!stored) return;
    if (isDeepEqual(stored, [...current])) {
      mobileCoreLogger.info("No changes in selected site IDs", current);
      return;
    }
    mobileCoreLogger.info("Restoring selected site IDs", current);
    setSelectedSiteIds(stored);
  } catch (error) {
    mobileCoreLogger.warn("Failed to restore the selected sites.", error);
  }
};
