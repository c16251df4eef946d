/*
 * Draws one radio input with its mark, its text and any children. They share one `label` element,
 * so a click on any of them selects the option. The selection comes from the props, and only the
 * focus is kept in state. Both are passed to the mark as class modifiers.
 */
import { useState } from "react";
import type { ChangeEvent, ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HelpTextStyle, RadioInputSize, RadioInputStyle } from "../../frame/vocabulary.ts";
import "../field/choice.css";
import "./Radio.css";

interface RadioInputProps {
  id?: string;
  className?: string;
  label?: DisplayTextLabel;
  labelClassName?: string;
  /** Shared by the inputs of a group. */
  name?: string;
  /** The value of the option. */
  optionValue: string;
  /** Whether it is selected. */
  value?: boolean;
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
  /**
   * Called after `onChange`. Browsers fire the change event at the input that gets selected, not
   * at the one that loses the selection, so an owner doesn't hear of the latter here.
   */
  onChangeValue?: (isSelected: boolean) => void;
  style?: HelpTextStyle;
  /** By default a round mark next to the label. */
  radioStyle?: RadioInputStyle;
  size?: RadioInputSize;
  disabled?: boolean;
  /** By default a dot. */
  selectedIconName?: string;
  /** After the label, and clickable too. */
  children?: ReactNode;
}

const css = cssBlock("wx-radio-input");
const dot = "bullet-point";

export const RadioInput = (props: RadioInputProps) => {
  // A missing value becomes false, as React would treat the input as uncontrolled if `checked`
  // were undefined.
  const { value = false, disabled, style, radioStyle, size, onChange, onChangeValue } = props;
  const [focused, setFocused] = useState(false);
  // An empty name gives the dot as well. Passing the name of the dot itself doesn't count as a
  // custom icon below.
  const iconName = props.selectedIconName || dot;
  return (
    <div
      id={props.id}
      className={css.block({ disabled, checked: value, style, radioStyle }, props.className)}
    >
      <label className={css.element("label", { disabled }, props.labelClassName)}>
        <input
          type="radio"
          className={css.element("input")}
          name={props.name}
          value={props.optionValue}
          checked={value}
          disabled={disabled}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onChange={(event) => {
            // The input is controlled, so React puts the old selection back unless the owner
            // answers with a new `value`.
            onChange?.(event);
            onChangeValue?.(event.currentTarget.checked);
          }}
        />
        <span className={css.element("button", { focused, checked: value, size })}>
          <Icon
            name={iconName}
            className={css.element("icon", { customIcon: iconName !== dot, size })}
          />
        </span>
        <DisplayText label={props.label} />
        {props.children}
      </label>
    </div>
  );
};
RadioInput.displayName = "RadioInput";
