import { ModalUi } from "ulk-ui/basics";
import type { ModalProps } from "ulk-ui/basics";
import { useHardwareBackButton } from "../navigation/useHardwareBackButton.ts";

/** Not the app's own modal: its swipe would get in the way of the video's controls. */
export const MobileFilmTrailerModal = (props: ModalProps) => {
  const { show, onClose } = props;
  useHardwareBackButton((processNextHandler) => {
    // In full screen the button first leads back here.
    if (show && !document.fullscreenElement) onClose?.();
    else processNextHandler();
  });
  return <ModalUi {...props} />;
};
MobileFilmTrailerModal.displayName = "MobileFilmTrailerModal";
