import { LocalNotifications } from "@capacitor/local-notifications";
import { setPreference, tryGetPreference } from "./preferences.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";

const key = PersistentStorageKeys.hasRequestedNotificationPermissions;

export const getHasRequestedNotificationPermissions = async () =>
  (await tryGetPreference<boolean>(key)) ?? false;

export const setHasRequestedNotificationPermissions = () => setPreference(key, true);

/** By the phone's own question. */
export const requestNotificationPermission = () => LocalNotifications.requestPermissions();
