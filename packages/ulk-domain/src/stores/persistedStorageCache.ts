import { logger } from "../logger/logger.ts";
import { rethrowIfNotError } from "../records/rethrowIfNotError.ts";
import type { KeyValueStorage } from "./browserStorage.ts";
import { KeptLines } from "./KeptLines.ts";
import { joinLines, readText } from "./storedText.ts";
import type { StoredLine } from "./storedText.ts";

export const domainStorageKey = (name: string) => `WexelUlkComponents::${name}`;

const quotaErrorNames = ["QUOTA_EXCEEDED_ERR", "NS_ERROR_DOM_QUOTA_REACHED", "QuotaExceededError"];

export const isQuotaExceededError = ({ name }: Error) => quotaErrorNames.includes(name);

/** A storage that is only full can still be read, and written once it has space again. */
const isStorageSupported = (storage: KeyValueStorage) => {
  const [key, text] = [domainStorageKey("test-key"), "TestValue"];
  try {
    storage.setItem(key, text);
  } catch (error) {
    rethrowIfNotError(error);
    return isQuotaExceededError(error);
  }
  try {
    const isKept = storage.getItem(key) === text;
    storage.removeItem(key);
    return isKept;
  } catch {
    return false;
  }
};

export type PersistedStorageCache = ReturnType<typeof createPersistedStorageCache>;

/** Reads and writes the state of one store. Failures are logged and passed on. */
export const createPersistedStorageCache = (storage: KeyValueStorage, name: string) => {
  if (!isStorageSupported(storage))
    throw new Error("Could not create storage cache. Environment does not support storage.");
  const key = domainStorageKey(name);
  /** What this page has read or written last. */
  let ownText: string | null = null;
  let storedLines: StoredLine[] = [];
  let keptLines: KeptLines | undefined;

  const write = (lines: readonly string[]) => {
    const text = joinLines(lines);
    if (text === ownText) return;
    storage.setItem(key, text);
    ownText = text;
  };

  const writeInSpace = (lines: KeptLines) => {
    try {
      write(lines.get());
    } catch (error) {
      rethrowIfNotError(error);
      if (!isQuotaExceededError(error)) throw error;
      // What has expired would be loaded again anyway; what the guest has chosen would be lost.
      write(lines.get({ withExpired: false }));
    }
  };

  return {
    /** The stored state, unless there is none or this page has itself read or written it last. */
    getValue: (): object | undefined => {
      try {
        const text = storage.getItem(key);
        if (!text || text === ownText) return undefined;
        ownText = text;
        const { state, lines } = readText(text);
        storedLines = lines;
        return state;
      } catch (error) {
        logger.error(`Could not get stored item with key ${key}.`, error);
        throw error;
      }
    },

    /** Takes the observable state of the store. An observer that calls this follows its changes. */
    setValue: (state: object) => {
      keptLines ??= new KeptLines(state, storedLines);
      storedLines = [];
      try {
        writeInSpace(keptLines);
      } catch (error) {
        rethrowIfNotError(error);
        const problem = isQuotaExceededError(error)
          ? "Insufficient space to store"
          : "Unexpected storage error: could not store";
        logger.error(`${problem} item with key ${key}.`, error);
        throw error;
      }
    },
  };
};
