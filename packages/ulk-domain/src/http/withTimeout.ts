/** The time limit was exceeded. */
export class TimeoutError extends Error {
  override readonly name = "TimeoutError";
}

/** Fails with a `TimeoutError` when the work takes longer, and aborts it through its signal. */
export const withTimeout = async <Result>(
  work: (signal: AbortSignal) => Result | Promise<Result>,
  milliseconds: number,
): Promise<Result> => {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      reject(new TimeoutError());
      controller.abort();
    }, milliseconds);
  });
  try {
    return await Promise.race([work(controller.signal), timeout]);
  } finally {
    clearTimeout(timer);
  }
};
