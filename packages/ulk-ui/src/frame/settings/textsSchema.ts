import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";

const { nonEmptyString, object } = validators;

/** A record with the same check for each name. */
export const checkEach = <Name extends PropertyKey, Value>(
  names: readonly Name[],
  check: SchemaCheck<Value>,
) => Object.fromEntries(names.map((name) => [name, check])) as Record<Name, SchemaCheck<Value>>;

type Texts<Defaults, Others> = { [Key in keyof Omit<Defaults, keyof Others>]: string } & Others;

/** Checks a record of texts with the keys of `defaults`. Other values need their own check. */
export const textsSchema = <Defaults extends object, Others extends object = object>(
  defaults: Defaults,
  otherChecks?: { [Key in keyof Others]: SchemaCheck<Others[Key]> },
) => {
  const texts = checkEach(Object.keys(defaults), nonEmptyString);
  return object<Texts<Defaults, Others>>({ ...texts, ...otherChecks } as never);
};
