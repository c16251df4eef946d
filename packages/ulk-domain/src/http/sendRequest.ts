import { Logger } from "../logger/logger.ts";
import { now } from "../records/now.ts";
import type { BuiltRequest } from "./buildRequest.ts";
import { takeEarlyResponse } from "./earlyResponses.ts";
import { assertExpectedContent } from "./expectedContent.ts";
import { poll } from "./poll.ts";
import { transientStatuses } from "./retryStatuses.ts";
import { TimeoutError, withTimeout } from "./withTimeout.ts";

const httpClientLogger = new Logger({ messagePrefix: "Wexel HTTP Client" });

export const defaultTimeout = 30_000;

/** For fetching the app's token: all other requests wait for it, and a guest shouldn't wait for minutes. */
export const tokenRequestLimits = { maxAttempts: 2, requestTimeoutInMilliseconds: 10_000 };

/** Long enough for a bank: with less, a payment that succeeds late would be shown as failed. */
const pollingTimeout = 120_000;

const sendOnce = async (request: BuiltRequest, signal: AbortSignal): Promise<Response> => {
  const {
    url,
    httpMethod: method,
    headers,
    credentials,
    cache,
    body,
    expects,
    onResponse,
  } = request;
  // The query may contain a token.
  const [address] = url.split("?");
  httpClientLogger.debug(`Starting ${method} for url '${address}'`);
  const early = method === "GET" ? await takeEarlyResponse(url) : undefined;
  const sentAt = early?.sentAt ?? now();
  const response =
    early?.response ?? (await fetch(url, { method, headers, credentials, cache, body, signal }));
  if (expects) assertExpectedContent(response, expects);
  onResponse?.(response, sentAt, now());
  httpClientLogger.debug(`Finished ${method} for url '${address}' with status ${response.status}.`);
  return response;
};

/** Retries at once after a timeout or a transient status. */
const sendWithRetries = async (
  attempt: () => Promise<Response>,
  attemptsLeft: number,
): Promise<Response> => {
  try {
    const response = await attempt();
    if (attemptsLeft <= 1 || !transientStatuses.includes(response.status)) return response;
  } catch (error) {
    if (attemptsLeft <= 1 || !(error instanceof TimeoutError)) throw error;
  }
  return sendWithRetries(attempt, attemptsLeft - 1);
};

/** Returns the last response, whatever its status. */
export const sendRequest = (request: BuiltRequest): Promise<Response> => {
  const {
    maxAttempts = 1,
    requestTimeoutInMilliseconds = defaultTimeout,
    pollingConfiguration,
  } = request;
  const send = (signal: AbortSignal) => sendOnce(request, signal);
  if (!pollingConfiguration)
    return sendWithRetries(() => withTimeout(send, requestTimeoutInMilliseconds), maxAttempts);

  const { cumulativeRequestsTimeoutInMilliseconds = pollingTimeout } = pollingConfiguration;
  return poll(
    async (signal) => {
      const response = await send(signal);
      // Reads the body too: a connection that breaks off meanwhile must not end the polling.
      await response.clone().arrayBuffer();
      return response;
    },
    { ...pollingConfiguration, cumulativeRequestsTimeoutInMilliseconds },
    requestTimeoutInMilliseconds,
  );
};
