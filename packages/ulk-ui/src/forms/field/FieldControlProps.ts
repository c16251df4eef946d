import type { DisplayTextLabel } from "ulk-domain/notifications";
import type {
  FieldValidationConfig,
  FieldValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import type { FieldDisplayText } from "./fieldTexts.ts";

/** What every field of a form takes. */
export interface FieldControlProps<Value> {
  /** Of the control; the id of its help text follows from it. */
  id?: string;
  name?: string;
  className?: string;
  displayText: FieldDisplayText;
  /** Unless it is false. A label that isn't drawn names the control for assistive technology. */
  showLabel?: boolean;
  hideOptionalSuffixLabel?: boolean;
  value?: Value;
  /** What the form has found wrong with the value. */
  error?: FieldValidationResult;
  validationConfig?: FieldValidationConfig;
  /** Checks one value, and has the form keep the result. */
  validate?: (value: Value | undefined) => Promise<FieldValidationResult>;
  onChangeValue?: (value: Value) => void;
  /** Takes what is wrong, for a form that says it elsewhere. The field then says nothing itself. */
  setHelpText?: (helpText: DisplayTextLabel | undefined) => void;
  disabled?: boolean;
  enableValidatingIndicator?: boolean;
}
