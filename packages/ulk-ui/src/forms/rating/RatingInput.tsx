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
  /** Whole numbers: each from the minimum to the maximum can be chosen. */
  minimum: number;
  maximum: number;
  /** What the worst and the best mean. */
  minimumLabel?: DisplayTextLabel;
  maximumLabel?: DisplayTextLabel;
  /** Stacked unless given: the labels stand under the ends of the row. */
  labelPosition?: string;
  /** Chosen at first; a later change of it moves nothing. */
  initialValue?: number;
  onChange?: (value: number) => void;
  /** What is rated, read out before the values. */
  label?: DisplayTextLabel;
  disabled?: boolean;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
}

const css = cssBlock("wx-rating-input");

export const RatingInput = (props: RatingInputProps) => {
  const { mode, minimum, maximum, minimumLabel, maximumLabel, initialValue, label } = props;
  const values = Array.from({ length: maximum - minimum + 1 }, (_, index) => minimum + index);
  const isInitialValueKnown = initialValue === undefined || values.includes(initialValue);
  const [chosen, setChosen] = useState(isInitialValueKnown ? initialValue : undefined);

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
  const labelPosition = hasLabels ? (props.labelPosition ?? "Stacked") : undefined;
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
