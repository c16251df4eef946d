import { SessionStorageKeys } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";

const key = SessionStorageKeys.replacedRelease;

/** The name of the app's main file changes with each release. */
const getRelease = () =>
  document.querySelector("script[type=module][src]")?.getAttribute("src") ?? "";

const reloadIfReplaced = async () => {
  const release = getRelease();
  // Somewhere on the way to the server the old release is still kept.
  if (sessionStorage.getItem(key) === release) return;
  const page = await fetch("/", { cache: "no-store" });
  if (!page.ok || (await page.text()).includes(release)) return;
  sessionStorage.setItem(key, release);
  mobileCoreLogger.warn("The app has a new release, and files of this one are gone: reloading.");
  window.location.reload();
};

let isFileLost = false;
let isAsking = false;

/**
 * Whether only a new page can do what has failed: browsers ask no second time for a file of code that
 * they couldn't get. Without a network there would be no new page.
 */
export const isNewPageNeeded = () => isFileLost && navigator.onLine;

/** With a new release the files of the old one go, also those that an open app still has to fetch. */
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
