import { useMemo, useState } from "react";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { createCheckOrder, createFormValidator, validFormResult } from "./createFormValidator.ts";

/** Keeps what is wrong with the fields of one form, and the checks that find it. */
export const useFormValidator = (configs: FieldValidationConfigs) => {
  const { form } = useConfig();
  const [validationResult, setValidationResult] = useState(validFormResult);
  // Outlives the validator, which some forms have made anew with each drawing.
  const [order] = useState(createCheckOrder);
  const validator = useMemo(
    () => createFormValidator(form, configs, setValidationResult, order),
    [form, configs, order],
  );
  return { validationResult, validator, setValidationResult };
};
