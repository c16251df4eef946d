import { useMemo, useState } from "react";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { createCheckOrder, createFormValidator, validFormResult } from "./createFormValidator.ts";
import type { StoredValues } from "./createFormValidator.ts";

/** The validator of one form, and its latest result. */
export const useFormValidator = (configs: FieldValidationConfigs, stored?: StoredValues) => {
  const { form } = useConfig();
  const [validationResult, setValidationResult] = useState(validFormResult);
  // Kept separately, as some forms create a new validator in each render.
  const [order] = useState(createCheckOrder);
  const validator = useMemo(
    () => createFormValidator(form, configs, setValidationResult, order, stored),
    [form, configs, order, stored],
  );
  return { validationResult, validator, setValidationResult };
};
