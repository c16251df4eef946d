import { autorun, runInAction } from "mobx";
import { deepClone } from "../records/deepClone.ts";
import type { DeepPartial } from "../records/deepMerge.ts";
import type { KeyValueStorage } from "./browserStorage.ts";
import { localStorageOrMemory, sessionStorageOrMemory } from "./browserStorage.ts";
import { mergeState, observeState } from "./observeState.ts";
import { createPersistedStorageCache } from "./persistedStorageCache.ts";

export const DomainStoreType = {
  /** Kept in the browser's local storage: survives restarts of the app. */
  BrowserLocal: "BrowserLocal",
  /** Kept in the browser's session storage: survives reloads of the page. */
  BrowserSession: "BrowserSession",
  Memory: "Memory",
} as const;
export type DomainStoreType = keyof typeof DomainStoreType;
type PersistedStoreType = Exclude<DomainStoreType, "Memory">;

const storageOf: Record<PersistedStoreType, KeyValueStorage> = {
  BrowserLocal: localStorageOrMemory,
  BrowserSession: sessionStorageOrMemory,
};

export interface DomainStore<State extends object> {
  type: DomainStoreType;
  /** Observable. Only actions change it, and they replace records and lists instead of changing them. */
  data: State;
  /** Merges a part of the state into it. A field that is given without a value is cleared. */
  setState(changes: DeepPartial<State>): void;
  /** Gives every field its default back. Loads that are running no longer end in this store. */
  reset(): void;
}

export interface PersistedDomainStore<State extends object> extends DomainStore<State> {
  type: PersistedStoreType;
  /** Merges what another page of the app has stored meanwhile. */
  hydrate(): void;
}

interface PersistedStoreConfig<State> {
  type: PersistedStoreType;
  /** Never changed: the store works on copies. */
  defaultState: State;
  name: string;
}

interface MemoryStoreConfig<State> {
  type: "Memory";
  defaultState: State;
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
  switch (config.type) {
    case DomainStoreType.Memory:
      return createMemoryStore(config);
    case DomainStoreType.BrowserLocal:
    case DomainStoreType.BrowserSession:
      return createPersistedStore(config);
    default:
      throw new Error(
        `Cannot create domain store with unknown type ${(config as { type: string }).type}.`,
      );
  }
}

const createMemoryStore = <State extends object, Type extends DomainStoreType>({
  type,
  defaultState,
}: {
  type: Type;
  defaultState: State;
}) => {
  const data = observeState(deepClone(defaultState));
  return {
    type,
    data,
    setState: (changes: DeepPartial<State>) => runInAction(() => mergeState(data, changes)),
    reset: () => runInAction(() => void Object.assign(data, deepClone(defaultState))),
  };
};

const createPersistedStore = <State extends object>(config: PersistedStoreConfig<State>) => {
  const store = createMemoryStore(config);
  const cache = createPersistedStorageCache(storageOf[config.type], config.name);
  const hydrate = () => {
    try {
      const stored = cache.getValue();
      if (stored) store.setState(stored as DeepPartial<State>);
    } catch {
      // The cache has logged it. The state stays as it is, and its next change is stored instead.
    }
  };
  hydrate();
  autorun(() => {
    try {
      cache.setValue(store.data);
    } catch {
      // The cache has logged it. The next change tries again.
    }
  });
  return { ...store, hydrate };
};
