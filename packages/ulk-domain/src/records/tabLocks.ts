// A browser can have the app open in several tabs, which share their storage.

/** Undefined in old browsers and web views, and where the app isn't served over https. */
export const tabLocks = (globalThis.navigator as Partial<Navigator> | undefined)?.locks;

/** In milliseconds: browsers pass on what a tab has stored to the others only after a moment. */
const storingTime = 500;

/** What this tab runs last of each name, while it is its turn. Without locks it always is. */
const lastRuns = new Map<string, Promise<unknown>>();

/** Ends the tab's turn once the others can read what it has stored. */
const keepTurn = async (name: string) => {
  let last: Promise<unknown> | undefined;
  while (last !== lastRuns.get(name)) {
    last = lastRuns.get(name);
    await last?.catch(() => {});
    await new Promise((stored) => setTimeout(stored, storingTime));
  }
  lastRuns.delete(name);
};

const takeTurn = (name: string, longestWait?: number) =>
  new Promise<void>((resolve) => {
    if (!tabLocks) return resolve();
    const begin = () => {
      resolve();
      return keepTurn(name);
    };
    const waiting = new AbortController();
    if (longestWait) setTimeout(() => waiting.abort(), longestWait);
    // Chromium also rejects the request while the page opens a window, as it does for a payment.
    tabLocks.request(name, { signal: waiting.signal }, begin).catch(begin);
  });

/**
 * Runs one function of this name at a time, in all tabs, and those of another tab once it can read what this one has
 * stored. Without locks, and after `longestWait` milliseconds, it doesn't wait for other tabs.
 */
export const runInTurn = <Result>(
  name: string,
  run: () => Promise<Result>,
  longestWait?: number,
): Promise<Result> => {
  const before = lastRuns.get(name) ?? takeTurn(name, longestWait);
  const running = before.catch(() => {}).then(run);
  lastRuns.set(name, running);
  return running;
};
