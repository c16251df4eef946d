/*
 * Renders its children in the element the caller chooses, with a class that hides them from view.
 */
import type { ElementType, ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./VisuallyHidden.css";

const css = cssBlock("wx-visually-hidden");

/** Only for screen readers. */
export const VisuallyHidden = ({ as: As, children }: { as: ElementType; children?: ReactNode }) => (
  <As className={css.block()}>{children}</As>
);
VisuallyHidden.displayName = "VisuallyHidden";
