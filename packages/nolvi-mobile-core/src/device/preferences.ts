import { Preferences } from "@capacitor/preferences";
import { runInTurn } from "ulk-domain/records";
import { isStoringStopped } from "ulk-domain/stores";
import { mobileCoreLogger } from "../logs/loggers.ts";

/** Undefined for a missing entry. Throws for invalid JSON. */
export const getPreference = async <Value>(key: string): Promise<Value | undefined> => {
  const { value } = await Preferences.get({ key });
  return value ? JSON.parse(value) : undefined;
};

/** Also true for an unreadable entry. */
export const hasPreference = async (key: string) => (await Preferences.get({ key })).value !== null;

/** For optional values: an unreadable entry counts as missing. */
export const tryGetPreference = async <Value>(key: string) => {
  try {
    return await getPreference<Value>(key);
  } catch (error) {
    mobileCoreLogger.error(`Cannot read the stored '${key}'.`, error);
    return undefined;
  }
};

export const setPreference = async (key: string, value: unknown) => {
  if (!isStoringStopped()) await Preferences.set({ key, value: JSON.stringify(value) });
};

export const removePreference = (key: string) => Preferences.remove({ key });

export const clearPreferences = () => {
  mobileCoreLogger.info("Clearing storage");
  return Preferences.clear();
};

/** In milliseconds: longer than another tab needs. If the browser has suspended it, the change is stored all the same. */
const longestWait = 5000;

/** Changes read a record and write it back: two at once, also in two tabs, would lose one of them. */
export const changeInTurn = (key: string, change: () => Promise<void>) =>
  runInTurn(`change ${key}`, change, longestWait);

/** Updates an entry, one change after the other. Undefined removes it. */
export const changePreference = <Value>(
  key: string,
  change: (stored: Value | undefined) => Value | undefined,
) =>
  changeInTurn(key, async () => {
    // An unreadable entry is replaced: it must not block new values.
    const value = change(await tryGetPreference<Value>(key));
    await (value === undefined ? removePreference(key) : setPreference(key, value));
  });
