import type { DisplayTextLabel } from "ulk-domain/notifications";
import type {
  FieldValidationConfig,
  FieldValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import type { FieldDisplayText } from "./fieldTexts.ts";

/** Props of all form fields. */
export interface FieldControlProps<Value> {
  /** The id of the control, from which the id of its help text is derived. */
  id?: string;
  name?: string;
  className?: string;
  displayText: FieldDisplayText;
  /** By default true. A hidden label is still read by screen readers. */
  showLabel?: boolean;
  hideOptionalSuffixLabel?: boolean;
  value?: Value;
  /** The result of the validation. */
  error?: FieldValidationResult;
  validationConfig?: FieldValidationConfig;
  /** Validates a value, and stores the result in the form. */
  validate?: (value: Value | undefined) => Promise<FieldValidationResult>;
  onChangeValue?: (value: Value) => void;
  /** For forms that show the error elsewhere. The field then doesn't show it. */
  setHelpText?: (helpText: DisplayTextLabel | undefined) => void;
  disabled?: boolean;
  enableValidatingIndicator?: boolean;
}
