/*
 * Renders the backdrop as a button labelled for closing, so that it can also be reached by
 * keyboard and screen readers, unless it is disabled.
 */
import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import type { BackdropConfig } from "../context/BackdropContext.ts";
import "./Backdrop.css";

const css = cssBlock("nm-backdrop");

export const Backdrop = (props: BackdropConfig) => {
  const { show, color, isDisabled, isBelowFooter, onClick } = props;
  const { button } = useSharedLanguageText().components;
  // Stays below the language hook, as React needs the same hooks in every render.
  if (!show) return null;
  return (
    <button
      type="button"
      className={css.block({ color, isDisabled, isBelowFooter })}
      aria-label={button.closeLabel}
      aria-disabled={isDisabled}
      tabIndex={isDisabled ? -1 : undefined}
      onClick={onClick}
    />
  );
};
Backdrop.displayName = "Backdrop";
