import { HttpError } from "../http/HttpError.ts";
import * as HttpStatusCode from "../http/HttpStatusCode.ts";
import { transientStatuses } from "../http/retryStatuses.ts";
import type { PollingConfiguration } from "../http/poll.ts";

/** Polling continues after a transient status; any other failure ends it. */
const failUnlessTransient = (
  response: Response,
  expectedStatuses: readonly number[] = [],
): false => {
  if ([...transientStatuses, ...expectedStatuses].includes(response.status)) return false;
  throw new HttpError(response);
};

/** Polls until a payment, a completion or another record is no longer pending. */
export const untilSettled: PollingConfiguration = {
  exponentialWaitTime: true,
  predicate: async (response) => {
    if (!response.ok) return failUnlessTransient(response);
    if (response.status === HttpStatusCode.NoContent) return true;
    const { status } = (await response.clone().json()) as { status: string };
    return status !== "Pending";
  },
};

/** Polls until the journey exists; until then, the server may also send the given statuses. */
export const untilJourneyReady = (...expectedStatuses: number[]): PollingConfiguration => ({
  exponentialWaitTime: true,
  predicate: (response) =>
    response.status === HttpStatusCode.OK ||
    (!response.ok && failUnlessTransient(response, expectedStatuses)),
});

export const untilLinkOpened = (
  waitTimeInMilliseconds: number,
  timeoutInMilliseconds = 60_000,
): PollingConfiguration => ({
  exponentialWaitTime: false,
  waitTimeInMilliseconds,
  cumulativeRequestsTimeoutInMilliseconds: timeoutInMilliseconds,
  predicate: (response) =>
    response.status === HttpStatusCode.NoContent ||
    failUnlessTransient(response, [HttpStatusCode.Accepted]),
});
