import { now } from "../records/now.ts";
import { getRetryCount } from "./retries.ts";

interface EarlyRequest {
  /** In milliseconds since 1970, by the phone's clock. */
  sentAt: number;
  response: Promise<Response>;
}

/** In milliseconds. The data of an older response may have changed since. */
const timeLimit = 60_000;

/**
 * Returns the response to a request that the page sent before the app's code was loaded, and when
 * it was sent by `now()`. Each is used once. Failed and old ones are ignored, and all after a retry: one can
 * be the page of a hotel's network, as the response that the app has failed with.
 */
export const takeEarlyResponse = async (url: string) => {
  const { earlyRequests } = globalThis as {
    earlyRequests?: Record<string, EarlyRequest | undefined>;
  };
  const request = earlyRequests?.[url];
  if (!earlyRequests || !request) return undefined;
  earlyRequests[url] = undefined;
  const age = Date.now() - request.sentAt;
  if (age > timeLimit || getRetryCount() > 0) return undefined;
  // Before the wait for the response, which would make the request seem younger.
  const sentAt = now() - age;
  try {
    return { response: await request.response, sentAt };
  } catch {
    return undefined;
  }
};
