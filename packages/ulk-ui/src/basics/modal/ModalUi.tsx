import { useEffect, useEffectEvent } from "react";
import { Dialog, Modal, ModalOverlay } from "react-aria-components";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { ModalMode } from "../../frame/vocabulary.ts";
import { ModalBody } from "./ModalBody.tsx";
import { ModalFooter } from "./ModalFooter.tsx";
import { ModalHeader } from "./ModalHeader.tsx";
import type { ModalProps } from "./ModalProps.ts";
import "./ModalUi.css";

const css = cssBlock("wx-modal");

/** Tells that the dialog is on the page, and when it has left it. */
const Presence = ({ onOpen, onAfterClose }: Pick<ModalProps, "onOpen" | "onAfterClose">) => {
  const opened = useEffectEvent(() => onOpen?.());
  const closed = useEffectEvent(() => onAfterClose?.());
  useEffect(() => {
    opened();
    return closed;
  }, []);
  return null;
};

/** The modal that is drawn where the app has none of its own. It stays until it has faded out. */
export const ModalUi = (props: ModalProps) => {
  const { show, onOpen, onClose, onAfterClose, canBeClosed = true, mode = ModalMode.Auto } = props;
  const { enableAnimations } = useAnimationConfig();
  const opens = useEffectEvent(() => onOpen?.());
  useEffect(() => {
    if (show) opens();
  }, [show]);

  return (
    <ModalOverlay
      isOpen={show}
      // Escape asks to close in any case: whoever shows the modal decides.
      onOpenChange={(isOpen) => {
        if (!isOpen) onClose?.();
      }}
      isDismissable={canBeClosed}
      className={css.block({ animated: enableAnimations }, props.className)}
    >
      <Modal className={css.element("container", { mode, anchoredToTop: props.anchoredToTop })}>
        <Dialog className={css.element("dialog")}>
          <Presence onOpen={onOpen} onAfterClose={onAfterClose} />
          <ModalHeader
            heading={props.heading}
            onClose={onClose}
            closeButtonIconName={props.closeButtonIconName}
            showCloseButton={canBeClosed}
            imageProps={props.headerImageProps}
            header={props.header}
          />
          <ModalBody>{props.children}</ModalBody>
          <ModalFooter layout={props.footerLayout}>{props.footer}</ModalFooter>
        </Dialog>
      </Modal>
    </ModalOverlay>
  );
};
ModalUi.displayName = "ModalUi";
