/*
 * Renders a native button from the props of `Button`. A click goes to `press`, which calls the
 * handler with a press event and decides whether the click bubbles. While loading, the button
 * takes clicks but drops them here; when just disabled, the browser blocks them. If both are set,
 * loading wins and the button keeps the focus.
 */
import { useImperativeHandle, useRef } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAssets } from "../../frame/useUlkContext.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { Icon } from "../icon/Icon.tsx";
import type { ButtonProps } from "./Button.tsx";
import { press } from "./press.ts";
import "./Button.css";

const css = cssBlock("wx-button");

/** The default button. */
export const ButtonUi = (props: ButtonProps) => {
  const { label, iconOnly, children, iconName, iconPosition, loading, disabled, onClick } = props;
  const { color = ButtonColor.Secondary, size = Size.Medium, type = "button" } = props;
  // Used unless the props name another loading icon.
  const { loadingIconName } = useAssets();
  const element = useRef<HTMLButtonElement>(null);
  // The caller's ref gets only `focus`, not the element. The element is looked up at each call, so
  // the handle never needs to be made again.
  useImperativeHandle(props.ref, () => ({ focus: () => element.current?.focus() }), []);

  return (
    <button
      ref={element}
      className={css.block({ color, size, loading, iconOnly }, props.className)}
      type={type}
      form={props.formId}
      tabIndex={props.tabIndex}
      // A disabled button would lose the focus, and Escape would no longer close its modal.
      disabled={disabled && !loading}
      aria-disabled={loading || undefined}
      aria-label={iconOnly ? label : undefined}
      aria-describedby={props.ariaDescribedBy}
      onClick={(event) => {
        // `aria-disabled` only tells screen readers about the state, so the click still arrives.
        // Without `preventDefault`, a submit button would send its form again while loading.
        if (loading) {
          event.preventDefault();
          // A surrounding row mustn't get the click either.
          event.stopPropagation();
        } else press(event, onClick);
      }}
    >
      <span className={css.element("content", { position: iconPosition })}>
        {iconName && (
          <Icon name={iconName} className={css.element("icon", { position: iconPosition })} />
        )}
        {!iconOnly && label && <span className={css.element("label")}>{label}</span>}
        {children}
        {loading && (
          <Icon
            name={props.loadingIconName ?? loadingIconName}
            className={css.element("loading-icon")}
          />
        )}
      </span>
    </button>
  );
};
ButtonUi.displayName = "ButtonUi";
