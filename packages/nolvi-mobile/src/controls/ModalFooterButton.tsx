/*
 * Draws the app's button with the defaults of a modal's main action. Props come after those
 * defaults and win, but the caller's class name goes through the css block instead of replacing
 * it.
 */
import { cssBlock } from "ulk-ui/frame";
import { MobileButton } from "./MobileButton.tsx";
import type { MobileButtonProps } from "./MobileButton.tsx";

const css = cssBlock("nm-modal-footer-button");

/** The main action of a modal. */
export const ModalFooterButton = (props: MobileButtonProps) => (
  <MobileButton
    color="Primary"
    expand="block"
    {...props}
    className={css.block({}, props.className)}
  />
);
ModalFooterButton.displayName = "ModalFooterButton";
