/*
 * Draws an empty box with the block class and stylesheet of the default button, so both share
 * their styles.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import type { Size } from "../../frame/vocabulary.ts";
import "./Button.css";

const css = cssBlock("wx-button");

export const ButtonSkeleton = ({ size, className }: { size?: Size; className?: string }) => (
  <div className={css.block({ skeleton: true, size }, className)} />
);
ButtonSkeleton.displayName = "ButtonSkeleton";
