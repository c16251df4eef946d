import { cssBlock } from "../../frame/cssBlock.ts";
import "./Icon.css";

interface IconProps {
  /** The icon's name in the app's sprite. */
  name: string;
  className?: string;
  viewBox?: string;
  preserveAspectRatio?: string;
  /** Width and height of the symbol; by default set in CSS. */
  size?: number;
  x?: number;
  y?: number;
}

const css = cssBlock("wx-icon");

/** Hidden from screen readers, so the component around it needs a label. */
export const Icon = ({ name, className, size, ...svg }: IconProps) => (
  <svg {...svg} className={css.block({ [name]: true }, className)} aria-hidden="true">
    <use href={`#wx-icon_${name}`} width={size} height={size} />
  </svg>
);
Icon.displayName = "Icon";
