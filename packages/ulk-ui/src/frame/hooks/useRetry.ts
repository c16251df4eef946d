import { startRetry, withTimeout } from "ulk-domain/http";
import { loadingTimeLimit } from "./loadingTimeLimit.ts";
import { useRunning } from "./useRunning.ts";

/** Returns whether a retry is running, and a function for the Retry button, which sends new requests at once. */
export const useRetry = (load: () => unknown) =>
  useRunning(() => {
    startRetry();
    return withTimeout(load, loadingTimeLimit);
  });
