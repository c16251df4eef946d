import { logger } from "ulk-domain/logger";
import { isDeepEqual } from "ulk-domain/records";
import { isValidOrEmailSuggestion } from "../../frame/settings/fieldValidation.ts";
import type {
  FieldValidationConfig,
  FieldValidationConfigs,
  FormValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import { buildFieldValidator } from "./buildFieldValidator.ts";
import type { FormSettings } from "./buildFieldValidator.ts";
import { hasFieldValue } from "./fieldChecks.ts";

export const validFormResult: FormValidationResult = { isValid: true, validationErrors: {} };

export const validateFieldValue = async (
  settings: FormSettings,
  config: FieldValidationConfig | undefined,
  value: unknown,
  stored?: unknown,
) => {
  // What the server has already can be sent back as it is, whatever has become of the rules since.
  if (hasFieldValue(value) && isDeepEqual(value, stored)) return undefined;
  if (config) return buildFieldValidator(settings, config)(value);
  // Without the value, as it may be a password.
  logger.error("Attempted to validate value '***' with no validation config");
  return undefined;
};

/** What the server knows of what a form asks for, by the names of the fields. */
export type StoredValues = Readonly<Record<string, unknown>>;

export const validateFormValues = async (
  settings: FormSettings,
  configs: FieldValidationConfigs,
  formData: object,
  stored?: StoredValues,
) => {
  const validationErrors: FormValidationResult["validationErrors"] = {};
  const values = new Map(Object.entries(formData));
  for (const [name, config] of Object.entries(configs))
    validationErrors[name] = await validateFieldValue(
      settings,
      config,
      values.get(name),
      stored?.[name],
    );
  const isValid = Object.values(validationErrors).every(isValidOrEmailSuggestion);
  return { isValid, validationErrors };
};

type SetResult = (change: (result: FormValidationResult) => FormValidationResult) => void;

/** Identifies the latest check of a field, so that results for earlier values are ignored. */
export const createCheckOrder = () => {
  let checkCount = 0;
  const newestChecks = new Map<string, number>();
  const begin = (names: readonly string[]) => {
    const check = ++checkCount;
    for (const name of names) newestChecks.set(name, check);
    return (name: string) => newestChecks.get(name) === check;
  };
  return { begin };
};

/** Validates the fields of one form. The results are returned, and stored with `setResult`. */
export const createFormValidator = (
  settings: FormSettings,
  configs: FieldValidationConfigs,
  setResult: SetResult,
  { begin } = createCheckOrder(),
  stored?: StoredValues,
) => {
  return {
    validateField: async (name: string, value: unknown) => {
      const isNewest = begin([name]);
      const result = await validateFieldValue(settings, configs[name], value, stored?.[name]);
      if (isNewest(name))
        setResult(({ isValid, validationErrors }) => ({
          isValid: isValid && isValidOrEmailSuggestion(result),
          validationErrors: { ...validationErrors, [name]: result },
        }));
      return result;
    },

    validateForm: async (formData: object) => {
      const isNewest = begin(Object.keys(configs));
      const result = await validateFormValues(settings, configs, formData, stored);
      setResult(({ validationErrors: earlier }) => {
        const newer = Object.entries(earlier).filter(([name]) => !isNewest(name));
        const validationErrors = { ...result.validationErrors, ...Object.fromEntries(newer) };
        return { isValid: result.isValid, validationErrors };
      });
      return result;
    },
  };
};
