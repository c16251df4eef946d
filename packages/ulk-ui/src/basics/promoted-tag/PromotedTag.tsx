/*
 * Draws a short label in a span whose class modifier tells where the label is aligned.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import "./PromotedTag.css";

/**
 * Each value is also the name of the class modifier, so renaming one changes the class that the
 * styles must match.
 */
export const PromotedTagAlignment = { Left: "Left", Right: "Right", Center: "Center" } as const;
export type PromotedTagAlignment = keyof typeof PromotedTagAlignment;

interface PromotedTagProps {
  label: string;
  alignment: PromotedTagAlignment;
  className?: string;
}

const css = cssBlock("wx-promoted-tag");

/** Marks a picture, for example of a film that can be booked early. */
export const PromotedTag = ({ label, alignment, className }: PromotedTagProps) => (
  <span className={css.block({ [alignment]: true }, className)}>
    <span className={css.element("label")}>{label}</span>
  </span>
);
PromotedTag.displayName = "PromotedTag";
