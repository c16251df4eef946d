import type { DisplayTextLabel } from "ulk-domain/notifications";
import { slot } from "../../frame/slot.tsx";
import type { ModalProps } from "./Modal.tsx";

type Action = () => unknown;

/** A question. Each button is there when it has a label, and busy until its action has ended. */
export interface ConfirmationModalProps extends Omit<ModalProps, "footer" | "onClose"> {
  message?: DisplayTextLabel;
  templateParameters?: object;
  acceptLabel?: string;
  onAccept?: Action;
  cancelLabel?: string;
  /** Also when the modal is closed without an answer. */
  onCancel?: () => void;
  secondaryActionLabel?: string;
  onSecondaryAction?: Action;
  /** When given, the question can't be left while its action runs. */
  canBeClosed?: boolean;
  /** For a caller that knows itself whether the acceptance runs. */
  isAccepting?: boolean;
}

export const ConfirmationModal = slot<ConfirmationModalProps>("ConfirmationModal");
