import { Input } from "./Input.tsx";
import { MobileButton } from "./MobileButton.tsx";
import { MobileConfirmationModal } from "./MobileConfirmationModal.tsx";
import { MobileModal } from "./MobileModal.tsx";
import { MobileTextInputModal } from "./MobileTextInputModal.tsx";

/** What the component library draws in the app's own way. */
export const mobileSubcomponents = {
  Button: MobileButton,
  Modal: MobileModal,
  ConfirmationModal: MobileConfirmationModal,
  TextInputModal: MobileTextInputModal,
  Input,
};
