/*
 * Draws the modal's footer around its children, or nothing if there are none, so that no empty bar
 * is left below the body.
 */
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";

interface ModalFooterProps {
  /** A CSS modifier. */
  layout?: string;
  children?: ReactNode;
}

const css = cssBlock("wx-modal-footer");

export const ModalFooter = ({ layout, children }: ModalFooterProps) =>
  children ? (
    <footer className={css.block({ layout })}>
      <div className={css.element("content")}>{children}</div>
    </footer>
  ) : null;
ModalFooter.displayName = "ModalFooter";
