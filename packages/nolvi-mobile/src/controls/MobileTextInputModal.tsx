import { TextInputModalUi } from "ulk-ui/forms";
import type { TextInputModalProps } from "ulk-ui/forms";

/**
 * The library's text prompt in the app's modal. The button in the footer is outside the form, but
 * still submits it: Ionic finds the form by its id.
 */
export const MobileTextInputModal = (props: TextInputModalProps) => <TextInputModalUi {...props} />;
MobileTextInputModal.displayName = "TextInputModal";
