import { now } from "../records/now.ts";

let retries = 0;

/** Part of the key under which callers share what is running: they join nothing from before the last retry. */
export const getRetryCount = () => retries;

/**
 * To be called when the guest taps Retry, before it loads. What is still running may be
 * lost: it counts if it arrives, but nobody waits for it any more.
 */
export const startRetry = () => {
  retries++;
};

/**
 * In milliseconds: for as long, showtimes count as new once they are loaded. So what fails until then is from before the
 * refresh, as on a page that the guest has gone on to.
 */
const refreshTimeLimit = 10 * 60_000;

let refreshedAt = -Infinity;

/** To be called when the guest refreshes a page: from then on they take what they see for new. */
export const startRefresh = () => {
  startRetry();
  refreshedAt = now();
};

/** Whether they have to be told that it's old, as it can't be loaded: once for each refresh. */
export const takeRefreshFailure = () => {
  const hasToBeTold = now() - refreshedAt < refreshTimeLimit;
  refreshedAt = -Infinity;
  return hasToBeTold;
};
