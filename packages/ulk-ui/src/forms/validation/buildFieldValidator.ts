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

/** What the checks need of the settings for all forms. */
export interface FormSettings {
  suggestedEmailDomains: readonly string[];
}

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
      return [dateFormatValidator, ...(config.minAge ? [minimumAgeValidator(config.minAge)] : [])];
    case "Password":
      return config.rules.map(passwordRuleValidator);
    default:
      return [];
  }
};

/** Makes the check of a field: the first thing that is wrong with the value, if any. */
export const buildFieldValidator = (settings: FormSettings, config: FieldValidationConfig) => {
  const checks: FieldCheck[] = [
    ...(config.required ? [requiredValidator] : []),
    ...getChecksOfType(config),
    ...(config.customValidation ? [config.customValidation] : []),
    ...(config.type === "Email" ? [emailSuggestionValidator(settings)] : []),
  ];
  return async (value: unknown) => {
    if (!config.required && value === "") return undefined;
    for (const check of checks) {
      // One after another: a later check may ask a server about what an earlier one refuses.
      const result = await check(value);
      if (result !== undefined) return result;
    }
    return undefined;
  };
};
