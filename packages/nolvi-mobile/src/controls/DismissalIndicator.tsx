/*
 * Draws a button that has no text of its own, so `label` serves as its accessible name, and a
 * press does nothing when `onDismissed` is missing.
 */
import { cssBlock } from "ulk-ui/frame";
import "./DismissalIndicator.css";

interface DismissalIndicatorProps {
  label: string;
  onDismissed?: () => void;
  className?: string;
}

const css = cssBlock("nm-dismissal-indicator");

/** The cross that closes a modal. */
export const DismissalIndicator = ({ label, onDismissed, className }: DismissalIndicatorProps) => (
  <button
    type="button"
    className={css.block({}, className)}
    aria-label={label}
    onClick={() => onDismissed?.()}
  />
);
DismissalIndicator.displayName = "DismissalIndicator";
