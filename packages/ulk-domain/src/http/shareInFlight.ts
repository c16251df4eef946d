import type { Logger } from "../logger/logger.ts";
import type { HttpClient } from "./createHttpClient.ts";

/**
 * Lets callers who ask the same while a request is under way share it and what comes of it. Who may
 * get another answer, as after another sign-in, needs another `getCaller`.
 */
export const shareInFlight = (
  get: HttpClient["get"],
  logger: Pick<Logger, "trace">,
  /** Names on whose behalf is asked. It appears in the log. */
  getCaller?: () => string | number,
): HttpClient["get"] => {
  const inFlight = new Map<string, Promise<unknown>>();

  return <Result>(...[path, options]: Parameters<HttpClient["get"]>) => {
    const question: unknown[] = [path, options?.urlParams, options?.queryParams];
    // Who polls can't use an answer that isn't final yet, and nobody else wants to wait for one that is.
    if (options?.pollingConfiguration) question.push("final");
    const key = JSON.stringify(getCaller ? [...question, getCaller()] : question);
    const running = inFlight.get(key);
    if (running) {
      logger.trace(`Returning cached promise for key '${key}'`);
      return running as Promise<Result>;
    }
    const request = get<Result>(path, options).finally(() => inFlight.delete(key));
    inFlight.set(key, request);
    return request;
  };
};
