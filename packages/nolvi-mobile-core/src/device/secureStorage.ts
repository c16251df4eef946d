import { SecureStoragePlugin } from "capacitor-secure-storage-plugin";
import { withTimeout } from "ulk-domain/http";
import { isStoringStopped } from "ulk-domain/stores";
import { mobileCoreLogger } from "../logs/loggers.ts";

/** In milliseconds: without a limit, a store that never answers would keep the app from starting. */
const longestAnswer = 5000;

const withLimit = <Result>(request: () => Promise<Result>) => withTimeout(request, longestAnswer);

const hasSecureValue = async (key: string) =>
  (await withLimit(() => SecureStoragePlugin.keys())).value.includes(key);

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch (error) {
    mobileCoreLogger.error("Error parsing secure storage entry:", error);
    return text;
  }
};

const read = async (key: string) =>
  parse((await withLimit(() => SecureStoragePlugin.get({ key }))).value);

/** Undefined for a missing entry. Throws if the store can't read it. */
export const readSecureValue = async (key: string) =>
  (await hasSecureValue(key)) ? read(key) : undefined;

/** Undefined for a missing or unreadable entry. */
export const getSecureValue = async (key: string) => {
  if (!(await hasSecureValue(key))) return undefined;
  try {
    return await read(key);
  } catch (error) {
    mobileCoreLogger.error("Error fetching secure storage entry:", error);
    return undefined;
  }
};

/** Returns whether an entry was removed. */
export const removeSecureValue = async (key: string) => {
  if (!(await hasSecureValue(key))) return false;
  try {
    return (await withLimit(() => SecureStoragePlugin.remove({ key }))).value;
  } catch (error) {
    mobileCoreLogger.error("Error removing secure storage entry:", error);
    return false;
  }
};

/** Undefined removes the entry. Throws if that fails: a token must not stay when somebody signs out. */
export const setSecureValue = async (key: string, value: unknown) => {
  if (value === undefined) {
    await removeSecureValue(key);
    if (await hasSecureValue(key)) throw new Error(`The secure store keeps '${key}'.`);
  } else if (!isStoringStopped())
    await withLimit(() => SecureStoragePlugin.set({ key, value: JSON.stringify(value) }));
};

export const clearSecureStorage = async () => {
  mobileCoreLogger.info("Clearing secure storage");
  await withLimit(() => SecureStoragePlugin.clear());
};
