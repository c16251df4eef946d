import { useEffect } from "react";
import { domainStorageKey, localStorageOrMemory } from "ulk-domain/records";

export const ulkVersion = "16.0.0";

const key = domainStorageKey("version-number");

/** For support: puts the library's version into the browser's storage. */
export const useVersionEntry = () =>
  useEffect(() => {
    try {
      localStorageOrMemory.setItem(key, ulkVersion);
    } catch {
      // The app doesn't need it, so a full storage does no harm.
    }
    return () => localStorageOrMemory.removeItem(key);
  }, []);
