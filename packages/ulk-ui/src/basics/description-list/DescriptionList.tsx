/*
 * Wraps its items in a `dl` element, which gives their `dt` and `dd` elements the meaning of terms
 * and descriptions.
 */
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";

const css = cssBlock("wx-description-list");

interface DescriptionListProps {
  className?: string;
  /** `DescriptionListItem`s. */
  children?: ReactNode;
}

export const DescriptionList = ({ className, children }: DescriptionListProps) => (
  <dl className={css.block({}, className)}>{children}</dl>
);
DescriptionList.displayName = "DescriptionList";
