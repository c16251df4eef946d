/*
 * Draws the top of a modal: a custom header, a picture or the title, and beside it the button that
 * closes. Once mounted it moves the focus to that button, so keyboard users start inside the
 * dialog. Icon and label of the button come from the app's context unless the caller names an
 * icon.
 */
import { useEffect, useRef } from "react";
import type { ReactNode } from "react";
import { Heading as DialogTitle } from "react-aria-components";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAccessibilityText, useAssets } from "../../frame/useUlkContext.ts";
import { Button } from "../button/Button.tsx";
import type { FocusHandle } from "../button/Button.tsx";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { isRenderableNode } from "../display-text/isRenderableNode.ts";
import { Image } from "../image/Image.tsx";
import type { ImageProps } from "../image/Image.tsx";

interface ModalHeaderProps {
  heading?: DisplayTextLabel | ReactNode;
  onClose?: () => void;
  closeButtonIconName?: string;
  /** By default true. */
  showCloseButton?: boolean;
  imageProps?: ImageProps;
  header?: ReactNode;
  className?: string;
}

const css = cssBlock("wx-modal-header");

/**
 * `slot="title"` lets the dialog around it use this heading as its accessible name. A heading that
 * React can't render itself is taken as a label and goes through `DisplayText`.
 */
const ModalTitle = ({ heading }: Pick<ModalHeaderProps, "heading">) => (
  <DialogTitle slot="title" level={2} className={css.element("title")}>
    {isRenderableNode(heading) ? heading : <DisplayText label={heading as DisplayTextLabel} />}
  </DialogTitle>
);

export const ModalHeader = (props: ModalHeaderProps) => {
  const { heading, header, imageProps, onClose, showCloseButton = true } = props;
  const { modalCloseButtonIconName } = useAssets();
  const { modalCloseButtonAriaLabel } = useAccessibilityText();
  const closeButton = useRef<FocusHandle>(null);
  // Runs on mount only, so a close button that is hidden and shown again later doesn't pull the
  // focus away from where the guest is. Without the button nothing is focused here.
  useEffect(() => closeButton.current?.focus(), []);

  const image = imageProps && (
    <Image {...imageProps} className={css.element("image", {}, imageProps.className)} />
  );
  // The first one given wins: with both `header` and `imageProps`, the picture isn't drawn. The
  // title is left out in either case, so the dialog then needs its name from elsewhere.
  return (
    <header className={css.block({ showHeading: Boolean(heading ?? header) }, props.className)}>
      {header ?? image ?? <ModalTitle heading={heading} />}
      {showCloseButton && (
        <Button
          ref={closeButton}
          iconOnly
          label={modalCloseButtonAriaLabel}
          iconName={props.closeButtonIconName ?? modalCloseButtonIconName}
          className={css.element("close-button")}
          onClick={onClose}
        />
      )}
    </header>
  );
};
ModalHeader.displayName = "ModalHeader";
