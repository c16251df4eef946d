import { useEffect } from "react";
import { domainStorageKey, localStorageOrMemory } from "ulk-domain/records";

export const ulkVersion = "16.0.0";

const key = domainStorageKey("version-number");

/** For support: the browser's storage tells which library draws the page. */
export const useVersionEntry = () =>
  useEffect(() => {
    try {
      localStorageOrMemory.setItem(key, ulkVersion);
    } catch {
      // A full storage is kept for the guest's things.
    }
    return () => localStorageOrMemory.removeItem(key);
  }, []);
