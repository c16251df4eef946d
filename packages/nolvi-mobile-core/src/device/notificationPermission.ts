import { LocalNotifications } from "@capacitor/local-notifications";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { setPreference, tryGetPreference } from "./preferences.ts";

const key = PersistentStorageKeys.hasRequestedNotificationPermissions;

export const getHasRequestedNotificationPermissions = async () =>
  (await tryGetPreference<boolean>(key)) ?? false;

export const setHasRequestedNotificationPermissions = () => setPreference(key, true);

/** By the phone's own question. */
export const requestNotificationPermission = () => LocalNotifications.requestPermissions();
