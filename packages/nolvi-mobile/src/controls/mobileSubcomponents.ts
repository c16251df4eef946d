import { lazyComponent } from "ulk-ui/frame";
import { MobileButton } from "./MobileButton.tsx";

/** What the component library draws in the app's own way. */
export const mobileSubcomponents = {
  Button: MobileButton,
  Modal: lazyComponent(async () => (await import("./MobileModal.tsx")).MobileModal),
  ConfirmationModal: lazyComponent(
    async () => (await import("./MobileConfirmationModal.tsx")).MobileConfirmationModal,
  ),
  TextInputModal: lazyComponent(
    async () => (await import("./MobileTextInputModal.tsx")).MobileTextInputModal,
  ),
  Input: lazyComponent(async () => (await import("./Input.tsx")).Input),
};
