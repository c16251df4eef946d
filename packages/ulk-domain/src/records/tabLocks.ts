// A browser can have the app open in several tabs, which share their storage.

/** Undefined in old browsers and web views, and where the app isn't served over https. */
export const tabLocks = (globalThis.navigator as Partial<Navigator> | undefined)?.locks;

/** Runs one function of this name at a time, in all tabs. Without locks, tabs don't wait for each other. */
export const runInTurn = async <Result>(name: string, run: () => Promise<Result>) => {
  let hasBegun = false;
  const begin = () => {
    hasBegun = true;
    return run();
  };
  try {
    return tabLocks ? await tabLocks.request(name, begin) : await begin();
  } catch (error) {
    // Chromium rejects the request while the page opens a window, as it does for a payment.
    if (hasBegun) throw error;
    return begin();
  }
};
