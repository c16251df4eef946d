import { LocalNotifications } from "@capacitor/local-notifications";
import { getPreference, setPreference } from "./preferences.ts";
import { PersistentStorageKeys } from "./storageKey.ts";

const key = PersistentStorageKeys.hasRequestedNotificationPermissions;

export const getHasRequestedNotificationPermissions = async () =>
  (await getPreference<boolean>(key)) ?? false;

export const setHasRequestedNotificationPermissions = () => setPreference(key, true);

/** By the phone's own question. */
export const requestNotificationPermission = () => LocalNotifications.requestPermissions();
