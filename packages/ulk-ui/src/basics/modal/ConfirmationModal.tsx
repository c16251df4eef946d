import type { DisplayTextLabel } from "ulk-domain/notifications";
import { slot } from "../../frame/slot.tsx";
import type { ModalProps } from "./Modal.tsx";

type Action = () => unknown;

/** Buttons without a label are hidden. Each one shows a loading icon while its action is running. */
export interface ConfirmationModalProps extends Omit<ModalProps, "footer" | "onClose"> {
  message?: DisplayTextLabel;
  templateParameters?: object;
  acceptLabel?: string;
  onAccept?: Action;
  cancelLabel?: string;
  /** Also called when the modal is closed. */
  onCancel?: () => void;
  secondaryActionLabel?: string;
  onSecondaryAction?: Action;
  /**
   * If true, only while no action is running. If false, the guest has to answer: by default the phone's back
   * button cancels.
   */
  canBeClosed?: boolean;
  /** For callers that track themselves whether `onAccept` is running. */
  isAccepting?: boolean;
}

export const ConfirmationModal = slot<ConfirmationModalProps>("ConfirmationModal");
