import type { Ref } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { ModalProps } from "../../basics/modal/Modal.tsx";
import type { FieldValidationConfig } from "../../frame/settings/fieldValidation.ts";
import { slot } from "../../frame/slot.tsx";

export interface TextInputModalHandle {
  /** Whether the text was good, and is saved. */
  attemptSubmit(): Promise<boolean>;
}

/** Asks for a text on a sheet of its own. */
export interface TextInputModalProps extends Omit<ModalProps, "footer" | "children"> {
  /** What it starts from each time it is shown. */
  value?: string;
  validationConfig: { input: FieldValidationConfig };
  submitLabel?: string;
  label?: DisplayTextLabel;
  showLabel?: boolean;
  requiredMessage?: DisplayTextLabel;
  lengthMessage?: DisplayTextLabel;
  /** Called with the accepted text, and waited for before the modal closes. */
  onChangeValue?: (value: string) => unknown;
  onSubmitButtonClick?: () => void;
  ref?: Ref<TextInputModalHandle>;
}

export const TextInputModal = slot<TextInputModalProps>("TextInputModal");
