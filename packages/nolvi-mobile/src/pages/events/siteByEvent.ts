import { PersistentStorageKeys, readJsonStorageEntry } from "nolvi-mobile-core/device";
import { localStorageOrMemory } from "ulk-domain/records";

const key = PersistentStorageKeys.siteIdByEventId;

const readSiteIds = () =>
  new Map(
    Object.entries(
      readJsonStorageEntry<Record<string, string> | null>(localStorageOrMemory, key) ?? {},
    ),
  );

/** The cinema that the guest has last chosen for an event. */
export const getSiteIdForEvent = (eventId: string) => readSiteIds().get(eventId);

export const setSiteIdForEvent = (eventId: string, siteId: string) => {
  const siteIds = readSiteIds().set(eventId, siteId);
  try {
    localStorageOrMemory.setItem(key, JSON.stringify(Object.fromEntries(siteIds)));
  } catch {
    // If the storage is full, the event asks for a cinema again.
  }
};
