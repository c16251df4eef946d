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

/** Tells that the dialog is on the page, and when it has left it. */
const Presence = ({ show, onOpen, onAfterClose }: PresenceProps) => {
  const opened = useEffectEvent(() => onOpen?.());
  const closed = useEffectEvent(() => {
    // One that leaves together with its page wasn't closed.
    if (!show) onAfterClose?.();
  });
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

  /** What stands in place of the heading names the dialog to nobody who listens. */
  const isHeadingDrawn = !props.header && !props.headerImageProps;
  const heading = isRenderableNode(props.heading) ? undefined : displayTextToString(props.heading);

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
        <Dialog
          className={css.element("dialog")}
          aria-label={isHeadingDrawn ? undefined : heading || props.headerImageProps?.alt}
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
          {/* Last: the header takes the focus first, and a field that lost it again would be checked. */}
          <Presence show={show} onOpen={onOpen} onAfterClose={onAfterClose} />
        </Dialog>
      </Modal>
    </ModalOverlay>
  );
};
ModalUi.displayName = "ModalUi";
