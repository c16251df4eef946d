type Fetch = () => Promise<unknown>;

const fetches = new Set<Fetch>();
let firstPage: Promise<void> | undefined;
let endWait = () => {};

/** When all is drawn and nothing else is to do, which Safari can't tell. */
export const whenIdle = () =>
  new Promise<unknown>((resolve) =>
    requestAnimationFrame(() =>
      "requestIdleCallback" in window ? requestIdleCallback(resolve) : setTimeout(resolve, 100),
    ),
  );

/** Adds code that is loaded late, but has to run before the guest does anything. */
export const addToFetchAhead = (fetch: Fetch) => void fetches.add(fetch);

/** Resolves at once in a page that holds nothing back. */
export const whenFirstPageIsThere = async () => firstPage;

/** The same for what needn't wait where nothing is held back. */
export const runBehindFirstPage = (run: () => void) => {
  if (firstPage) void firstPage.then(run);
  else run();
};

/**
 * For an app to call before it draws: what its first page can do without leaves it the line and the
 * processor, and waits for `fetchAhead`, or for a guest who looks away and may not come back.
 */
export const holdBackForFirstPage = () => {
  firstPage = new Promise((resolve) => {
    endWait = () => {
      firstPage = undefined;
      resolve();
    };
  });
  document.addEventListener("visibilitychange", () => document.hidden && endWait());
};

/**
 * Loads and runs that code. It ends with the first file that fails: browsers request a file of code only
 * once, so a bad network would lose them all.
 */
export const fetchAhead = async () => {
  await whenIdle();
  endWait();
  for (const fetch of fetches) {
    await whenIdle();
    try {
      await fetch();
    } catch {
      return;
    }
  }
};
