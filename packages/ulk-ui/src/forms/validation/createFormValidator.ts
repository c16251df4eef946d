import { logger } from "ulk-domain/logger";
import { isValidOrEmailSuggestion } from "../../frame/settings/fieldValidation.ts";
import type {
  FieldValidationConfig,
  FieldValidationConfigs,
  FormValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import { buildFieldValidator } from "./buildFieldValidator.ts";
import type { FormSettings } from "./buildFieldValidator.ts";

export const validFormResult: FormValidationResult = { isValid: true, validationErrors: {} };

export const validateFieldValue = async (
  settings: FormSettings,
  config: FieldValidationConfig | undefined,
  value: unknown,
) => {
  if (config) return buildFieldValidator(settings, config)(value);
  // Without the value, as it may be a password.
  logger.error("Attempted to validate value '***' with no validation config");
  return undefined;
};

export const validateFormValues = async (
  settings: FormSettings,
  configs: FieldValidationConfigs,
  formData: object,
) => {
  const validationErrors: FormValidationResult["validationErrors"] = {};
  const values = new Map(Object.entries(formData));
  for (const [name, config] of Object.entries(configs))
    validationErrors[name] = await validateFieldValue(settings, config, values.get(name));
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
) => {
  return {
    validateField: async (name: string, value: unknown) => {
      const isNewest = begin([name]);
      const result = await validateFieldValue(settings, configs[name], value);
      if (isNewest(name))
        setResult(({ isValid, validationErrors }) => ({
          isValid: isValid && isValidOrEmailSuggestion(result),
          validationErrors: { ...validationErrors, [name]: result },
        }));
      return result;
    },

    validateForm: async (formData: object) => {
      const isNewest = begin(Object.keys(configs));
      const result = await validateFormValues(settings, configs, formData);
      setResult(({ validationErrors: earlier }) => {
        const newer = Object.entries(earlier).filter(([name]) => !isNewest(name));
        const validationErrors = { ...result.validationErrors, ...Object.fromEntries(newer) };
        return { isValid: result.isValid, validationErrors };
      });
      return result;
    },
  };
};
