/** Callers during a fetch wait for it and share its result or failure. */
export const shareFetch = <Result>(fetch: () => Promise<Result>) => {
  let running: Promise<Result> | undefined;
  return () =>
    (running ??= fetch().finally(() => {
      running = undefined;
    }));
};
