import { getPreference, setPreference } from "./preferences.ts";
import { PersistentStorageKeys } from "./storageKey.ts";

const key = PersistentStorageKeys.userPreferredLanguageTag;

/** The web view speaks the phone's language. */
export const getDeviceLanguageTag = () => navigator.language;

/** Empty until the guest has picked one. */
export const getUserPreferredLanguageTag = async () => (await getPreference<string>(key)) ?? "";
export const setUserPreferredLanguageTag = (languageTag: string) => setPreference(key, languageTag);
