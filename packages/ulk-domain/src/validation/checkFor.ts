/** Called with a message for each failure. */
type Report = (message: string) => void;

/** Returns whether a value passes. Messages begin with the path, which names the value. */
export interface SchemaCheck<Value = unknown> {
  (value: unknown, report: Report, path: string): boolean;
  /**
   * Only the compiler reads it. The check is no type guard because records pass without some of
   * their fields: defaults fill them in.
   */
  readonly typeOfValue?: () => Value;
}

/** The type of what passes, such as the props of a component by its schema. */
export type CheckedBy<Check> = Check extends SchemaCheck<infer Value> ? Value : never;

/** Creates a check from a function that returns what is wrong with a value, or undefined. */
export const checkFor =
  <Value>(findProblem: (value: unknown) => string | undefined): SchemaCheck<Value> =>
  (value, report, path) => {
    const problem = findProblem(value);
    if (problem !== undefined) report(`${path} ${problem}.`);
    return problem === undefined;
  };
