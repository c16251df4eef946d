import { use } from "react";
import type { createFormValidator } from "../../forms/validation/createFormValidator.ts";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type {
  FieldValidationConfigs,
  FormValidationResult,
  HelpTextEntry,
} from "../../frame/settings/fieldValidation.ts";
import type { Credentials } from "./credentialsFormProps.ts";

interface CredentialsFormContextValue {
  formData: Credentials;
  onChange: (key: string, value: string) => void;
  /** The form shows the errors of its fields, not the fields themselves. */
  setHelpText: (helpText: HelpTextEntry) => void;
  config: { showFieldLabels: boolean; validation: FieldValidationConfigs };
  validationResult: FormValidationResult;
  validator: ReturnType<typeof createFormValidator>;
  disabled: boolean;
}

/** Shared by the form with its fields. */
export const CredentialsFormContext = createComponentContext<CredentialsFormContextValue>();

export const useCredentialsForm = () => use(CredentialsFormContext);
