import { cssBlock } from "../../frame/cssBlock.ts";
import "./Icon.css";

export interface IconProps {
  /** Of a symbol in the app's sprite. */
  name: string;
  className?: string;
  viewBox?: string;
  preserveAspectRatio?: string;
  /** Width and height of the symbol inside; the css gives them otherwise. */
  size?: number;
  x?: number;
  y?: number;
}

const css = cssBlock("wx-icon");

/** Decoration: whoever draws it gives the words. */
export const Icon = ({ name, className, size, ...svg }: IconProps) => (
  <svg {...svg} className={css.block({ [name]: true }, className)} aria-hidden="true">
    <use href={`#wx-icon_${name}`} width={size} height={size} />
  </svg>
);
Icon.displayName = "Icon";
