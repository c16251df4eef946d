import { compareStructural, get, has, isObservableMap, runInAction, set } from "mobx";
import { logger } from "../logger/logger.ts";
import {
  domainStorageKey,
  isQuotaExceededError,
  isStorageSupported,
} from "../records/browserStorage.ts";
import type { KeyValueStorage } from "../records/browserStorage.ts";
import { rethrowIfNotError } from "../records/fail.ts";
import { getExpiry, isLoadable, mergeLoadable } from "./loadable.ts";
import { mergeValue } from "./mergeValue.ts";
import type { MergeEntry } from "./mergeValue.ts";
import { readText, writeText } from "./storedText.ts";

/** Replaces records whole: merging would restore what another tab has removed from them. */
const takeNewer: MergeEntry = (entry, stored) => {
  const isOlder = stored.expiresAt && entry.expiresAt && stored.expiresAt < entry.expiresAt;
  if (!isOlder) mergeLoadable(entry, stored);
};

/** Keeps the state of one store in a storage. Errors are logged and thrown again. */
export const createPersistedStorageCache = (storage: KeyValueStorage, name: string) => {
  if (!isStorageSupported(storage))
    throw new Error("Could not create storage cache. Environment does not support storage.");
  const key = domainStorageKey(name);
  /** What this tab has read or written last. */
  let ownText: string | undefined;

  const writeIfNew = (text: string) => {
    if (text === ownText) return;
    storage.setItem(key, text);
    ownText = text;
  };

  const writeWhatFits = (state: object) => {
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
    /** Merges the stored state into a store's, unless this tab knows it already. */
    readInto: (state: object) => {
      try {
        const text = storage.getItem(key);
        if (!text || text === ownText) return;
        const stored = readText(text);
        ownText = text;
        runInAction(() => {
          // An earlier version of the app may have stored fields that there are no longer.
          for (const [field, value] of stored)
            if (has(state, field)) mergeValue(state, field, value, takeNewer);
        });
      } catch (error) {
        logger.error(`Could not get stored item with key ${key}.`, error);
        throw error;
      }
    },

    /** Whether something is stored that this tab couldn't read. */
    isUnreadable: () => ownText === undefined && Boolean(storage.getItem(key)),

    /**
     * Takes over what the guest chooses in another tab, as this one would undo it with its next
     * write. Records are left alone: each tab loads its own.
     */
    followOtherTabs: (state: object) =>
      globalThis.window?.addEventListener("storage", ({ key: changedKey, newValue }) => {
        if (changedKey !== key || !newValue) return;
        const choices = [...readText(newValue)].filter(([field, value]) => {
          const former: unknown = get(state, field);
          return (
            has(state, field) &&
            !isLoadable(value) &&
            !isObservableMap(former) &&
            !compareStructural(value, former)
          );
        });
        if (choices.length === 0) return;
        runInAction(() => {
          for (const [field, value] of choices) set(state, field, value);
          // Writing a choice back could undo the other tab's next one.
          ownText = writeText(state);
        });
      }),

    write: (state: object) => {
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
