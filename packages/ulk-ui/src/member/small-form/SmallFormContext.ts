/*
 * Carries the data, validation and disabled state of a small form to its fields, which need no
 * props for them.
 */
import { use } from "react";
import type { createFormValidator } from "../../forms/validation/createFormValidator.ts";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type {
  FieldValidationConfigs,
  FormValidationResult,
} from "../../frame/settings/fieldValidation.ts";

interface SmallFormContextValue {
  formData: Readonly<Record<string, unknown>>;
  /**
   * The key is that of the value in formData, which fields must not change directly.
   */
  onChange: (key: string, value: unknown) => void;
  validationResult: FormValidationResult;
  validationConfig: FieldValidationConfigs;
  validator: ReturnType<typeof createFormValidator>;
  disabled: boolean;
}

/** Shared by a small form with its fields. */
export const SmallFormContext = createComponentContext<SmallFormContextValue>();

export const useSmallFormContext = () => use(SmallFormContext);
