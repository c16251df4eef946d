import { TimeoutError, withTimeout } from "./withTimeout.ts";

export interface PollingConfiguration<Result = Response> {
  /** Whether the result is final. To read the body of a `Response`, clone it first. */
  predicate: (result: Result) => boolean | Promise<boolean>;
  /** Lets the wait between requests grow from a quarter of a second to four seconds. */
  exponentialWaitTime: boolean;
  /** The wait when it does not grow. */
  waitTimeInMilliseconds?: number;
  /** For all requests together; by default the timeout of a single one. */
  cumulativeRequestsTimeoutInMilliseconds?: number;
}

const shortestWait = 250;
const longestWait = 4_000;

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/**
 * Repeats a request until its result is final, also after a failure or a timeout. At the end of its time it fails as
 * the last attempt did.
 */
export const poll = async <Result>(
  send: (signal: AbortSignal) => Result | Promise<Result>,
  configuration: PollingConfiguration<Result>,
  timeoutInMilliseconds: number,
): Promise<Result> => {
  const {
    predicate,
    exponentialWaitTime,
    waitTimeInMilliseconds = shortestWait,
    cumulativeRequestsTimeoutInMilliseconds = timeoutInMilliseconds,
  } = configuration;
  const end = performance.now() + cumulativeRequestsTimeoutInMilliseconds;
  let nextWait = exponentialWaitTime ? shortestWait : waitTimeInMilliseconds;

  for (;;) {
    // The last request starts at the time limit: a phone that slept while its owner paid in another
    // app checks once more before this fails.
    const isLast = performance.now() >= end;
    let failure: unknown = new TimeoutError();
    const result = await withTimeout(send, timeoutInMilliseconds).then(
      (value) => ({ value }),
      (error: unknown) => void (failure = error),
    );
    if (result && (await predicate(result.value))) return result.value;
    if (isLast) throw failure;
    await wait(Math.min(nextWait, Math.max(0, end - performance.now())));
    if (exponentialWaitTime) nextWait = Math.min(2 * nextWait, longestWait);
  }
};

/**
 * Tries again after a failure or a timeout, as in a gap in the network, and fails as the last attempt did. In milliseconds,
 * for all attempts together and for each.
 */
export const retry = <Result>(
  send: (signal: AbortSignal) => Result | Promise<Result>,
  timeout: number,
  timeoutOfEach = timeout,
) =>
  poll(
    send,
    {
      predicate: () => true,
      exponentialWaitTime: true,
      cumulativeRequestsTimeoutInMilliseconds: timeout,
    },
    timeoutOfEach,
  );
