/*
 * Draws a checkbox as a native input followed by a span that shows its focus and its check icon.
 * The check mark follows `value` alone: a click is only reported through the callbacks, and the
 * box stays as it was until the caller passes a new `value`. The focus is the only state kept
 * here.
 */
import { useState } from "react";
import type { ChangeEvent, ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import "../field/choice.css";
import "./Checkbox.css";

interface CheckboxInputProps {
  id?: string;
  name?: string;
  label?: DisplayTextLabel;
  /** Whether it is checked. */
  value?: boolean;
  /** The value of the option. */
  optionValue?: string;
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
  /**
   * Called after `onChange`, for callers that need the new state but not the event.
   */
  onChangeValue?: (isChecked: boolean) => void;
  style?: HelpTextStyle;
  disabled?: boolean;
  className?: string;
  helpTextId?: string;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
  /** After the label, and clickable too. */
  children?: ReactNode;
}

const css = cssBlock("wx-checkbox-input");

export const CheckboxInput = (props: CheckboxInputProps) => {
  // The default keeps the input controlled. With an undefined `checked`, React would let the box
  // toggle by itself.
  const { value = false, style, disabled, onChange, onChangeValue } = props;
  // The span that shows the focus is not the element that has it, so the input's focus and blur
  // events are recorded for it.
  const [focused, setFocused] = useState(false);
  return (
    <div className={css.block({ style, disabled }, props.className)}>
      <label className={css.element("label", { disabled })}>
        <input
          {...props.ariaAttributes}
          type="checkbox"
          id={props.id}
          className={css.element("input")}
          name={props.name}
          value={props.optionValue}
          checked={value}
          disabled={disabled}
          aria-describedby={props.helpTextId}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onChange={(event) => {
            onChange?.(event);
            // In the event, `checked` is already the state that the click asks for, while `value`
            // is still the old one.
            onChangeValue?.(event.currentTarget.checked);
          }}
        />
        <span className={css.element("button", { focused, checked: value })}>
          {value && <Icon name="check" />}
        </span>
        <DisplayText label={props.label} />
        {props.children}
      </label>
    </div>
  );
};
CheckboxInput.displayName = "CheckboxInput";
