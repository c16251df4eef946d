import { tabLocks as locks } from "ulk-domain/records";
import { isNativePlatform } from "./platform.ts";

/** Whether the functions below know about other tabs. On a phone there are none. */
export const canSeeOtherTabs = () => locks !== undefined || isNativePlatform();

/** Holds a lock until the returned function is called, or the page ends. */
export const holdInThisTab = (name: string) => {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const request = async () => locks?.request(name, () => released);
  // Chromium rejects the request while the page opens a window, as it does for a payment.
  void request()
    .catch(request)
    .catch(() => {});
  return release;
};

/**
 * Holds the name while the function runs. Returns false, without running it, if another tab holds
 * the name.
 */
export const runUnlessHeld = async (name: string, run: () => Promise<void>) => {
  if (!locks) {
    await run();
    return true;
  }
  return locks.request(name, { ifAvailable: true }, async (lock) => {
    if (lock) await run();
    return lock !== null;
  });
};
