/*
 * Builds the runtime checks for the settings of single form fields, matching members of the
 * `FieldValidationConfig` union. Plain records of checks are spread into each schema, and `type`
 * is pinned to one value per schema. A key written after a spread replaces the spread one, which
 * is how the required variants and the short text variant tighten a general field.
 */
import { validators, ValueType } from "ulk-domain/validation";
import { FieldValidationType } from "./fieldValidation.ts";
import type { FieldCheck } from "./fieldValidation.ts";

const { any, array, boolean, fn, isEqualTo, nonEmptyString, number, object, ofType, optional } =
  validators;

const shared = {
  required: boolean(),
  isHidden: optional(boolean()),
  customValidation: optional(fn<FieldCheck>()),
};
const lengths = {
  minLength: optional(number({ min: 0 })),
  maxLength: optional(number({ min: 1 })),
};

const passwordRuleSchema = object({
  displayText: nonEmptyString,
  regExpression: nonEmptyString,
});

/**
 * Kept as a plain record, not a schema, so that other schemas can spread it and replace single
 * keys.
 */
const textField = {
  ...shared,
  ...lengths,
  type: isEqualTo(FieldValidationType.Text),
  format: optional(any([nonEmptyString, ofType(ValueType.RegExp)])),
};
const emailField = { ...shared, type: isEqualTo(FieldValidationType.Email) };

export const textFieldValidationSchema = object(textField);
export const requiredTextFieldValidationSchema = object({
  ...textField,
  required: isEqualTo(true),
});
export const emailFieldValidationSchema = object(emailField);
export const requiredEmailFieldValidationSchema = object({
  ...emailField,
  required: isEqualTo(true),
});
export const numberFieldValidationSchema = object({
  ...shared,
  ...lengths,
  type: isEqualTo(FieldValidationType.Number),
});
export const dateFieldValidationSchema = object({
  ...shared,
  type: isEqualTo(FieldValidationType.Date),
  minAge: optional(number({ min: 0 })),
});
export const otherFieldValidationSchema = object({
  ...shared,
  type: isEqualTo(FieldValidationType.Other),
});
/**
 * Unlike in `lengths`, `maxLength` must be given here and lie between 1 and 64.
 */
export const passwordFieldValidationSchema = object({
  ...shared,
  type: isEqualTo(FieldValidationType.Password),
  minLength: optional(number({ min: 0 })),
  maxLength: number({ min: 1, max: 64 }),
  rules: array({ items: passwordRuleSchema }),
});

/** For a text field whose `maxLength` has an upper limit. */
export const shortTextFieldValidationSchema = (longest: number) =>
  object({ ...textField, maxLength: optional(number({ min: 1, max: longest })) });
