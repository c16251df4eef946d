import type { ReactNode, Ref } from "react";
import type { HelpTextEntry } from "../../frame/settings/fieldValidation.ts";
import type { FormConfig } from "./formConfig.ts";

export interface FormEvents {
  onBeforeSubmit?: () => void;
  /** Called when all fields are good, with the answer of the captcha if there is one. Waited for. */
  onSubmit: (captchaResponse?: string) => unknown;
  onAfterSuccessfulSubmit?: () => unknown;
  /** Called with what went wrong; not when a field or the captcha is missing. */
  onAfterFailedSubmit?: (error: unknown) => void;
  onCancelButtonClicked?: () => void;
  onFormSubmittingStateChanged?: (isSubmitting: boolean) => void;
}

export interface FormHandle<Data extends object = object> {
  /** Whether the form has been sent. */
  attemptSubmit(): Promise<boolean>;
  /** Lays values over those of the form. */
  setFormData(values: Partial<Data>): void;
}

export interface FormProps<Data extends object = object> {
  /** Lets a button outside of the form submit it. */
  id?: string;
  className?: string;
  config: FormConfig;
  disabled?: boolean;
  isLoading?: boolean;
  /** Checks all fields. */
  validator: () => Promise<{ isValid: boolean }>;
  setFormData?: (change: (data: Data) => Data) => void;
  events: FormEvents;
  displayText?: { submitButtonLabel?: string; cancelButtonLabel?: string };
  assets?: {
    submitButtonIconName?: string;
    submitButtonLoadingIconName?: string;
    cancelButtonIconName?: string;
  };
  /** What is wrong with the fields, for forms that say it in one place. */
  helpTexts?: readonly HelpTextEntry[];
  ref?: Ref<FormHandle<Data>>;
  children?: ReactNode;
}
