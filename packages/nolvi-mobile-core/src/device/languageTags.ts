import { Device } from "@capacitor/device";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { isNativePlatform } from "./platform.ts";
import { setPreference, tryGetPreference } from "./preferences.ts";

const key = PersistentStorageKeys.userPreferredLanguageTag;

const isWellFormed = (languageTag: string) => {
  try {
    return Intl.getCanonicalLocales(languageTag).length > 0;
  } catch {
    return false;
  }
};

let phoneLanguageTag: string | undefined;

/**
 * An iPhone's web view reports only the languages that the app was built with, so this asks the
 * phone.
 */
export const readDeviceLanguageTag = async () => {
  if (!isNativePlatform()) return;
  try {
    phoneLanguageTag = (await Device.getLanguageTag()).value;
  } catch (error) {
    mobileCoreLogger.warn("The phone doesn't tell its language.", error);
  }
};

/** Some systems name their language in a form that browsers reject: "en-US@posix". */
export const getDeviceLanguageTag = () =>
  [phoneLanguageTag, navigator.language, ...navigator.languages].find(
    (languageTag) => languageTag !== undefined && isWellFormed(languageTag),
  ) ?? "en";

/** Empty until the guest has picked one. */
export const getUserPreferredLanguageTag = async () => (await tryGetPreference<string>(key)) ?? "";
export const setUserPreferredLanguageTag = (languageTag: string) => setPreference(key, languageTag);
