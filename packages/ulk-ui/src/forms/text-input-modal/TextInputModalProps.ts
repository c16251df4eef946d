import type { Ref } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { ModalProps } from "../../basics/modal/Modal.tsx";
import type { FieldValidationConfig } from "../../frame/settings/fieldValidation.ts";

interface TextInputModalHandle {
  /** Whether the text is valid and has been saved. */
  attemptSubmit(): Promise<boolean>;
}

/** A modal with a text field. */
export interface TextInputModalProps extends Omit<ModalProps, "footer" | "children"> {
  /** The initial text each time it is shown. */
  value?: string;
  validationConfig: { input: FieldValidationConfig };
  submitLabel?: string;
  label?: DisplayTextLabel;
  showLabel?: boolean;
  requiredMessage?: DisplayTextLabel;
  lengthMessage?: DisplayTextLabel;
  /** Called with the valid text. The modal closes when it has ended. */
  onChangeValue?: (value: string) => unknown;
  onSubmitButtonClick?: () => void;
  ref?: Ref<TextInputModalHandle>;
}
