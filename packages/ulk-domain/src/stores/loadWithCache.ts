import { runInAction } from "mobx";
import type { CacheDurations } from "../configuration/Configuration.ts";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { getRetryCount } from "../http/retries.ts";
import {
  createLoadable,
  isValidLoadable,
  LoadingState,
  mergeLoadable,
  mergeLoadableInAction,
} from "./loadable.ts";
import type { Loadable, LoadableEntry } from "./loadable.ts";

/** For how many minutes a kind of data counts as fresh. */
export const getCacheDuration = (key: keyof CacheDurations) => {
  const duration: number | undefined = configurationSettings.data.cache.durations[key];
  if (duration === undefined) throw new Error(`Cannot find cache duration for key: ${key}.`);
  return duration;
};

interface LoadRequest<Result, Payload> {
  /** Sends the request. */
  api: () => Promise<Result>;
  /** The entry of a store to load into. */
  state: LoadableEntry<Payload>;
  /** For how many minutes the response counts as fresh. */
  cacheDuration: number;
  /**
   * Creates the payload from the response, and stores its related records. By default, the response
   * is the payload.
   */
  onSuccess?: (response: Result, cacheDuration: number) => Payload;
  /** Loads even if the entry is fresh or being loaded. */
  reloadCachedData?: boolean;
}

/** The loads of one entry, numbered as they start. */
interface Loads {
  started: number;
  /** The latest one whose response is stored in the entry. */
  stored: number;
  /** The latest one while it runs. */
  running?: Promise<unknown>;
  /** The retries before it started. */
  retries?: number;
}

const loadsOfEntries = new WeakMap<object, Loads>();

/** Whether a running load will replace the payload of the entry. */
export const isBeingLoaded = (entry: Loadable<unknown>) =>
  loadsOfEntries.get(entry)?.running !== undefined;

/**
 * Returns an entry's payload while it is fresh; otherwise loads it, once for all callers meanwhile. A
 * retry sends a new request, and the newest response counts.
 * The last payload stays readable while it is loaded again, and when that fails.
 */
export function loadWithCache<Result, Payload>(
  request: LoadRequest<Result, Payload> & Required<Pick<LoadRequest<Result, Payload>, "onSuccess">>,
): Promise<Payload>;
export function loadWithCache<Payload>(request: LoadRequest<Payload, Payload>): Promise<Payload>;
export async function loadWithCache<Result, Payload>(request: LoadRequest<Result, Payload>) {
  const { state, reloadCachedData = false } = request;
  const loads = loadsOfEntries.get(state) ?? { started: 0, stored: 0 };
  loadsOfEntries.set(state, loads);

  if (!reloadCachedData) {
    if (isValidLoadable(state)) return state.payload;
    if (loads.running !== undefined && loads.retries === getRetryCount()) {
      while (loads.running !== undefined) await loads.running.catch(() => undefined);
      if (state.loadingState === LoadingState.Success) return state.payload;
      throw new Error("Existing API call did not load data.");
    }
  }

  const running = load(request, loads);
  loads.running = running;
  loads.retries = getRetryCount();
  try {
    return await running;
  } finally {
    if (loads.running === running) loads.running = undefined;
  }
}

const load = async <Result, Payload>(
  { api, state, cacheDuration, onSuccess }: LoadRequest<Result, Payload>,
  loads: Loads,
) => {
  const number = ++loads.started;
  mergeLoadableInAction(state, createLoadable<Payload>(LoadingState.Loading));
  try {
    const response = await api();
    // A later load was faster, so this response may be outdated.
    if (number < loads.stored) return state.payload;
    return runInAction(() => {
      const payload = onSuccess ? onSuccess(response, cacheDuration) : response;
      mergeLoadable(state, createLoadable(payload as Payload, cacheDuration));
      loads.stored = number;
      return payload;
    });
  } catch (error) {
    if (number === loads.started)
      mergeLoadableInAction(state, createLoadable<Payload>(LoadingState.Failure));
    throw error;
  }
};
