import { autorun, runInAction } from "mobx";
import { localStorageOrMemory, sessionStorageOrMemory } from "../records/browserStorage.ts";
import { deepClone } from "../records/deepClone.ts";
import type { DeepPartial } from "../records/deepMerge.ts";
import { createPersistedStorageCache } from "./persistedStorageCache.ts";
import { StateRecord } from "./StateRecord.ts";
import { isStoringStopped } from "./storing.ts";

export const DomainStoreType = {
  /** Kept in the browser's local storage: survives restarts of the app. */
  BrowserLocal: "BrowserLocal",
  /** Kept in the browser's session storage: survives reloads of the page. */
  BrowserSession: "BrowserSession",
  Memory: "Memory",
} as const;
export type DomainStoreType = keyof typeof DomainStoreType;

interface MemoryStoreConfig<State> {
  type: typeof DomainStoreType.Memory;
  /** Never changed: stores work on copies. */
  defaultState: State;
}

interface PersistedStoreConfig<State> {
  type: Exclude<DomainStoreType, "Memory">;
  defaultState: State;
  /** Under which the state is stored. */
  name: string;
}

export interface DomainStore<State> {
  type: DomainStoreType;
  /** Observable. Only actions write it. Records and lists in it are replaced, never changed. */
  data: State;
  /** Merges changes at any depth. A field that is given without a value is cleared. */
  setState: (changes: DeepPartial<State>) => void;
  /** Gives every field its default. A load that is running then ends outside the store. */
  reset: () => void;
}

export interface PersistedDomainStore<State> extends DomainStore<State> {
  /** Merges what another page of the app has stored meanwhile. */
  hydrate: () => void;
}

export function createDomainStore<State extends object>(
  config: PersistedStoreConfig<State>,
): PersistedDomainStore<State>;
export function createDomainStore<State extends object>(
  config: MemoryStoreConfig<State>,
): DomainStore<State>;
export function createDomainStore<State extends object>(
  config: PersistedStoreConfig<State> | MemoryStoreConfig<State>,
): DomainStore<State> {
  const { type, defaultState } = config;
  if (!(type in DomainStoreType))
    throw new Error(`Cannot create domain store with unknown type ${type}.`);

  const state = new StateRecord(deepClone(defaultState));
  const data = state.proxy as State;
  const store: DomainStore<State> = {
    type,
    data,
    setState: (changes) => runInAction(() => state.merge(changes)),
    reset: () => runInAction(() => void Object.assign(data, deepClone(defaultState))),
  };
  return type === DomainStoreType.Memory
    ? store
    : Object.assign(store, { hydrate: persist(state, type, config.name) });
}

/** Goes on from the stored state and stores every change. Gives the function that reads it again. */
const persist = (state: StateRecord, type: "BrowserLocal" | "BrowserSession", name: string) => {
  const storage = type === "BrowserLocal" ? localStorageOrMemory : sessionStorageOrMemory;
  const cache = createPersistedStorageCache(storage, name);
  const hydrate = () => {
    try {
      cache.readInto(state);
    } catch {
      // The cache has logged it. The state stays as it is, and its next change is stored instead.
    }
  };
  hydrate();
  autorun(() => {
    state.changes.get();
    if (isStoringStopped()) return;
    try {
      cache.write(state);
    } catch {
      // The cache has logged it. The next change is tried again.
    }
  });
  cache.followOtherPages(state);
  return hydrate;
};
