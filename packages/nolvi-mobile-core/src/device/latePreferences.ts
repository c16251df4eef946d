import { isStoringStopped } from "ulk-domain/stores";
import { storageKey } from "../storageKeys.ts";
import { isNativePlatform } from "./platform.ts";
import { getPreference, removePreference, setPreference } from "./preferences.ts";

const cacheName = storageKey("late-preferences");

/**
 * A browser reads its whole local storage at the first access, which holds up each start, but only opened entries of
 * its cache. Without one, as in some private windows, the preferences serve.
 */
const openCache = async () => {
  if (isNativePlatform()) return undefined;
  try {
    return await caches.open(cacheName);
  } catch {
    return undefined;
  }
};

const addressOf = (key: string) => `/${encodeURIComponent(key)}`;

/** A large preference that most starts can do without. Throws for invalid JSON. */
export const getLatePreference = async <Value>(key: string): Promise<Value | undefined> => {
  const entry = await (await openCache())?.match(addressOf(key));
  // Earlier versions stored it among the others.
  return entry ? entry.json() : getPreference(key);
};

export const setLatePreference = async (key: string, value: unknown) => {
  const cache = await openCache();
  if (!cache) return setPreference(key, value);
  if (isStoringStopped()) return;
  await cache.put(addressOf(key), new Response(JSON.stringify(value)));
  await removePreference(key);
};

/** Those among the preferences are cleared with them. */
export const clearLatePreferences = async () => {
  if (await openCache()) await caches.delete(cacheName);
};
