import { localStorageOrMemory, sessionStorageOrMemory } from "ulk-domain/records";
import { stopStoring } from "ulk-domain/stores";
import { clearLogBuffer } from "../logs/logBuffer.ts";
import { clearLatePreferences } from "./latePreferences.ts";
import { isNativePlatform } from "./platform.ts";
import { clearPreferences } from "./preferences.ts";
import { clearSecureStorage } from "./secureStorage.ts";

/** The prefixes of the browser's replacements for the phone's own stores. */
const phoneStorePrefixes = ["CapacitorStorage.", "cap_sec_"];

const isOfPhoneStore = (key: string) => phoneStorePrefixes.some((prefix) => key.startsWith(prefix));

const clearLocalStorage = () => {
  const storage = localStorageOrMemory;
  const keys = Array.from({ length: storage.length }, (_, position) => storage.key(position) ?? "");
  for (const key of keys) if (isNativePlatform() || !isOfPhoneStore(key)) storage.removeItem(key);
};

const expireAllCookies = () => {
  for (const cookie of document.cookie.split(";")) {
    const [name = ""] = cookie.split("=");
    document.cookie = `${name.trim()}=; expires=Thu, 01 Jan 1970 00:00:00 GMT`;
  }
};

/** Keeps the phone's own stores. No more data is stored until the app reloads. */
export const wipeWebStorage = () => {
  stopStoring();
  clearLocalStorage();
  clearLogBuffer();
  sessionStorageOrMemory.clear();
  expireAllCookies();
};

/** Also removes the member's token and the guest's tickets. */
export const wipeAllData = async () => {
  wipeWebStorage();
  await clearPreferences();
  await clearLatePreferences();
  await clearSecureStorage();
};
