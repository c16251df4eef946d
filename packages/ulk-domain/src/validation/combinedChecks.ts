import { checkFor } from "./checkFor.ts";
import type { CheckedBy, SchemaCheck } from "./checkFor.ts";

export const isEqualTo = <const Value>(expected: Value) =>
  checkFor<Value>((value) =>
    value === expected ? undefined : `does not match the expected value: ${String(expected)}`,
  );

/** Takes the allowed values, or a record of them such as `LogLevel`. */
export const oneOf = <const Value>(allowed: readonly Value[] | Readonly<Record<string, Value>>) => {
  const values: readonly unknown[] = Object.values(allowed);
  if (values.length === 0) throw new Error("oneOf values cannot be an empty array.");
  const list = values.map((value) => `'${String(value)}'`).join(", ");
  return checkFor<Value>((value) =>
    values.includes(value) ? undefined : `must be one of: ${list}`,
  );
};

/**
 * Undefined passes. Given options replace both defaults: `{ allowNull: true }` rejects undefined.
 * Null counts as absent, so the type leaves it out.
 */
export const optional =
  <Value>(
    check: SchemaCheck<Value>,
    options: { allowNull?: boolean; allowUndefined?: boolean } = { allowUndefined: true },
  ): SchemaCheck<Value | undefined> =>
  (value, report, path) =>
    (value === undefined && options.allowUndefined) ||
    (value === null && options.allowNull) ||
    check(value, report, path);

/** Reports what the checks have found as one message with a line for each. */
const combine = <Value>(
  checks: readonly SchemaCheck[],
  needed: "every" | "some",
  heading: string,
): SchemaCheck<Value> => {
  if (checks.length === 0) throw new Error("At least one validator function must be provided.");
  return (value, report, path) => {
    const messages: string[] = [];
    const collect = (message: string) => void messages.push(message);
    if (checks[needed]((check) => check(value, collect, path))) return true;
    report([`${path} ${heading}`, ...messages].join("\n- "));
    return false;
  };
};

export const all = <Value>(checks: readonly SchemaCheck<Value>[]) =>
  combine<Value>(checks, "every", "must meet all of the following criteria:");

export const any = <Check extends SchemaCheck>(checks: readonly Check[]) =>
  combine<CheckedBy<Check>>(checks, "some", "must meet at least one of the following criteria:");
