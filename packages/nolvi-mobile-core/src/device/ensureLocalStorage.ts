/** Entries are own properties, as in the browser's storage. They are lost when the page closes. */
class PageStorage {
  [key: string]: unknown;
  getItem(key: string) {
    return Object.hasOwn(this, key) ? this[key] : null;
  }
  setItem(key: string, text: string) {
    this[key] = text;
  }
  removeItem(key: string) {
    delete this[key];
  }
}

const hasLocalStorage = () => {
  try {
    return Boolean(window.localStorage);
  } catch {
    return false;
  }
};

/**
 * In a browser the phone's secure store and preferences use the local storage. If the page may not
 * use that, any access throws: then everything is kept in memory.
 */
export const ensureLocalStorage = () => {
  if (!hasLocalStorage())
    Object.defineProperty(window, "localStorage", { value: new PageStorage(), configurable: true });
};
