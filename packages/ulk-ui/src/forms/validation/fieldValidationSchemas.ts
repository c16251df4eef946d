/*
 * Describes the validation configs that each type of field accepts. One function builds the
 * schemas from the entries they share, and each type adds its own limits, format or rules to them.
 */
import { validators, ValueType } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { FieldValidationType } from "./fieldValidation.ts";

const { any, array, boolean, fn, isEqualTo, nonEmptyString, number, object, ofType, optional } =
  validators;

/**
 * The type's own checks are spread last, so they would replace a shared entry of the same name.
 */
const schemaOf = (type: FieldValidationType, checks: Record<string, SchemaCheck>) =>
  object({
    type: isEqualTo(type),
    required: boolean(),
    customValidation: optional(fn()),
    ...checks,
  });

/**
 * The maximum starts at 1, as the length check takes 0 for no limit.
 */
const lengths = {
  minLength: optional(number({ min: 0 })),
  maxLength: optional(number({ min: 1 })),
};

export const passwordRuleSchema = object({
  displayText: nonEmptyString,
  regExpression: nonEmptyString,
});

/**
 * The format may be a text or a regular expression, as `new RegExp` takes both.
 */
export const textFieldValidationSchema = schemaOf(FieldValidationType.Text, {
  ...lengths,
  format: optional(any([nonEmptyString, ofType(ValueType.RegExp)])),
});
export const emailFieldValidationSchema = schemaOf(FieldValidationType.Email, {});
export const numberFieldValidationSchema = schemaOf(FieldValidationType.Number, lengths);
export const dateFieldValidationSchema = schemaOf(FieldValidationType.Date, {
  minAge: optional(number({ min: 0 })),
});
export const otherFieldValidationSchema = schemaOf(FieldValidationType.Other, {});
/**
 * Unlike for texts, the maximum length must be given here, and can't exceed 64.
 */
export const passwordFieldValidationSchema = schemaOf(FieldValidationType.Password, {
  minLength: optional(number({ min: 0 })),
  maxLength: number({ min: 1, max: 64 }),
  rules: array({ items: passwordRuleSchema }),
});

/** A text field of the settings whose length the chain may only set within a limit. */
export const shortTextFieldValidationSchema = (longest: number) =>
  schemaOf(FieldValidationType.Text, {
    ...lengths,
    maxLength: optional(number({ min: 1, max: longest })),
  });
