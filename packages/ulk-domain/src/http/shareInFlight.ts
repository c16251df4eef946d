import type { Logger } from "../logger/logger.ts";
import type { HttpClient } from "./createHttpClient.ts";
import { getRetryCount } from "./retries.ts";

/**
 * Callers that send the same request while it is in flight share it and its result, until the guest retries. `getCaller`
 * must differ where the response may, as after another sign-in.
 */
export const shareInFlight = (
  get: HttpClient["get"],
  logger: Pick<Logger, "trace">,
  /** Identifies the member or guest. It appears in the log. */
  getCaller?: () => string | number,
): HttpClient["get"] => {
  const inFlight = new Map<string, Promise<unknown>>();

  return <Result>(...[path, options]: Parameters<HttpClient["get"]>) => {
    const keyParts: unknown[] = [path, options?.urlParams, options?.queryParams, getRetryCount()];
    // Polling needs the final response, which other callers shouldn't wait for.
    if (options?.pollingConfiguration) keyParts.push("final");
    const key = JSON.stringify(getCaller ? [...keyParts, getCaller()] : keyParts);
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
