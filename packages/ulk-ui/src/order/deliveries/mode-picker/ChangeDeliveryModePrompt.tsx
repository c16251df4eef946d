import { ConfirmationModal } from "../../../basics/modal/ConfirmationModal.tsx";

export const changeDeliveryModePromptTexts = {
  promptChangeDeliveryModeTitle: "Are you sure you want to change menus?",
  promptChangeDeliveryModeMessage: "You will lose any food & beverage items in your cart",
  promptChangeDeliveryModeCancelButtonLabel: "Stay on current menu",
  promptChangeDeliveryModeAcceptButtonLabel: "Change menu",
};

interface ChangeDeliveryModePromptProps {
  displayText: typeof changeDeliveryModePromptTexts;
  showWarning: boolean;
  onAccept: () => void;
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
