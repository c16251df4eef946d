import { observable, runInAction } from "mobx";
import type { DeepPartial } from "../records/deepMerge.ts";
import type { StoreMap } from "./loadable.ts";
import { mergeValue } from "./mergeValue.ts";
import { persistState } from "./persistState.ts";
import type { PersistedStateConfig } from "./persistState.ts";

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
  /** Creates the state of a new or reset store. */
  createState: () => State;
}

interface PersistedStoreConfig<State> extends PersistedStateConfig {
  createState: () => State;
}

/** Any of the fields, at every depth. The contents of a map are given as a record. */
type StateChanges<State> = {
  [Field in keyof State]?: State[Field] extends StoreMap<infer Value>
    ? Record<string, Value>
    : DeepPartial<State[Field]>;
};

interface DomainStore<State> {
  type: DomainStoreType;
  /** Observable. Only actions write it. Records and lists in it are replaced, never changed. */
  data: State;
  /** Merges changes at any depth. A field set to undefined is cleared. */
  setState: (changes: StateChanges<State>) => void;
  /** Resets every field to its default. Loads still running no longer reach the store. */
  reset: () => void;
}

interface PersistedDomainStore<State> extends DomainStore<State> {
  /** Merges what another tab has stored meanwhile. */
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
  const { type, createState } = config;
  if (!(type in DomainStoreType))
    throw new Error(`Cannot create domain store with unknown type ${type}.`);

  const data = observable.object(createState(), {}, { deep: false });
  const store: DomainStore<State> = {
    type,
    data,
    setState: (changes) =>
      runInAction(() => {
        for (const [field, value] of Object.entries(changes)) mergeValue(data, field, value);
      }),
    reset: () => runInAction(() => void Object.assign(data, createState())),
  };
  return config.type === DomainStoreType.Memory
    ? store
    : Object.assign(store, { hydrate: persistState(data, config) });
}
