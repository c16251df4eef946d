/*
 * Offers the integers of a range as radio buttons and keeps the chosen one in its own state. That
 * state starts with the initial value, if it is within the range, and then changes only when the
 * user chooses. The radio group works with strings, so numbers are converted on the way in and
 * back on the way out.
 */
import { useEffect, useState } from "react";
import { RadioGroup } from "react-aria-components";
import { logger } from "ulk-domain/logger";
import { displayTextToString } from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { RatingInputRadio } from "./RatingInputRadio.tsx";
import type { RatingMode } from "./RatingInputRadio.tsx";
import "./Rating.css";

export interface RatingInputProps {
  mode: RatingMode;
  /** `minimum` and `maximum` are integers. */
  minimum: number;
  maximum: number;
  /** The meaning of the lowest and the highest value. */
  minimumLabel?: DisplayTextLabel;
  maximumLabel?: DisplayTextLabel;
  /** By default "Stacked", with the labels below the values. */
  labelPosition?: string;
  /** Later changes are ignored. */
  initialValue?: number;
  onChange?: (value: number) => void;
  /** For screen readers. */
  label?: DisplayTextLabel;
  disabled?: boolean;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
}

const css = cssBlock("wx-rating-input");

export const RatingInput = (props: RatingInputProps) => {
  const { mode, minimum, maximum, minimumLabel, maximumLabel, initialValue, label } = props;
  // Both ends belong to the range, hence the 1: from 1 to 5 the length is 5, and the indexes 0 to
  // 4 give the values 1 to 5.
  const values = Array.from({ length: maximum - minimum + 1 }, (_, index) => minimum + index);
  // Having no initial value is fine and gives no warning. A value between two integers, such as
  // 2.5, is as unknown as one outside of the range.
  const isInitialValueKnown = initialValue === undefined || values.includes(initialValue);
  // The state isn't reset when the range changes later.
  const [chosen, setChosen] = useState(isInitialValueKnown ? initialValue : undefined);

  // A text, because `values` is a new array at each render: as a dependency it would repeat the
  // warning each time.
  const options = values.join(", ");
  useEffect(() => {
    if (!isInitialValueKnown)
      logger.warn(`Initial value ${initialValue} is not within the range of options [${options}].`);
  }, [isInitialValueKnown, initialValue, options]);

  const choose = (value: string) => {
    setChosen(Number(value));
    props.onChange?.(Number(value));
  };
  const hasLabels = Boolean(minimumLabel || maximumLabel);
  // One of the two labels is enough for a position. Without labels a given position is ignored.
  const labelPosition = hasLabels ? (props.labelPosition ?? "Stacked") : undefined;
  // While nothing is chosen the group gets null, as undefined would make it uncontrolled. The
  // check is for undefined, so that a rating of 0 stays selected.
  return (
    <div className={css.block({ labelPosition })}>
      {minimumLabel && (
        <DisplayText label={minimumLabel} className={css.element("label", { minimum: true })} />
      )}
      <RadioGroup
        className={css.element("radio-group")}
        orientation="horizontal"
        aria-label={label ? displayTextToString(label) : undefined}
        isRequired={props.ariaAttributes?.["aria-required"] === true}
        validationBehavior="aria"
        isDisabled={props.disabled}
        value={chosen === undefined ? null : String(chosen)}
        onChange={choose}
      >
        {values.map((value) => (
          <RatingInputRadio
            key={value}
            mode={mode}
            value={value}
            maximum={maximum}
            chosen={chosen}
          />
        ))}
      </RadioGroup>
      {maximumLabel && (
        <DisplayText label={maximumLabel} className={css.element("label", { maximum: true })} />
      )}
    </div>
  );
};
RatingInput.displayName = "RatingInput";
