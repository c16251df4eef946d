type Fetch = () => Promise<unknown>;

const fetches = new Set<Fetch>();
let firstPage: Promise<void> | undefined;
let endDeferral = () => {};
let indicator: Promise<void> | undefined;
let endIndicator = () => {};

/** In milliseconds. A busy phone may never be idle, and needs what comes late all the same: its tickets, say. */
const longestWait = 2000;

/**
 * Resolves when the browser is idle, or after 100 ms in Safari, which can't report it. On a page that is never
 * idle it resolves after the timeout, in milliseconds.
 */
export const whenIdle = (timeout = longestWait) =>
  new Promise<unknown>((resolve) =>
    requestAnimationFrame(() =>
      "requestIdleCallback" in window
        ? requestIdleCallback(resolve, { timeout })
        : setTimeout(resolve, 100),
    ),
  );

/**
 * Resolves when the guest sees what has just been rendered, or after 300 ms on a page that is never idle. At
 * the start that is after the loading indicator.
 */
export const whenPainted = async () => {
  await indicator;
  await whenIdle(300);
};

/** Adds lazily loaded code that has to run before the guest does anything. */
export const addToPrefetch = (fetch: Fetch) => void fetches.add(fetch);

/**
 * Resolves at once if `deferForFirstPage` wasn't called. All that waits goes on in a turn of its own: in one turn, it
 * would hold up the guest's first tap.
 */
export const whenFirstPageIsShown = async () => {
  if (!firstPage) return;
  await firstPage;
  await new Promise((resolve) => setTimeout(resolve));
};

/** Runs something once the first page is shown: at once, and synchronously, if nothing is deferred. */
export const runAfterFirstPage = (run: () => void) => {
  if (firstPage) void whenFirstPageIsShown().then(run);
  else run();
};

/**
 * Called by an app before it renders. Work that the first page doesn't need then waits for
 * `prefetch`, or until the app is in the background, as the guest may not return.
 */
export const deferForFirstPage = () => {
  indicator = new Promise((resolve) => {
    endIndicator = resolve;
  });
  firstPage = new Promise((resolve) => {
    endDeferral = () => {
      firstPage = undefined;
      resolve();
    };
  });
  document.addEventListener("visibilitychange", () => document.hidden && endDeferral());
};

/** Called by such an app when the first page takes the place of the loading indicator. */
export const showFirstPage = () => endIndicator();

/**
 * Loads and runs the added code. Stops at the first file that fails: older browsers never request a module
 * again, so on a bad network all of them would be lost.
 */
export const prefetch = async () => {
  await whenIdle();
  endDeferral();
  for (const fetch of fetches) {
    await whenIdle();
    try {
      await fetch();
    } catch {
      return;
    }
  }
};
