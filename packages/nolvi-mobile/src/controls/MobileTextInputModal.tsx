import { TextInputModalUi } from "ulk-ui/forms";
import type { TextInputModalProps } from "ulk-ui/forms";

/**
 * The library's prompt, on the app's sheet. The button in the sheet's foot is outside of the form, and
 * sends it all the same: the toolkit finds the form by its id.
 */
export const MobileTextInputModal = (props: TextInputModalProps) => <TextInputModalUi {...props} />;
MobileTextInputModal.displayName = "TextInputModal";
