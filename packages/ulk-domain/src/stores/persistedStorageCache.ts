import { compareStructural, runInAction } from "mobx";
import { logger } from "../logger/logger.ts";
import {
  domainStorageKey,
  isQuotaExceededError,
  isStorageSupported,
} from "../records/browserStorage.ts";
import type { KeyValueStorage } from "../records/browserStorage.ts";
import { rethrowIfNotError } from "../records/fail.ts";
import { getExpiry, isLoadable, mergeLoadable } from "./loadable.ts";
import type { Loadable } from "./loadable.ts";
import type { StateRecord } from "./StateRecord.ts";
import { keepLines, readText, writeText } from "./storedText.ts";

/** Takes a stored record whole: merged, it would get back what another page has removed from it. */
const takeNewer = (entry: Loadable<unknown>, stored: Partial<Loadable<unknown>>) => {
  const isOlder = stored.expiresAt && entry.expiresAt && stored.expiresAt < entry.expiresAt;
  if (!isOlder) mergeLoadable(entry, stored as Loadable<unknown>);
};

/** Keeps the state of one store in a storage. Failures are logged and passed on. */
export const createPersistedStorageCache = (storage: KeyValueStorage, name: string) => {
  if (!isStorageSupported(storage))
    throw new Error("Could not create storage cache. Environment does not support storage.");
  const key = domainStorageKey(name);
  /** What this page has read or written last. */
  let ownText: string | undefined;
  let isJustRead = false;

  const writeIfNew = (text: string) => {
    // Of what was just read lines can only have been added or left out: a full store takes long to compare.
    const isKnown = isJustRead ? text.length === ownText?.length : text === ownText;
    isJustRead = false;
    if (isKnown) return;
    storage.setItem(key, text);
    ownText = text;
  };

  const writeWhatFits = (state: StateRecord) => {
    // Entries can be loaded again, but what the guest has chosen would be lost.
    for (const earliestExpiry of [undefined, getExpiry(0)])
      try {
        return writeIfNew(writeText(state, earliestExpiry));
      } catch (error) {
        rethrowIfNotError(error);
        if (!isQuotaExceededError(error)) throw error;
      }
    return writeIfNew(writeText(state, "none"));
  };

  return {
    /** Merges the stored state into a store's, unless this page knows it already. */
    readInto: (state: StateRecord) => {
      try {
        const text = storage.getItem(key);
        if (!text || text === ownText) return;
        const isFirst = ownText === undefined;
        ownText = text;
        const stored = readText(text);
        runInAction(() => state.merge(stored.fields, takeNewer));
        if (!isFirst) return;
        keepLines(state, text, stored.paths);
        isJustRead = true;
      } catch (error) {
        logger.error(`Could not get stored item with key ${key}.`, error);
        throw error;
      }
    },

    /**
     * Takes over what the guest chooses in another page of the app, as this one would undo it with its
     * next write. Records stay as they are: each page loads its own.
     */
    followOtherPages: (state: StateRecord) =>
      globalThis.window?.addEventListener("storage", ({ key: changedKey, newValue }) => {
        if (changedKey !== key || !newValue) return;
        const choices = Object.entries(readText(newValue).fields).filter(
          ([name, value]) =>
            !isLoadable(value) &&
            !state.maps.has(name) &&
            !compareStructural(value, state.proxy[name]),
        );
        if (choices.length === 0) return;
        runInAction(() => {
          Object.assign(state.proxy, Object.fromEntries(choices));
          // Written back, a choice could undo the next one of the other page.
          ownText = writeText(state);
        });
      }),

    write: (state: StateRecord) => {
      try {
        writeWhatFits(state);
      } catch (error) {
        rethrowIfNotError(error);
        logger.error(
          isQuotaExceededError(error)
            ? `Insufficient space to store item with key ${key}.`
            : `Unexpected storage error: could not store item with key ${key}.`,
          error,
        );
        throw error;
      }
    },
  };
};
