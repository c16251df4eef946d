import { TimeoutError, withTimeout } from "./withTimeout.ts";

export interface PollingConfiguration<Answer = Response> {
  /** Whether the answer is final. One that reads the body of a `Response` reads a clone. */
  predicate: (answer: Answer) => boolean | Promise<boolean>;
  /** Lets the wait between requests grow from a quarter of a second to four seconds. */
  exponentialWaitTime: boolean;
  /** The wait when it does not grow. */
  waitTimeInMilliseconds?: number;
  /** Of all requests together; unless given, the time-out of a single one. */
  cumulativeRequestsTimeoutInMilliseconds?: number;
}

const shortestWait = 250;
const longestWait = 4_000;

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Asks until the answer is final. A request that fails or times out is asked again. */
export const poll = async <Answer>(
  ask: (signal: AbortSignal) => Answer | Promise<Answer>,
  configuration: PollingConfiguration<Answer>,
  timeoutInMilliseconds: number,
  timeoutError: Error = new TimeoutError(),
): Promise<Answer> => {
  const {
    predicate,
    exponentialWaitTime,
    waitTimeInMilliseconds = shortestWait,
    cumulativeRequestsTimeoutInMilliseconds = timeoutInMilliseconds,
  } = configuration;
  const end = performance.now() + cumulativeRequestsTimeoutInMilliseconds;
  let nextWait = exponentialWaitTime ? shortestWait : waitTimeInMilliseconds;

  for (;;) {
    // The last request starts when the time is over: a phone that lay asleep while its owner paid
    // in another app asks once more before it gives up.
    const isLast = performance.now() >= end;
    const answer = await withTimeout(ask, timeoutInMilliseconds).then(
      (value) => ({ value }),
      () => undefined,
    );
    if (answer && (await predicate(answer.value))) return answer.value;
    if (isLast) throw timeoutError;
    await wait(Math.min(nextWait, Math.max(0, end - performance.now())));
    if (exponentialWaitTime) nextWait = Math.min(2 * nextWait, longestWait);
  }
};
