import { HttpError } from "../http/HttpError.ts";
import { HttpStatusCode, transientStatuses } from "../http/HttpStatusCode.ts";
import type { PollingConfiguration } from "../http/poll.ts";

/** Not final while the status may soon be another; any other failure ends the polling. */
const failUnlessPassing = (answer: Response, statusesBefore: readonly number[] = []): false => {
  if ([...transientStatuses, ...statusesBefore].includes(answer.status)) return false;
  throw new HttpError(answer);
};

/** Asks until a payment, a completion or another record is no longer pending. */
export const untilSettled: PollingConfiguration = {
  exponentialWaitTime: true,
  predicate: async (answer) => {
    if (!answer.ok) return failUnlessPassing(answer);
    if (answer.status === HttpStatusCode.NoContent) return true;
    const { status } = (await answer.clone().json()) as { status: string };
    return status !== "Pending";
  },
};

/** Asks until the journey is there; until then the server may also answer with the statuses. */
export const untilJourneyReady = (...statusesBefore: number[]): PollingConfiguration => ({
  exponentialWaitTime: true,
  predicate: (answer) =>
    answer.status === HttpStatusCode.OK ||
    (!answer.ok && failUnlessPassing(answer, statusesBefore)),
});

export const untilLinkOpened = (
  waitTimeInMilliseconds: number,
  timeoutInMilliseconds = 60_000,
): PollingConfiguration => ({
  exponentialWaitTime: false,
  waitTimeInMilliseconds,
  cumulativeRequestsTimeoutInMilliseconds: timeoutInMilliseconds,
  predicate: (answer) =>
    answer.status === HttpStatusCode.NoContent ||
    failUnlessPassing(answer, [HttpStatusCode.Accepted]),
});
