import type { KeyValueStorage } from "ulk-domain/records";
import { mobileCoreLogger } from "../logs/loggers.ts";

/** Reads an entry of the browser's storage. Invalid JSON is logged, and counts as absent. */
export const readJsonStorageEntry = <Value>(
  storage: KeyValueStorage,
  key: string,
): Value | undefined => {
  const text = storage.getItem(key);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    mobileCoreLogger.error(`Invalid JSON for browser store entry ${key}: ${text}`);
    return undefined;
  }
};
