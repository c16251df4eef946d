/*
 * Turns the config of a field into an async function that returns the first error of a value, or
 * undefined. The list of checks is put together once, from those for the field's type and the
 * general ones around them, and is then run through for each value. Its order decides which error
 * is reported when several apply.
 */
import type { FieldCheck, FieldValidationConfig } from "../../frame/settings/fieldValidation.ts";
import {
  dateFormatValidator,
  decimalFormatValidator,
  digitsFormatValidator,
  emailFormatValidator,
  emailSuggestionValidator,
  formatValidator,
  integerFormatValidator,
  lengthValidator,
  minimumAgeValidator,
  passwordRuleValidator,
  rangeValidator,
  requiredValidator,
} from "./fieldChecks.ts";

/** The global settings that validation needs. */
export interface FormSettings {
  suggestedEmailDomains: readonly string[];
}

/**
 * A limit of 0 counts as none, so `minLength: 0` without a `maxLength` adds no check.
 */
const checkLength = ({ minLength, maxLength }: { minLength?: number; maxLength?: number }) =>
  minLength || maxLength ? [lengthValidator(minLength, maxLength)] : [];

const getChecksOfType = (config: FieldValidationConfig): FieldCheck[] => {
  switch (config.type) {
    case "Text":
      return [
        ...checkLength(config),
        ...(config.format ? [formatValidator(new RegExp(config.format))] : []),
      ];
    case "Email":
      return [emailFormatValidator];
    case "Number":
      return [...checkLength(config), digitsFormatValidator];
    case "Decimal":
    case "Integer":
      return [
        config.type === "Decimal" ? decimalFormatValidator : integerFormatValidator,
        ...(config.range ? [rangeValidator(config.range)] : []),
      ];
    case "Date":
      // The age check splits the text at its hyphens, so the format has to be checked before it.
      return [dateFormatValidator, ...(config.minAge ? [minimumAgeValidator(config.minAge)] : [])];
    case "Password":
      return config.rules.map(passwordRuleValidator);
    default:
      // Types such as "Checkbox" and "Other" have just the required and custom checks.
      return [];
  }
};

/** Returns a function that finds the first error in a field's value. */
export const buildFieldValidator = (settings: FormSettings, config: FieldValidationConfig) => {
  const checks: FieldCheck[] = [
    ...(config.required ? [requiredValidator] : []),
    ...getChecksOfType(config),
    ...(config.customValidation ? [config.customValidation] : []),
    ...(config.type === "Email" ? [emailSuggestionValidator(settings)] : []),
  ];
  return async (value: unknown) => {
    // Only an empty text skips the checks of an optional field. An undefined value goes on, and
    // fails a format check if there is one.
    if (config.isHidden || (!config.required && value === "")) return undefined;
    for (const check of checks) {
      // In sequence, as a later check may send a request, which an invalid value doesn't need.
      const result = await check(value);
      if (result !== undefined) return result;
    }
    return undefined;
  };
};
