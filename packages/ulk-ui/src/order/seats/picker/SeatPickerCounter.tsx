/*
 * Shows how many of the required seats are chosen, as a fraction with a label, in the style that
 * the caller picks.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { Counter } from "../../../basics/counter/Counter.tsx";
import type { CounterStyle } from "../../../basics/counter/Counter.tsx";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";

interface SeatPickerCounterProps {
  selectedSeatCount: number;
  /**
   * SeatPicker renders the counter only for a number above 0, so the denominator isn't 0 there.
   */
  requiredSeatCount: number;
  label: DisplayTextLabel;
  style: CounterStyle;
}

const css = cssBlock("wx-seat-picker-counter");

export const SeatPickerCounter = (props: SeatPickerCounterProps) => (
  <div className={css.block()}>
    <Counter
      numerator={props.selectedSeatCount}
      denominator={props.requiredSeatCount}
      label={<DisplayText label={props.label} />}
      style={props.style}
    />
  </div>
);
SeatPickerCounter.displayName = "SeatPickerCounter";
