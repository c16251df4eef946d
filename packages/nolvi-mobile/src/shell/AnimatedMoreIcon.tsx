import { cssBlock } from "ulk-ui/frame";
import "./AnimatedMoreIcon.css";

const css = cssBlock("nm-animated-more-icon");

/** Three lines, two of which form a cross while the menu is open. */
export const AnimatedMoreIcon = ({
  isOpen,
  className,
}: {
  isOpen: boolean;
  className?: string;
}) => (
  <svg viewBox="0 0 24 24" className={css.block({ isOpen }, className)} aria-hidden="true">
    {[6, 12, 18].map((height) => (
      <line key={height} x1="3" y1={height} x2="21" y2={height} className={css.element("line")} />
    ))}
  </svg>
);
