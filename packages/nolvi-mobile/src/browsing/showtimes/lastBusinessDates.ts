import { readJsonStorageEntry, SessionStorageKeys } from "nolvi-mobile-core/device";
import { sessionStorageOrMemory } from "ulk-domain/records";
import { initialDateChoice } from "./initialDateChoice.ts";

/** The day that the guest has chosen for one film or cinema; the next choice replaces it. */
const lastBusinessDate = (key: string, idName: "filmId" | "siteId") => ({
  getInitial: (id: string) => {
    const entry = readJsonStorageEntry<Record<string, string> | null>(sessionStorageOrMemory, key);
    return initialDateChoice(entry?.[idName] === id ? entry.businessDate : undefined);
  },
  store: (id: string, businessDate: string) => {
    try {
      sessionStorageOrMemory.setItem(key, JSON.stringify({ [idName]: id, businessDate }));
    } catch {
      // If the storage is full, the page opens with today again.
    }
  },
});

const { lastSelectedFilmBusinessDate, lastSelectedSiteBusinessDate } = SessionStorageKeys;

export const {
  getInitial: getInitialBusinessDateForFilm,
  store: storeLastSelectedFilmBusinessDate,
} = lastBusinessDate(lastSelectedFilmBusinessDate, "filmId");

export const {
  getInitial: getInitialBusinessDateForSite,
  store: storeLastSelectedSiteBusinessDate,
} = lastBusinessDate(lastSelectedSiteBusinessDate, "siteId");
