/*
 * Chooses on each render between the modal's children, in an element styled by `padding` and
 * `isFooterVisible`, and an error message with texts from the app's settings.
 */
import { useIsOffline } from "nolvi-mobile-core/device";
import { useAppDisplayText } from "nolvi-mobile-core/settings";
import type { ReactNode } from "react";
import { cssBlock } from "ulk-ui/frame";
import { FullPageErrorMessage } from "../frame/FullPageErrorMessage.tsx";
import "./ModalContent.css";

/** The padding of a modal's content. */
export const ModalPadding = {
  Top: "top",
  Right: "right",
  Bottom: "bottom",
  Left: "left",
  Vertical: "vertical",
  Horizontal: "horizontal",
  All: "all",
  None: "none",
} as const;
/**
 * Made of the values, not the keys: a caller passes `"top"`, not `"Top"`.
 */
export type ModalPadding = (typeof ModalPadding)[keyof typeof ModalPadding];

interface ModalContentProps {
  padding?: ModalPadding;
  isFooterVisible?: boolean;
  children?: ReactNode;
}

const css = cssBlock("nm-modal-content");
const errorCss = cssBlock("nm-modal-content-error-message");

/** A modal's content. Offline it is replaced by a message. */
export const ModalContent = ({ padding, isFooterVisible, children }: ModalContentProps) => {
  // Read before the early return, though only the message needs it: React requires the same hooks
  // in the same order on every render.
  const { error } = useAppDisplayText().common;
  // Going offline unmounts the children, so what they keep in local state is gone when they
  // return.
  if (useIsOffline())
    return (
      <FullPageErrorMessage
        className={errorCss.block()}
        iconName="generic-error-message"
        title={error.title}
        description={error.message}
      />
    );
  return <div className={css.block({ padding, isFooterVisible })}>{children}</div>;
};
ModalContent.displayName = "ModalContent";
