import { useEffect, useEffectEvent } from "react";
import { Dialog, Modal, ModalOverlay } from "react-aria-components";
import { displayTextToString } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { ModalMode } from "../../frame/vocabulary.ts";
import { isRenderableNode } from "../display-text/isRenderableNode.ts";
import type { ModalProps } from "./Modal.tsx";
import { ModalBody } from "./ModalBody.tsx";
import { ModalFooter } from "./ModalFooter.tsx";
import { ModalHeader } from "./ModalHeader.tsx";
import "./ModalUi.css";

const css = cssBlock("wx-modal");

type PresenceProps = Pick<ModalProps, "show" | "onOpen" | "onAfterClose">;

/** Reports when the dialog has been mounted, and when it has been removed. */
const Presence = ({ show, onOpen, onAfterClose }: PresenceProps) => {
  const opened = useEffectEvent(() => onOpen?.());
  const closed = useEffectEvent(() => {
    // A modal that is removed with its page hasn't been closed.
    if (!show) onAfterClose?.();
  });
  useEffect(() => {
    opened();
    return closed;
  }, []);
  return null;
};

/** The default modal. It is mounted until it has faded out. */
export const ModalUi = (props: ModalProps) => {
  const { show, onOpen, onClose, onAfterClose, canBeClosed = true, mode = ModalMode.Auto } = props;
  const { enableAnimations } = useAnimationConfig();
  const startOpening = useEffectEvent(() => onOpen?.());
  useEffect(() => {
    if (show) startOpening();
  }, [show]);

  /** Without its heading the dialog needs a label for screen readers. */
  const hasHeading = !props.header && !props.headerImageProps;
  const heading = isRenderableNode(props.heading) ? undefined : displayTextToString(props.heading);

  return (
    <ModalOverlay
      isOpen={show}
      // Also called for Escape, even if the modal can't be closed.
      onOpenChange={(isOpen) => {
        if (!isOpen) onClose?.();
      }}
      isDismissable={canBeClosed}
      className={css.block({ animated: enableAnimations }, props.className)}
    >
      <Modal className={css.element("container", { mode, anchoredToTop: props.anchoredToTop })}>
        <Dialog
          className={css.element("dialog")}
          aria-label={hasHeading ? undefined : heading || props.headerImageProps?.alt}
        >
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
          {/* Last: a field focused by `onOpen` would lose the focus to the header, and be validated. */}
          <Presence show={show} onOpen={onOpen} onAfterClose={onAfterClose} />
        </Dialog>
      </Modal>
    </ModalOverlay>
  );
};
ModalUi.displayName = "ModalUi";
