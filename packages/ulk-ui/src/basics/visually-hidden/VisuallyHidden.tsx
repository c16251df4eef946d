import type { ElementType, ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./VisuallyHidden.css";

const css = cssBlock("wx-visually-hidden");

/** For those who listen to the page. */
export const VisuallyHidden = ({ as: As, children }: { as: ElementType; children?: ReactNode }) => (
  <As className={css.block()}>{children}</As>
);
VisuallyHidden.displayName = "VisuallyHidden";
