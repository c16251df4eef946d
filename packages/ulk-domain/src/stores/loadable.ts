import { compareStructural, isObservable, observable, runInAction } from "mobx";
import { now } from "../records/now.ts";
import { setOwn } from "../records/setOwn.ts";

export const LoadingState = {
  NotLoaded: "NotLoaded",
  Loading: "Loading",
  Success: "Success",
  Failure: "Failure",
} as const;
export type LoadingState = keyof typeof LoadingState;

/** The entry of a store for one value that the server has. */
export interface Loadable<Payload> {
  loadingState: LoadingState;
  /** Missing until the value is loaded the first time, then kept while it is loaded again. */
  payload?: Payload;
  /** When the value must be loaded again: an ISO date-time in UTC. */
  expiresAt?: string;
}

export type LoadableMap<Payload> = Record<string, Loadable<Payload>>;

export const isLoadable = (value: unknown): value is Loadable<unknown> =>
  typeof value === "object" && value !== null && "loadingState" in value;

/** For the defaults of stores, which make an entry of their own from it. */
export const notLoaded: Loadable<never> = { loadingState: LoadingState.NotLoaded };

/** Makes an entry observable, but not the value inside: it stays plain and is replaced whole. */
export const observeLoadable = <Payload>(entry: Loadable<Payload>): Loadable<Payload> =>
  isObservable(entry) ? entry : observable.object(entry, {}, { deep: false });

export const getExpiry = (cacheDurationInMinutes: number) =>
  new Date(now() + cacheDurationInMinutes * 60_000).toISOString();

/** An entry without a payload field, so that merging it leaves a loaded value alone. */
export function createLoadable<Payload>(
  loadingState: Exclude<LoadingState, "Success">,
): Loadable<Payload>;
export function createLoadable<Payload>(
  payload: Payload,
  cacheDurationInMinutes: number,
): Loadable<Payload>;
export function createLoadable<Payload>(stateOrPayload: unknown, cacheDurationInMinutes?: number) {
  if (cacheDurationInMinutes === undefined)
    return observeLoadable<Payload>({ loadingState: stateOrPayload as LoadingState });
  return observeLoadable({
    loadingState: LoadingState.Success,
    payload: stateOrPayload as Payload,
    expiresAt: getExpiry(cacheDurationInMinutes),
  });
}

/**
 * Loaded entries by the key of each record; lists that the server leaves out count as empty. They
 * are on their way to `mergeLoadableMaps` and still plain, as reading observable ones takes long.
 */
export const toLoadableMap = <Entity extends object>(
  entities: readonly Entity[] | null | undefined,
  key: keyof Entity | ((entity: Entity) => string),
  cacheDurationInMinutes: number,
): LoadableMap<Entity> => {
  const expiresAt = getExpiry(cacheDurationInMinutes);
  const entries: LoadableMap<Entity> = {};
  for (const payload of entities ?? []) {
    const id = typeof key === "function" ? key(payload) : String(payload[key]);
    setOwn<Loadable<Entity>>(entries, id, { loadingState: "Success", payload, expiresAt });
  }
  return entries;
};

/** The entry under a key, made now when there is none. */
export const ensureLoadable = <Payload>(entries: LoadableMap<Payload>, key: string) =>
  findEntry(entries, key) ??
  runInAction(() => (entries[key] = createLoadable<Payload>(LoadingState.NotLoaded)));

/** Whether an entry can be used without asking the server. */
export const isValidLoadable = ({ loadingState, expiresAt = "" }: Loadable<unknown>) =>
  loadingState === LoadingState.Success && Date.parse(expiresAt) > now();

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
 * the record itself when an equal one comes again: every answer brings along films that are known,
 * and their readers need not be woken.
 */
export const mergeLoadable = <Payload>(target: Loadable<Payload>, source: Loadable<Payload>) => {
  const { payload, expiresAt = "" } = target;
  const areLoaded = [target, source].every((entry) => entry.loadingState === LoadingState.Success);
  const changes = { ...source };
  if (payload !== undefined && compareStructural(payload, source.payload))
    changes.payload = payload;
  // All are written the same way, so the later one is also the greater text.
  if (areLoaded && expiresAt > (source.expiresAt ?? "")) changes.expiresAt = expiresAt;
  return Object.assign(target, changes);
};

export const mergeLoadableInAction = <Payload>(
  target: Loadable<Payload>,
  source: Loadable<Payload>,
) => runInAction(() => mergeLoadable(target, source));

/** Merges entry by entry into a map of a store, which takes over entries that it lacks. */
export const mergeLoadableMaps = <Payload>(
  target: LoadableMap<Payload>,
  source: LoadableMap<Payload>,
) => {
  for (const [key, entry] of Object.entries(source)) {
    const existing = findEntry(target, key);
    if (existing) mergeLoadable(existing, entry);
    else target[key] = entry;
  }
  return target;
};

/** Keys are ids from outside: "constructor" must not find what every record inherits. */
const findEntry = <Payload>(entries: LoadableMap<Payload>, key: string) =>
  Object.hasOwn(entries, key) ? entries[key] : undefined;
