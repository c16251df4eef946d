let retries = 0;

/** Part of the key under which callers share what is running: they join nothing from before the last retry. */
export const getRetryCount = () => retries;

/**
 * To be called when the guest taps Retry or refreshes a page, before it loads. What is still running may be
 * lost: it counts if it arrives, but nobody waits for it any more.
 */
export const startRetry = () => {
  retries++;
};
