import { rethrowIfNotError } from "./fail.ts";

/** The part of the browser's storage that the app uses. */
export type KeyValueStorage = Pick<
  Storage,
  "length" | "clear" | "getItem" | "key" | "removeItem" | "setItem"
>;

/** Lasts as long as the page. */
export const createMemoryStorage = (): KeyValueStorage => {
  const entries = new Map<string, string>();
  return {
    get length() {
      return entries.size;
    },
    clear: () => entries.clear(),
    getItem: (key) => entries.get(key) || null,
    key: (position) => [...entries.keys()][position] ?? null,
    removeItem: (key) => void entries.delete(key),
    setItem: (key, value) => void entries.set(key, value),
  };
};

export const domainStorageKey = (name: string) => `WexelUlkComponents::${name}`;

const quotaErrorNames = ["QUOTA_EXCEEDED_ERR", "NS_ERROR_DOM_QUOTA_REACHED", "QuotaExceededError"];

export const isQuotaExceededError = ({ name }: Error) => quotaErrorNames.includes(name);

/** Tried once each: a dozen stores ask, and each write takes an old phone some milliseconds. */
const supportedStorages = new WeakSet<KeyValueStorage>();

/** Also true for a full storage: it can be read, and written once it has space again. */
export const isStorageSupported = (storage: KeyValueStorage) => {
  if (supportedStorages.has(storage)) return true;
  const isSupported = tryStorage(storage);
  if (isSupported) supportedStorages.add(storage);
  return isSupported;
};

const tryStorage = (storage: KeyValueStorage) => {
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

/** An app that may not store anything still starts, and keeps its data until the page closes. */
const storageOrMemory = (name: "localStorage" | "sessionStorage"): KeyValueStorage => {
  if (typeof window === "undefined") return createMemoryStorage();
  try {
    if (isStorageSupported(window[name])) return window[name];
  } catch {
    // Browsers that forbid the page to store anything throw as soon as the storage is accessed.
  }
  return createMemoryStorage();
};

/** Survives restarts of the app. */
export const localStorageOrMemory = storageOrMemory("localStorage");

/** Survives reloads of the page. */
export const sessionStorageOrMemory = storageOrMemory("sessionStorage");
