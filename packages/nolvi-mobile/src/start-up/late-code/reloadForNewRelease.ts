import { SessionStorageKeys } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { reloadPage } from "ulk-domain/member/session";
import { isGuestBusy } from "../../frame/isGuestBusy.ts";

const key = SessionStorageKeys.replacedRelease;

/** The name of the app's main file, the last of the page's scripts, changes with each release. */
const getRelease = () =>
  Array.from(document.querySelectorAll("script[src^='/assets/']")).at(-1)?.getAttribute("src") ??
  "";

const reloadIfReplaced = async () => {
  const release = getRelease();
  // A cache on the way to the server still has the old release.
  if (sessionStorage.getItem(key) === release) return;
  const page = await fetch("/", { cache: "no-store" });
  if (!page.ok || (await page.text()).includes(release)) return;
  // The next file that is missing asks again. What the guest needs itself has a button for this.
  if (isGuestBusy()) return;
  sessionStorage.setItem(key, release);
  mobileCoreLogger.warn("The app has a new release, and files of this one are gone: reloading.");
  await reloadPage();
};

let isFileLost = false;
let isAsking = false;

/**
 * Whether only a reload helps: older browsers don't request a script again that failed to load. Without a
 * network a reload would fail too.
 */
export const isNewPageNeeded = () => isFileLost && navigator.onLine;

/** A new release removes the files of the old one, also those that an open app has yet to load. */
export const watchForNewRelease = () =>
  window.addEventListener("vite:preloadError", () => {
    isFileLost = true;
    // A bad network loses many files at once.
    if (isAsking) return;
    isAsking = true;
    reloadIfReplaced()
      .catch((error: unknown) =>
        mobileCoreLogger.warn("It isn't known whether the app has a new release.", error),
      )
      .finally(() => {
        isAsking = false;
      });
  });
