import { runInAction } from "mobx";
import type { CacheDurations } from "../configuration/Configuration.ts";
import { configurationSettings } from "../configuration/configurationSettings.ts";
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

interface LoadRequest<Answer, Payload> {
  /** Asks the server. */
  api: () => Promise<Answer>;
  /** The entry of a store to load into. */
  state: LoadableEntry<Payload>;
  /** For how many minutes the answer counts as fresh. */
  cacheDuration: number;
  /**
   * Makes the payload from the answer, and puts records that came with it into the stores. Without
   * it the answer is the payload.
   */
  onSuccess?: (answer: Answer, cacheDuration: number) => Payload;
  /** Asks even when the entry is fresh or on its way. */
  reloadCachedData?: boolean;
}

/** The loads of one entry, numbered as they begin. */
interface Loads {
  begun: number;
  /** The latest one whose answer the entry holds. */
  answered: number;
  /** The latest one while it runs. */
  running?: Promise<unknown>;
}

const loadsOfEntries = new WeakMap<object, Loads>();

/** Whether an answer is on its way that will replace what the entry holds. */
export const isBeingLoaded = (entry: Loadable<unknown>) =>
  loadsOfEntries.get(entry)?.running !== undefined;

/**
 * Gives what an entry holds while that is fresh; otherwise loads it, once for all who ask meanwhile.
 * What was loaded before stays readable until the new answer is there, and when none comes.
 */
export function loadWithCache<Answer, Payload>(
  request: LoadRequest<Answer, Payload> & Required<Pick<LoadRequest<Answer, Payload>, "onSuccess">>,
): Promise<Payload>;
export function loadWithCache<Payload>(request: LoadRequest<Payload, Payload>): Promise<Payload>;
export async function loadWithCache<Answer, Payload>(request: LoadRequest<Answer, Payload>) {
  const { state, reloadCachedData = false } = request;
  const loads = loadsOfEntries.get(state) ?? { begun: 0, answered: 0 };
  loadsOfEntries.set(state, loads);

  if (!reloadCachedData) {
    if (isValidLoadable(state)) return state.payload;
    if (loads.running !== undefined) {
      while (loads.running !== undefined) await loads.running.catch(() => undefined);
      if (state.loadingState === LoadingState.Success) return state.payload;
      throw new Error("Existing API call did not load data.");
    }
  }

  const running = load(request, loads);
  loads.running = running;
  try {
    return await running;
  } finally {
    if (loads.running === running) loads.running = undefined;
  }
}

const load = async <Answer, Payload>(
  { api, state, cacheDuration, onSuccess }: LoadRequest<Answer, Payload>,
  loads: Loads,
) => {
  const number = ++loads.begun;
  mergeLoadableInAction(state, createLoadable<Payload>(LoadingState.Loading));
  try {
    const answer = await api();
    // A later load was faster, so this answer may be out of date.
    if (number < loads.answered) return state.payload;
    return runInAction(() => {
      const payload = onSuccess ? onSuccess(answer, cacheDuration) : answer;
      mergeLoadable(state, createLoadable(payload as Payload, cacheDuration));
      loads.answered = number;
      return payload;
    });
  } catch (error) {
    if (number === loads.begun)
      mergeLoadableInAction(state, createLoadable<Payload>(LoadingState.Failure));
    throw error;
  }
};
