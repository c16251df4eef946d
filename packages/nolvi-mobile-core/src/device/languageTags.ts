import { setPreference, tryGetPreference } from "./preferences.ts";
import { PersistentStorageKeys } from "./storageKey.ts";

const key = PersistentStorageKeys.userPreferredLanguageTag;

const isWellFormed = (languageTag: string) => {
  try {
    return Intl.getCanonicalLocales(languageTag).length > 0;
  } catch {
    return false;
  }
};

/** The web view speaks the phone's language. Some systems name it as no browser can read it: "en-US@posix". */
export const getDeviceLanguageTag = () =>
  [navigator.language, ...navigator.languages].find(isWellFormed) ?? "en";

/** Empty until the guest has picked one. */
export const getUserPreferredLanguageTag = async () => (await tryGetPreference<string>(key)) ?? "";
export const setUserPreferredLanguageTag = (languageTag: string) => setPreference(key, languageTag);
