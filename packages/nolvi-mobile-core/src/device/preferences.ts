import { Preferences } from "@capacitor/preferences";
import { now } from "ulk-domain/records";
import { isStoringStopped, LoadingState } from "ulk-domain/stores";
import type { Loadable } from "ulk-domain/stores";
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

type Entries<Value> = Record<string, Loadable<Value>>;

const writes = new Map<string, Promise<void>>();

/** Changes read a record and write it back: two at once would lose one of them. */
const runInTurn = (key: string, change: () => Promise<void>) => {
  const turn = (writes.get(key) ?? Promise.resolve()).catch(() => {}).then(change);
  writes.set(key, turn);
  return turn;
};

/** Updates an entry, one change after the other. Undefined removes it. */
export const changePreference = <Value>(
  key: string,
  change: (stored: Value | undefined) => Value | undefined,
) =>
  runInTurn(key, async () => {
    // An unreadable entry is replaced: it must not block new values.
    const value = change(await tryGetPreference<Value>(key));
    await (value === undefined ? removePreference(key) : setPreference(key, value));
  });

/** Puts values into a record of entries that expire after a number of minutes, each by its id. */
export const storeLoadableEntries = <Value>(
  key: string,
  values: readonly Value[],
  idOf: (value: Value) => string,
  minutes = 30,
) => {
  const expiresAt = new Date(now() + minutes * 60_000).toISOString();
  const added = values.map((payload) => [
    idOf(payload),
    { loadingState: LoadingState.Success, payload, expiresAt },
  ]);
  return changePreference<Entries<Value>>(key, (entries) => ({
    ...entries,
    ...Object.fromEntries(added),
  }));
};

/** Queued too: a running change would restore the record. */
export const removeLoadableEntries = (key: string) => changePreference(key, () => undefined);

export const listLoadablePayloads = async <Value>(key: string) => {
  const entries = (await tryGetPreference<Entries<Value>>(key)) ?? {};
  return Object.values(entries).flatMap(({ loadingState, payload }) =>
    loadingState === LoadingState.Success && payload !== undefined ? [payload] : [],
  );
};
