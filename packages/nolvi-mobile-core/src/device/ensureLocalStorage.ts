/** Its entries are fields of its own, as those of a browser's storage are. Lasts as long as the page. */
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
 * In a browser the phone's own stores are kept in its storage. One that forbids the page to store
 * anything throws as soon as the storage is named: there the app forgets everything with its page.
 */
export const ensureLocalStorage = () => {
  if (!hasLocalStorage())
    Object.defineProperty(window, "localStorage", { value: new PageStorage(), configurable: true });
};
