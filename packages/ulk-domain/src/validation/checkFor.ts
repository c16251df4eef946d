/** Takes one readable message for each failure. */
export type Report = (message: string) => void;

/** Tells whether a value passes. Messages begin with the path, which names the value. */
export type SchemaCheck = (value: unknown, report: Report, path: string) => boolean;

/** Makes a check of a function that says what is wrong with a value, if anything. */
export const checkFor =
  (findProblem: (value: unknown) => string | undefined): SchemaCheck =>
  (value, report, path) => {
    const problem = findProblem(value);
    if (problem !== undefined) report(`${path} ${problem}.`);
    return problem === undefined;
  };
