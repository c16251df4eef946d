/*
 * Draws a list of options as checkboxes inside one element with the role `group`. It keeps no
 * state: each check mark is looked up in `selectedOptions`, and all boxes share the same
 * `onChange`, so the caller has to work out the new selection from the event and pass it back in.
 */
import type { ChangeEvent, ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import { CheckboxInput } from "./CheckboxInput.tsx";

/**
 * The `value` is both the React key and what is looked up in `selectedOptions`, so it must be
 * unique within the group.
 */
interface CheckboxOption {
  value: string;
  text?: DisplayTextLabel;
  /** After the text. */
  children?: ReactNode;
  disabled?: boolean;
}

export interface CheckboxGroupProps {
  name?: string;
  options: readonly CheckboxOption[];
  /** Their values. */
  selectedOptions?: readonly string[];
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
  style?: HelpTextStyle;
  /**
   * Applies to options that leave out their own `disabled`. One with `disabled: false` stays
   * usable in a disabled group.
   */
  disabled?: boolean;
  className?: string;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
}

const css = cssBlock("wx-checkbox-group");

export const CheckboxGroup = (props: CheckboxGroupProps) => {
  const { options, selectedOptions = [] } = props;
  // `aria-required` isn't allowed on a group, only on controls.
  const { "aria-required": _required, ...ariaAttributes } = props.ariaAttributes ?? {};
  return (
    <div {...ariaAttributes} role="group" className={css.block({}, props.className)}>
      {options.map(({ value, text, children, disabled = props.disabled }) => (
        <CheckboxInput
          key={value}
          name={props.name}
          label={text}
          optionValue={value}
          value={selectedOptions.includes(value)}
          onChange={props.onChange}
          style={props.style}
          disabled={disabled}
        >
          {children}
        </CheckboxInput>
      ))}
    </div>
  );
};
CheckboxGroup.displayName = "CheckboxGroup";
