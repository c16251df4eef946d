import { isObservableMap, observable, observe, reaction } from "mobx";
import { localStorageOrMemory, sessionStorageOrMemory } from "../records/browserStorage.ts";
import { LoadableEntry, LoadingState } from "./loadable.ts";
import { createPersistedStorageCache } from "./persistedStorageCache.ts";
import { isStoringStopped } from "./storing.ts";

export interface PersistedStateConfig {
  type: "BrowserLocal" | "BrowserSession";
  /** The name under which the state is stored. */
  name: string;
  /**
   * Writing thousands of records holds up the page that shows them, so these wait until the guest leaves the app.
   * A crash loses only what can be loaded again.
   */
  storesRecordsLate?: boolean;
}

/** Runs it when the guest leaves the app, at once if they have already. */
const runOnLeaving = (run: () => void) => {
  if (globalThis.document?.hidden !== false) return run();
  const events = ["visibilitychange", "pagehide"];
  const finish = () => {
    for (const event of events) window.removeEventListener(event, finish);
    run();
  };
  for (const event of events) window.addEventListener(event, finish);
};

/** Restores the stored state and stores every change. Returns a function that reads it again. */
export const persistState = (state: object, config: PersistedStateConfig) => {
  const { type, name, storesRecordsLate } = config;
  const storage = type === "BrowserLocal" ? localStorageOrMemory : sessionStorageOrMemory;
  const cache = createPersistedStorageCache(storage, name);
  const hydrate = () => {
    try {
      cache.readInto(state);
    } catch {
      // The cache has logged it. The state stays as it is, and its next change is stored instead.
    }
  };
  const store = () => {
    if (isStoringStopped()) return;
    try {
      cache.write(state);
    } catch {
      // The cache has logged it. The next change is tried again.
    }
  };
  hydrate();
  // Otherwise each start would try to read it, and log that it can't.
  if (cache.isUnreadable()) store();
  const { fieldChanges, recordChanges } = countChanges(state);
  reaction(() => fieldChanges.get() + (storesRecordsLate ? 0 : recordChanges.get()), store);
  if (storesRecordsLate) reaction(() => recordChanges.get(), store, { scheduler: runOnLeaving });
  cache.followOtherTabs(state);
  return hydrate;
};

/**
 * Counts the changes of a state's fields, such as the guest's choices, and those of its maps and the
 * entries in them. An observer that reads thousands of entries would take far longer.
 */
const countChanges = (state: object) => {
  const [fieldChanges, recordChanges] = [observable.box(0), observable.box(0)];
  const count = (changes = recordChanges) => changes.set(changes.get() + 1);

  const follow = (value: unknown) => {
    if (value instanceof LoadableEntry)
      value.onChange = (loadingState) => {
        // The start of a load changes nothing that is stored.
        if (loadingState !== LoadingState.Loading) count();
      };
    if (!isObservableMap(value)) return;
    for (const inside of value.values()) follow(inside);
    observe(value, (change) => {
      count();
      if (change.type !== "delete") follow(change.newValue);
    });
  };

  for (const value of Object.values(state)) follow(value);
  observe(state, (change) => {
    count(fieldChanges);
    if (change.type !== "remove") follow(change.newValue);
  });
  return { fieldChanges, recordChanges };
};
