/*
 * Draws options as native radio inputs inside an element with the role of a radio group. The
 * selected value belongs to the owner: the group compares it with the value of each option, passes
 * the result down as a boolean and hands the change event up as it is.
 */
import { useId } from "react";
import type { ChangeEvent, ReactNode } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { RadioInputStyle } from "../../frame/vocabulary.ts";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import { RadioInput } from "./RadioInput.tsx";

interface RadioOption {
  /**
   * Has to be unique within the group, as it is the React key and decides which option is
   * selected.
   */
  value: string;
  text?: DisplayTextLabel;
  /** After the text. */
  children?: ReactNode;
}

export interface RadioGroupProps {
  name?: string;
  /** For screen readers. */
  label?: DisplayTextLabel;
  options: readonly RadioOption[];
  /** The value of the selected option. */
  value?: string;
  /**
   * The `currentTarget.value` of the event is the value of the newly selected option.
   */
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
  style?: HelpTextStyle;
  /** By default `Radio`. */
  radioStyle?: RadioInputStyle;
  disabled?: boolean;
  className?: string;
  /**
   * These are spread first, so they can't replace the role. An `aria-label` among them is lost
   * even if the group has no label.
   */
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
}

const css = cssBlock("wx-radio-group");

export const RadioGroup = (props: RadioGroupProps) => {
  const { label, options, value, radioStyle = RadioInputStyle.Radio } = props;
  // Without a common name the inputs form no group, and arrow keys don't work.
  const generatedName = useId();
  const { name = generatedName } = props;
  // If `value` is missing or matches no option, nothing is selected.
  return (
    <div
      {...props.ariaAttributes}
      role="radiogroup"
      aria-label={label ? displayTextToString(label) : undefined}
      className={css.block({ radioStyle }, props.className)}
    >
      {options.map((option) => (
        <RadioInput
          key={option.value}
          name={name}
          label={option.text}
          optionValue={option.value}
          value={option.value === value}
          onChange={props.onChange}
          style={props.style}
          radioStyle={radioStyle}
          disabled={props.disabled}
        >
          {option.children}
        </RadioInput>
      ))}
    </div>
  );
};
RadioGroup.displayName = "RadioGroup";
