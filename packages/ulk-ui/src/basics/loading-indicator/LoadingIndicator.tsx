/*
 * Draws a spinner with an icon and an optional message, or a horizontal bar that is a single
 * element styled by CSS. Both stand in the same outer element, whose `status` role lets screen
 * readers announce it without interrupting.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { LoadingIndicatorType } from "../../frame/vocabulary.ts";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { Icon } from "../icon/Icon.tsx";
import "./LoadingIndicator.css";

/**
 * The type decides which other props are allowed: a spinner can't go without its icon, and a bar
 * takes none.
 */
type LoadingIndicatorProps = { className?: string } & (
  | { type: typeof LoadingIndicatorType.Spinner; iconName: string; message?: DisplayTextLabel }
  | { type: typeof LoadingIndicatorType.Horizontal }
);

const css = cssBlock("wx-loading-indicator");

const LoadingIndicatorContent = (props: LoadingIndicatorProps) => {
  if (props.type === LoadingIndicatorType.Horizontal)
    return <div className={css.element("foreground")} />;
  // The types rule this out, so it catches only values that got past them, which would otherwise
  // be drawn as a spinner.
  if (props.type !== LoadingIndicatorType.Spinner)
    throw new Error("Invalid loading indicator properties.");
  return (
    <>
      <Icon name={props.iconName} className={css.element("icon")} />
      <DisplayText label={props.message} className={css.element("message")} />
    </>
  );
};

export const LoadingIndicator = (props: LoadingIndicatorProps) => (
  <div className={css.block({ type: props.type }, props.className)} role="status">
    <LoadingIndicatorContent {...props} />
  </div>
);
LoadingIndicator.displayName = "LoadingIndicator";
