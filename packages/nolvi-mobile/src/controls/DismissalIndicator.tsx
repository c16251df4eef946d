import { cssBlock } from "ulk-ui/frame";
import "./DismissalIndicator.css";

interface DismissalIndicatorProps {
  label: string;
  onDismissed?: () => void;
  className?: string;
}

const css = cssBlock("nm-dismissal-indicator");

/** Looks like the handle for swiping a modal away, and closes it for those who can't swipe. */
export const DismissalIndicator = ({ label, onDismissed, className }: DismissalIndicatorProps) => (
  <button
    type="button"
    className={css.block({}, className)}
    aria-label={label}
    onClick={() => onDismissed?.()}
  />
);
DismissalIndicator.displayName = "DismissalIndicator";
