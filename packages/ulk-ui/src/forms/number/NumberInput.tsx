/*
 * Lets the guest pick a quantity by typing, with keys, with buttons or from a list. The caller
 * owns the value: each way in computes a number, clamps it to the limits and reports it, and the
 * new value comes back as a prop. Typed text is held separately, because it may be empty or out of
 * range for a moment. Buttons, keys and the list discard that text, whereas typing records it.
 */
import { useEffect } from "react";
import type { ChangeEvent, KeyboardEvent } from "react";
import { logger } from "ulk-domain/logger";
import { displayTextToString } from "ulk-domain/notifications";
import { Button } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAccessibilityText } from "../../frame/useUlkContext.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { Dropdown } from "../dropdown/Dropdown.tsx";
import type { TextControlProps } from "../input/InputProps.ts";
import { InputMode } from "../input/InputType.ts";
import { useTypedNumber } from "./useTypedNumber.ts";
import "../input/Input.css";
import "./NumberInput.css";

/**
 * Value and type share the name, so callers can write `NumberInputType.Basic` or the plain string
 * "Basic".
 */
export const NumberInputType = {
  Spinner: "Spinner",
  Basic: "Basic",
  Dropdown: "Dropdown",
} as const;
export type NumberInputType = keyof typeof NumberInputType;

const numberInputDefaults = {
  min: 0,
  max: 10,
  step: 1,
  type: NumberInputType.Spinner as NumberInputType,
  icons: {
    plusButtonIconName: "plus-circle",
    minusButtonIconName: "minus-circle",
    dropdownButtonIconName: "chevron-down",
  },
};

type NumberInputSettings = typeof numberInputDefaults;

interface NumberInputProps
  extends
    Partial<Omit<NumberInputSettings, "icons">>,
    Pick<
      TextControlProps<HTMLInputElement>,
      "id" | "name" | "disabled" | "label" | "helpTextId" | "style" | "className" | "ariaAttributes"
    > {
  value?: number;
  icons?: Partial<NumberInputSettings["icons"]>;
  /** What is counted, to tell the buttons of several inputs apart. */
  itemName?: string;
  onChangeValue?: (value: number) => void;
}

/**
 * Compared with `max - min`, not with the number of options: 0 to 100 is still a list, but 0 to
 * 150 is not, even in steps of 50.
 */
const maximumOptionCount = 100;

const defaults = numberInputDefaults;
const css = cssBlock("wx-number-input");
const inputCss = cssBlock("wx-input");

/**
 * Runs in each render, before anything is drawn. The loops and divisions below rely on a positive
 * step.
 */
const assertRange = (value: number, min: number, max: number, step: number) => {
  if (max < min)
    throw new RangeError(`The min value: ${min} must be lower than the max value: ${max}`);
  if (step <= 0) throw new RangeError("The step value must be greater than 0");
  if (value < min || value > max)
    throw new RangeError(
      `The value: ${value} must be within the min and max range of ${min} & ${max} respectively.`,
    );
};

/** Three steps of 0.1 are 0.3, not 0.30000000000000004. */
const roundOff = (value: number) => Number(value.toPrecision(12));

/**
 * Rounds twice, for the count and for each value. From 0 to 0.3 in steps of 0.1 the division gives
 * 2.9999999999999996, which would lose the last option; rounded to 3 it yields 0, 0.1, 0.2 and
 * 0.3. A maximum between two steps is left out: 0 to 10 in steps of 3 ends at 9.
 */
const listOptions = (min: number, max: number, step: number) =>
  Array.from({ length: Math.floor(roundOff((max - min) / step)) + 1 }, (_, index) => {
    const text = String(roundOff(min + index * step));
    return { value: text, text };
  });

/** A quantity, such as the number of tickets. */
export const NumberInput = (props: NumberInputProps) => {
  // A missing value counts as 0 and is checked like any other, so a minimum of 1 requires the
  // caller to pass a value.
  const { value = 0, disabled, label, itemName, helpTextId, className, onChangeValue } = props;
  const { min = defaults.min, max = defaults.max, step = defaults.step } = props;
  const icons = { ...defaults.icons, ...props.icons };
  const { decreaseQuantityButtonAriaLabel, increaseQuantityButtonAriaLabel } =
    useAccessibilityText();
  const nameButton = (action: string) => (itemName ? `${action}, ${itemName}` : action);
  assertRange(value, min, max, step);

  const isListTooLong = props.type === NumberInputType.Dropdown && max - min > maximumOptionCount;
  const type = isListTooLong ? NumberInputType.Basic : (props.type ?? defaults.type);
  // In an effect with this dependency, the warning comes once when the list becomes too long, and
  // not again with every keystroke.
  useEffect(() => {
    if (isListTooLong)
      logger.warn("Min and max outside safe range for dropdown. Defaulting to basic.");
  }, [isListTooLong]);

  const typed = useTypedNumber(value);
  // Both are needed: starting at 0.5, steps of 1 give 1.5, so fractions must be allowed there.
  const isInteger = Number.isInteger(min) && Number.isInteger(step);
  // An emptied input has NaN as its number, which is reported as the minimum.
  const clamp = (number: number) =>
    Math.min(Math.max(Number.isNaN(number) ? min : number, min), max);
  // For changes other than typing. The text has to go first, or the input could keep showing it
  // instead of the new value.
  const set = (number: number) => {
    typed.clear();
    onChangeValue?.(clamp(number));
  };
  // Counts from the value and not from the visible text. 0.2 plus 0.1 is rounded to 0.3, and a
  // step past a limit ends at the limit: from 9 in steps of 3 with a maximum of 10 it gives 10.
  const move = (count: number) => set(roundOff(value + count * step));
  const change = ({ currentTarget }: ChangeEvent<HTMLInputElement>) => {
    const number = currentTarget.valueAsNumber;
    // With whole steps 1.5 becomes 1. NaN survives `Math.trunc` and is then replaced by `clamp`.
    const allowed = clamp(isInteger ? Math.trunc(number) : number);
    typed.set(currentTarget.value, number, allowed);
    onChangeValue?.(allowed);
  };
  const handleKeyDown = (event: KeyboardEvent) => {
    typed.showOnEnter(event);
    // "=" and "_" share their keys with "+" and "-" on many keyboards, so Shift makes no
    // difference.
    const isMore = ["+", "=", "ArrowUp"].includes(event.key);
    if (!isMore && !["-", "_", "ArrowDown"].includes(event.key)) return;
    // Otherwise the browser would act on the key as well, by stepping the input itself or by
    // inserting the character.
    event.preventDefault();
    event.stopPropagation();
    move(isMore ? 1 : -1);
  };

  // No hook may follow this return, as the type can change between renders.
  if (type === NumberInputType.Dropdown)
    return (
      <div className={css.block({ type }, className)}>
        <Dropdown
          id={props.id}
          value={String(value)}
          options={listOptions(min, max, step)}
          buttonIconName={icons.dropdownButtonIconName}
          disabled={disabled}
          helpTextId={helpTextId}
          label={label}
          onChangeValue={(chosen) => set(Number(chosen))}
        />
      </div>
    );
  const isSpinner = type === NumberInputType.Spinner;
  return (
    <div className={css.block({ type }, className)}>
      {isSpinner && (
        <Button
          className={css.element("button", { minus: true })}
          color={ButtonColor.Tertiary}
          iconOnly
          iconName={icons.minusButtonIconName}
          label={nameButton(decreaseQuantityButtonAriaLabel)}
          disabled={disabled || value === min}
          tabIndex={-1}
          onClick={() => move(-1)}
        />
      )}
      <input
        {...props.ariaAttributes}
        id={props.id}
        name={props.name}
        type="number"
        inputMode={InputMode.Decimal}
        value={typed.text}
        min={min}
        max={max}
        step={step}
        disabled={disabled}
        aria-describedby={helpTextId}
        aria-label={label ? displayTextToString(label) : undefined}
        className={inputCss.block({ style: props.style }, css.element("input"))}
        onChange={change}
        onBlur={typed.clear}
        onKeyDown={handleKeyDown}
      />
      {isSpinner && (
        <Button
          className={css.element("button", { plus: true })}
          color={ButtonColor.Tertiary}
          iconOnly
          iconName={icons.plusButtonIconName}
          label={nameButton(increaseQuantityButtonAriaLabel)}
          disabled={disabled || value === max}
          tabIndex={-1}
          onClick={() => move(1)}
        />
      )}
    </div>
  );
};
NumberInput.displayName = "NumberInput";
