import { useMemo, useState } from "react";
import { useConfig } from "../../frame/useUlkContext.ts";
import { createFormValidator, validFormResult } from "./createFormValidator.ts";
import type { FieldValidationConfigs } from "./fieldValidation.ts";

/** Keeps what is wrong with the fields of one form, and the checks that find it. */
export const useFormValidator = (configs: FieldValidationConfigs) => {
  const { form } = useConfig();
  const [validationResult, setValidationResult] = useState(validFormResult);
  const validator = useMemo(
    () => createFormValidator(form, configs, setValidationResult),
    [form, configs],
  );
  return { validationResult, validator, setValidationResult };
};
