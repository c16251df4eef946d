/*
 * Wraps `Input` and follows its focus to decide whether the clear button is drawn. The text stays
 * with the caller: the button asks for an empty one through `onChangeValue`, and disappears once
 * `value` is empty.
 */
import { useState } from "react";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { Input } from "../input/Input.tsx";
import type { InputProps } from "../input/InputProps.ts";

const css = cssBlock("wx-clearable-input");

/** A text input with a button to clear it while it has the focus. */
export const ClearableInput = ({ className, ...input }: InputProps) => {
  const { accessibilityText, assets } = useUlkContext();
  // The button exists only while this is true. If pressing the mouse on it took the focus away, it
  // would be removed before its click could arrive.
  const [isFocused, setIsFocused] = useState(false);
  return (
    <div className={css.block({}, className)}>
      <Input
        {...input}
        onFocus={(event) => {
          // This handler replaces the one from the spread props, so it has to call that one
          // itself.
          setIsFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          input.onBlur?.(event);
        }}
      />
      {isFocused && Boolean(input.value) && (
        <button
          type="button"
          tabIndex={-1}
          className={css.element("clear-button")}
          aria-label={accessibilityText.clearFormInputButtonAriaLabel}
          // The input keeps the focus.
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => input.onChangeValue?.("")}
        >
          <Icon name={assets.clearIconName} />
        </button>
      )}
    </div>
  );
};
ClearableInput.displayName = "ClearableInput";
