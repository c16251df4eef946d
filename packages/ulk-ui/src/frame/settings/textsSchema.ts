import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";

const { nonEmptyString, object } = validators;

/** Checks a record of texts like the default one; what isn't plain text there has its own check. */
export const textsSchema = (
  defaults: Record<string, unknown>,
  otherChecks: Record<string, SchemaCheck> = {},
) => {
  const texts = Object.keys(defaults).map((key) => [key, nonEmptyString] as const);
  return object({ ...Object.fromEntries(texts), ...otherChecks });
};
