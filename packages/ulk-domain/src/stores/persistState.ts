import { isObservableMap, observable, observe, reaction } from "mobx";
import { localStorageOrMemory, sessionStorageOrMemory } from "../records/browserStorage.ts";
import { LoadableEntry, LoadingState } from "./loadable.ts";
import { createPersistedStorageCache } from "./persistedStorageCache.ts";
import { isStoringStopped } from "./storing.ts";

/** Restores the stored state and stores every change. Returns a function that reads it again. */
export const persistState = (
  state: object,
  type: "BrowserLocal" | "BrowserSession",
  name: string,
) => {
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
  if (!cache.isStored()) store();
  const changes = countChanges(state);
  reaction(() => changes.get(), store);
  cache.followOtherTabs(state);
  return hydrate;
};

/**
 * Counts the changes of a state's fields, its maps and the entries in them. An observer that reads
 * thousands of entries would take far longer.
 */
const countChanges = (state: object) => {
  const changes = observable.box(0);
  const count = () => changes.set(changes.get() + 1);

  const follow = (value: unknown) => {
    if (value instanceof LoadableEntry)
      value.observe(({ loadingState }) => {
        // The start of a load changes nothing that is stored.
        if (loadingState !== LoadingState.Loading) count();
      });
    if (!isObservableMap(value)) return;
    for (const inside of value.values()) follow(inside);
    observe(value, (change) => {
      count();
      if (change.type !== "delete") follow(change.newValue);
    });
  };

  for (const value of Object.values(state)) follow(value);
  observe(state, (change) => {
    count();
    if (change.type !== "remove") follow(change.newValue);
  });
  return changes;
};
