import { compareStructural, createAtom, isObservableMap, observable, runInAction } from "mobx";
import type { IAtom, ObservableMap } from "mobx";
import { now } from "../records/now.ts";
import { selector } from "./selector.ts";

export const LoadingState = {
  NotLoaded: "NotLoaded",
  Loading: "Loading",
  Success: "Success",
  Failure: "Failure",
} as const;
export type LoadingState = keyof typeof LoadingState;

/** A value from the server, and its loading state. */
export interface Loadable<Payload> {
  readonly loadingState: LoadingState;
  /** Missing until the value is loaded the first time, then kept while it is loaded again. */
  readonly payload?: Payload;
  /** When the value must be loaded again: an ISO date-time in UTC. */
  readonly expiresAt?: string;
}

/** The atom, made if this is the first read. */
const reportRead = (atom = createAtom("LoadableEntry")) => {
  atom.reportObserved();
  return atom;
};

/**
 * A `Loadable` in a store. It is observable, and stays the same object while it is loaded again. A start restores
 * thousands, of which it reads few: only those that are read get atoms.
 */
export class LoadableEntry<Payload> implements Loadable<Payload> {
  private record: Loadable<Payload>;
  private recordAtom?: IAtom;
  /** Separate, so that its readers aren't notified when the same value is loaded again. */
  private payloadAtom?: IAtom;

  constructor(record: Loadable<Payload>) {
    this.record = record;
  }

  get loadingState() {
    return this.toRecord().loadingState;
  }
  get payload() {
    this.payloadAtom = reportRead(this.payloadAtom);
    return this.record.payload;
  }
  get expiresAt() {
    return this.toRecord().expiresAt;
  }

  /** All fields as one plain record, which is replaced with each change. */
  toRecord() {
    this.recordAtom = reportRead(this.recordAtom);
    return this.record;
  }

  /** An observer of its own for each of thousands of entries would hold up the start. */
  onChange?: (loadingState: LoadingState) => void;

  change(changes: Partial<Loadable<Payload>>) {
    const { payload } = this.record;
    this.record = { ...this.record, ...changes };
    this.recordAtom?.reportChanged();
    if (this.record.payload !== payload) this.payloadAtom?.reportChanged();
    this.onChange?.(this.record.loadingState);
  }
}

/** A map in a store. Its keys are ids from outside, its values plain records or entries. */
export type StoreMap<Value> = ObservableMap<string, Value>;
export type LoadableMap<Payload> = StoreMap<LoadableEntry<Payload>>;

export const createMap = <Value>(): StoreMap<Value> => observable.map({}, { deep: false });

export const isLoadable = (value: unknown): value is Loadable<unknown> =>
  typeof value === "object" && value !== null && "loadingState" in value;

export const getExpiry = (cacheDurationInMinutes: number) =>
  new Date(now() + cacheDurationInMinutes * 60_000).toISOString();

/** An entry without a payload field, so that merging it keeps a loaded value. */
export function createLoadable<Payload>(
  loadingState: Exclude<LoadingState, "Success">,
): LoadableEntry<Payload>;
export function createLoadable<Payload>(
  payload: Payload,
  cacheDurationInMinutes: number,
): LoadableEntry<Payload>;
export function createLoadable<Payload>(stateOrPayload: unknown, cacheDurationInMinutes?: number) {
  if (cacheDurationInMinutes === undefined)
    return new LoadableEntry<Payload>({ loadingState: stateOrPayload as LoadingState });
  return new LoadableEntry({
    loadingState: LoadingState.Success,
    payload: stateOrPayload as Payload,
    expiresAt: getExpiry(cacheDurationInMinutes),
  });
}

export const createNotLoaded = <Payload>() => createLoadable<Payload>(LoadingState.NotLoaded);

/** Loaded records by the key of each; lists that the server leaves out count as empty. */
export const toLoadableMap = <Entity extends object>(
  entities: readonly Entity[] | null | undefined,
  key: keyof Entity | ((entity: Entity) => string),
  cacheDurationInMinutes: number,
) => {
  const expiresAt = getExpiry(cacheDurationInMinutes);
  const records = new Map<string, Loadable<Entity>>();
  for (const payload of entities ?? [])
    records.set(typeof key === "function" ? key(payload) : String(payload[key]), {
      loadingState: LoadingState.Success,
      payload,
      expiresAt,
    });
  return records;
};

/** The entry under a key, created if missing. */
export const ensureLoadable = <Payload>(entries: LoadableMap<Payload>, key: string) => {
  const known = entries.get(key);
  if (known) return known;
  const entry = createNotLoaded<Payload>();
  runInAction(() => entries.set(key, entry));
  return entry;
};

/** The map under a key, created if missing. */
export const ensureMap = <Payload>(maps: StoreMap<LoadableMap<Payload>>, key: string) => {
  const known = maps.get(key);
  if (known) return known;
  const added: LoadableMap<Payload> = createMap();
  runInAction(() => maps.set(key, added));
  return added;
};

/** Whether an entry can be used without a request. */
export const isValidLoadable = ({ loadingState, expiresAt = "" }: Loadable<unknown>) =>
  loadingState === LoadingState.Success && Date.parse(expiresAt) > now();

/**
 * All loaded entries in a state, also in its maps, have to be loaded again. They stay readable. What has expired
 * already keeps its date, which says how old it is.
 */
export const expireLoaded = (value: unknown, expiresAt = getExpiry(0)) => {
  if (value instanceof LoadableEntry) {
    if ((value.expiresAt ?? "") > expiresAt) value.change({ expiresAt });
  } else if (typeof value === "object" && value !== null) {
    const inside = isObservableMap(value) ? value.values() : Object.values(value);
    for (const one of inside) expireLoaded(one, expiresAt);
  }
};

/** Also while it is loaded again, and when that has failed. For entries without a payload. */
export const hasBeenLoaded = selector(
  (entry?: Loadable<unknown>) => entry?.expiresAt !== undefined,
);

/** The value as last loaded, also while it is loaded again and when that has failed. */
export const getLastPayload = <Payload>(entry: Loadable<Payload> | undefined) => entry?.payload;

export function getLoadablePayload<Payload>(
  entry: Loadable<Payload> | undefined,
): Payload | undefined;
export function getLoadablePayload<Payload>(
  entry: Loadable<Payload> | undefined,
  fallback: Payload,
): Payload;
/** The value of a successful entry, stale or not; else the fallback. */
export function getLoadablePayload<Payload>(
  entry: Loadable<Payload> | undefined,
  fallback?: Payload,
) {
  return entry?.loadingState === LoadingState.Success ? entry.payload : fallback;
}

/**
 * Copies the source's fields into the target. Of two loaded entries the later expiry stays. So does
 * the record itself when an equal one comes again: responses repeat known films, whose readers
 * need not be notified.
 */
export const mergeLoadable = <Payload>(
  target: LoadableEntry<Payload>,
  source: Loadable<Payload>,
) => {
  const { loadingState, payload, expiresAt = "" } = target;
  const changes = { ...(source instanceof LoadableEntry ? source.toRecord() : source) };
  if (payload !== undefined && compareStructural(payload, changes.payload))
    changes.payload = payload;
  const areLoaded = [loadingState, changes.loadingState].every((state) => state === "Success");
  // All have the same format, so the later one is also the greater text.
  if (areLoaded && expiresAt > (changes.expiresAt ?? "")) changes.expiresAt = expiresAt;
  target.change(changes);
  return target;
};

export const mergeLoadableInAction = <Payload>(
  target: LoadableEntry<Payload>,
  source: Loadable<Payload>,
) => runInAction(() => mergeLoadable(target, source));

/** Merges an answer that lists all there is: what it leaves out goes. */
export const replaceLoadableMap = <Payload>(
  target: LoadableMap<Payload>,
  source: ReadonlyMap<string, Loadable<Payload>>,
) => {
  for (const key of target.keys()) if (!source.has(key)) target.delete(key);
  return mergeLoadableMaps(target, source);
};

/** Merges record by record into a map of a store. */
export const mergeLoadableMaps = <Payload>(
  target: LoadableMap<Payload>,
  source: ReadonlyMap<string, Loadable<Payload>>,
) => {
  for (const [key, record] of source) {
    const entry = target.get(key);
    if (entry) mergeLoadable(entry, record);
    else target.set(key, new LoadableEntry(record));
  }
  return target;
};
