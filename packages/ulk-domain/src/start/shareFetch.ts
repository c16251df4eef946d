import { getRetryCount } from "../http/retries.ts";

/** Callers during a fetch wait for it and share its result or failure, until the guest retries. */
export const shareFetch = <Result>(fetch: () => Promise<Result>) => {
  let running: { result: Promise<Result>; retries: number } | undefined;
  return () => {
    if (running?.retries === getRetryCount()) return running.result;
    const own = {
      result: fetch().finally(() => {
        if (running === own) running = undefined;
      }),
      retries: getRetryCount(),
    };
    running = own;
    return own.result;
  };
};
