import type { ReactNode, Ref } from "react";
import type { HelpTextEntry } from "../../frame/settings/fieldValidation.ts";
import type { FormConfig } from "./formConfig.ts";

export interface FormEvents {
  onBeforeSubmit?: () => void;
  /** Called when all fields are valid. The form is submitting until it has ended. */
  onSubmit: (captchaResponse?: string) => unknown;
  onAfterSuccessfulSubmit?: () => unknown;
  /** Not called for invalid fields or a missing captcha response. */
  onAfterFailedSubmit?: (error: unknown) => void;
  onCancelButtonClicked?: () => void;
  onFormSubmittingStateChanged?: (isSubmitting: boolean) => void;
}

export interface FormHandle<Data extends object = object> {
  /** Whether the form has been submitted successfully. */
  attemptSubmit(): Promise<boolean>;
  /** Merges values into the form's data. */
  setFormData(values: Partial<Data>): void;
}

export interface FormProps<Data extends object = object> {
  /** Lets a button outside of the form submit it. */
  id?: string;
  className?: string;
  config: FormConfig;
  disabled?: boolean;
  isLoading?: boolean;
  /** Validates all fields. */
  validator: () => Promise<{ isValid: boolean }>;
  setFormData?: (change: (data: Data) => Data) => void;
  setIsSubmitting?: (isSubmitting: boolean) => void;
  events: FormEvents;
  displayText?: { submitButtonLabel?: string; cancelButtonLabel?: string };
  assets?: {
    submitButtonIconName?: string;
    submitButtonLoadingIconName?: string;
    cancelButtonIconName?: string;
  };
  /** The fields' errors, for forms that list them below the fields. */
  helpTexts?: readonly HelpTextEntry[];
  ref?: Ref<FormHandle<Data>>;
  children?: ReactNode;
}
