import { Logger } from "../logger/logger.ts";
import { now } from "../records/now.ts";
import type { BuiltRequest } from "./buildRequest.ts";
import { assertExpectedContent } from "./expectedContent.ts";
import { transientStatuses } from "./HttpStatusCode.ts";
import { poll } from "./poll.ts";
import { TimeoutError, withTimeout } from "./withTimeout.ts";

const httpClientLogger = new Logger({ messagePrefix: "Wexel HTTP Client" });

export const defaultTimeout = 30_000;

/** For fetching a token: every other request waits for it, and a guest shouldn't wait for minutes. */
export const tokenRequestLimits = { maxAttempts: 2, requestTimeoutInMilliseconds: 10_000 };

/** Long enough for a bank: who gives up early tells a guest who has paid that the payment failed. */
const pollingTimeout = 120_000;

const sendOnce = async (request: BuiltRequest, signal: AbortSignal): Promise<Response> => {
  const { url, httpMethod: method, headers, credentials, cache, body, expects, onAnswer } = request;
  // A query can hold a token.
  const [address] = url.split("?");
  httpClientLogger.debug(`Starting ${method} for url '${address}'`);
  const askedAt = now();
  const answer = await fetch(url, { method, headers, credentials, cache, body, signal });
  if (expects) assertExpectedContent(answer, expects);
  onAnswer?.(answer, askedAt, now());
  httpClientLogger.debug(`Finished ${method} for url '${address}' with status ${answer.status}.`);
  return answer;
};

/** Tries again at once when no answer came in time, or one that may soon be another. */
const sendWithRetries = async (
  attempt: () => Promise<Response>,
  attemptsLeft: number,
): Promise<Response> => {
  try {
    const answer = await attempt();
    if (attemptsLeft <= 1 || !transientStatuses.includes(answer.status)) return answer;
  } catch (error) {
    if (attemptsLeft <= 1 || !(error instanceof TimeoutError)) throw error;
  }
  return sendWithRetries(attempt, attemptsLeft - 1);
};

/** Gives the last answer, whatever its status. */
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
      const answer = await send(signal);
      // Waits for the body too: a connection that breaks within it must not end the polling.
      await answer.clone().arrayBuffer();
      return answer;
    },
    { ...pollingConfiguration, cumulativeRequestsTimeoutInMilliseconds },
    requestTimeoutInMilliseconds,
  );
};
