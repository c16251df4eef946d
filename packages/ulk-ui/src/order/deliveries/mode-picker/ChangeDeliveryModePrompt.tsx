/*
 * Asks the guest to confirm a change of menu in a modal. It keeps no state: the parent decides
 * when it shows and acts on the answer.
 */
import { ConfirmationModal } from "../../../basics/modal/ConfirmationModal.tsx";
import type { DeliveryModeTexts } from "../deliveryModeTexts.ts";

interface ChangeDeliveryModePromptProps {
  displayText: DeliveryModeTexts;
  showWarning: boolean;
  onAccept: () => void;
  /**
   * Used for both the button to stay and the modal's own cancel, so the parent can't tell the two
   * apart.
   */
  onCancel: () => void;
}

/** The other menu may not have what is in the cart. */
export const ChangeDeliveryModePrompt = (props: ChangeDeliveryModePromptProps) => {
  const { displayText, showWarning, onAccept, onCancel } = props;
  return (
    <ConfirmationModal
      show={showWarning}
      heading={displayText.promptChangeDeliveryModeTitle}
      message={displayText.promptChangeDeliveryModeMessage}
      acceptLabel={displayText.promptChangeDeliveryModeAcceptButtonLabel}
      onAccept={onAccept}
      secondaryActionLabel={displayText.promptChangeDeliveryModeCancelButtonLabel}
      onSecondaryAction={onCancel}
      onCancel={onCancel}
      canBeClosed
    />
  );
};
ChangeDeliveryModePrompt.displayName = "ChangeDeliveryModePrompt";
