/** What the app uses of the browser's storage. */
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

const storageOrMemory = (name: "localStorage" | "sessionStorage"): KeyValueStorage => {
  if (typeof window === "undefined") return createMemoryStorage();
  try {
    return window[name];
  } catch {
    // Browsers that forbid the page to store anything throw as soon as the storage is named.
    return createMemoryStorage();
  }
};

/** Survives restarts of the app. */
export const localStorageOrMemory = storageOrMemory("localStorage");

/** Survives reloads of the page. */
export const sessionStorageOrMemory = storageOrMemory("sessionStorage");
