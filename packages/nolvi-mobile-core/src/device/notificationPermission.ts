import { LocalNotifications } from "@capacitor/local-notifications";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { setPreference, tryGetPreference } from "./preferences.ts";

const key = PersistentStorageKeys.hasRequestedNotificationPermissions;

/** If the storage is full, the question comes again only with the next start. */
let hasRequested = false;

export const getHasRequestedNotificationPermissions = async () =>
  hasRequested || ((await tryGetPreference<boolean>(key)) ?? false);

export const setHasRequestedNotificationPermissions = async () => {
  hasRequested = true;
  await setPreference(key, true);
};

/** By the phone's own question. */
export const requestNotificationPermission = () => LocalNotifications.requestPermissions();
