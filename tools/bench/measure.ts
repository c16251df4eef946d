// Each figure is a ratio to something measured in the same run, so that it means the same on every
// machine.

export const runs = Array.from({ length: 25 }, (_, index) => index);
export const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1] ?? 0;

export const timeOnce = (run: () => void) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

/** In milliseconds, the median of several runs. */
export const time = (run: (index: number) => void) =>
  median(runs.map((index) => timeOnce(() => run(index))));

/** The median for code that leaves much garbage, which would slow down the runs after it. */
export const timeAfresh = (run: () => void, prepare?: () => void) =>
  median(
    runs.map(() => {
      prepare?.();
      globalThis.gc?.();
      return timeOnce(run);
    }),
  );

/** Prints a figure. If it is above its limit, the command fails at its end. */
export const reportFigure = (name: string, figure: number, unit: string, atMost: number) => {
  // Nor may a figure be missing.
  const isTooMuch = !(figure <= atMost);
  if (isTooMuch) process.exitCode = 1;
  const value = figure < 10 ? figure.toPrecision(2) : Math.round(figure);
  console.log(`${name}: ${value} ${unit} (at most ${atMost})${isTooMuch ? "  TOO MUCH" : ""}`);
};

export const report = (name: string, measured: number, standard: number, atMost: number) =>
  reportFigure(name, measured / standard, "times", atMost);
