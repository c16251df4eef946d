/** Whoever asks while a fetch is under way waits for it, and gets its result or its failure. */
export const shareFetch = <Result>(fetch: () => Promise<Result>) => {
  let running: Promise<Result> | undefined;
  return () =>
    (running ??= fetch().finally(() => {
      running = undefined;
    }));
};
