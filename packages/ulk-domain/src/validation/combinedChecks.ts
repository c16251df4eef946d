import { checkFor } from "./checkFor.ts";
import type { SchemaCheck } from "./checkFor.ts";

export const isEqualTo = (expected: unknown) =>
  checkFor((value) =>
    value === expected ? undefined : `does not match the expected value: ${String(expected)}`,
  );

export const oneOf = (values: readonly unknown[]) => {
  if (values.length === 0) throw new Error("oneOf values cannot be an empty array.");
  const list = values.map((value) => `'${String(value)}'`).join(", ");
  return checkFor((value) => (values.includes(value) ? undefined : `must be one of: ${list}`));
};

/** Absent values pass. Options given replace both defaults: `{ allowNull: true }` refuses absent. */
export const optional =
  (
    check: SchemaCheck,
    options: { allowNull?: boolean; allowUndefined?: boolean } = { allowUndefined: true },
  ): SchemaCheck =>
  (value, report, path) =>
    (value === undefined && options.allowUndefined) ||
    (value === null && options.allowNull) ||
    check(value, report, path);

/** Reports what the checks have found as one message with a line for each. */
const combine = (
  checks: readonly SchemaCheck[],
  needed: "every" | "some",
  heading: string,
): SchemaCheck => {
  if (checks.length === 0) throw new Error("At least one validator function must be provided.");
  return (value, report, path) => {
    const messages: string[] = [];
    const collect = (message: string) => void messages.push(message);
    if (checks[needed]((check) => check(value, collect, path))) return true;
    report([`${path} ${heading}`, ...messages].join("\n- "));
    return false;
  };
};

export const all = (checks: readonly SchemaCheck[]) =>
  combine(checks, "every", "must meet all of the following criteria:");

export const any = (checks: readonly SchemaCheck[]) =>
  combine(checks, "some", "must meet at least one of the following criteria:");
