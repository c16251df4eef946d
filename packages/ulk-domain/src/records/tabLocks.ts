// A browser can have the app open in several tabs, which share their storage.

/** Undefined in old browsers and web views, and where the app isn't served over https. */
export const tabLocks = (globalThis.navigator as Partial<Navigator> | undefined)?.locks;

/** In milliseconds: browsers pass on what a tab has stored to the others only after a moment. */
const storingTime = 500;

/**
 * Runs one function of this name at a time, in all tabs, and the next one once it can read what this one has stored.
 * Without locks, tabs don't wait for each other.
 */
export const runInTurn = async <Result>(name: string, run: () => Promise<Result>) => {
  let result: Promise<Result> | undefined;
  const begun = new Promise<void>((resolve) => {
    const hold = async () => {
      result = run();
      resolve();
      await result.catch(() => {});
      await new Promise((released) => setTimeout(released, storingTime));
    };
    // Chromium rejects the request while the page opens a window, as it does for a payment.
    if (tabLocks) void tabLocks.request(name, hold).catch(() => (result ? undefined : hold()));
    else void hold();
  });
  await begun;
  return result!;
};
