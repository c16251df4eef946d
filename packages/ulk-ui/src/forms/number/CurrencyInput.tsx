/*
 * Takes an amount of money as text and reports it as a number within the limits, or as "" when
 * empty. Each input event runs through the mask, is parsed, clamped and reported, while the typed
 * text is kept apart from the amount so that formatting does not disturb the typing. Leaving the
 * input drops that text, and the formatted amount appears. The currency in the configuration
 * decides the separators, the decimals and the side of the symbol.
 */
import { useMaskito } from "@maskito/react";
import { useCallback, useImperativeHandle, useMemo, useRef } from "react";
import type { InputEvent, Ref } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import type { FocusHandle } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig, useI18n } from "../../frame/useUlkContext.ts";
import type { CurrencyForms } from "../../texts/formatCurrency.ts";
import type { TextControlProps } from "../input/InputProps.ts";
import { InputMode, InputType } from "../input/InputType.ts";
import { amountMask, readAmount } from "./amountMask.ts";
import { truncateDecimals } from "./truncateDecimals.ts";
import { useTypedNumber } from "./useTypedNumber.ts";
import "../input/Input.css";
import "./CurrencyInput.css";

interface CurrencyInputProps extends Pick<
  TextControlProps<HTMLInputElement>,
  | "id"
  | "label"
  | "placeholder"
  | "style"
  | "disabled"
  | "className"
  | "ariaAttributes"
  | "helpTextId"
  | "onFocus"
  | "onBlur"
  | "children"
> {
  /** "" for an empty input. */
  value: number | "";
  min: number;
  /** No limit if 0. */
  max?: number;
  onChangeValue?: (value: number | "") => void;
  ref?: Ref<FocusHandle>;
}

const css = cssBlock("wx-currency-input");
const inputCss = cssBlock("wx-input");

/**
 * The order of the placeholders decides: "%s%v" gives SymbolFirst, "%v %s" gives ValueFirst. If
 * there are several forms, the positive one counts for all amounts.
 */
const currencyInputLayout = (format: string | CurrencyForms) => {
  const form = typeof format === "string" ? format : format.pos;
  return form.indexOf("s") < form.indexOf("v") ? "SymbolFirst" : "ValueFirst";
};

/**
 * Throws during render, so callers must pass a value that is already within the limits: 3 with a
 * minimum of 5 fails. An empty value passes, and so do equal limits.
 */
const assertRange = ({ value, min, max }: Pick<CurrencyInputProps, "value" | "min" | "max">) => {
  if (max && max < min)
    throw new RangeError(`The min value: ${min} must be lower than the max value: ${max}.`);
  if (value !== "" && value < min)
    throw new RangeError(`The value: ${value} must be greater than the min value: ${min}.`);
  if (value !== "" && max && value > max)
    throw new RangeError(`The value: ${value} must be lower than the max value: ${max}.`);
};

const clampAmount = (typed: number, { min, max }: CurrencyInputProps, decimalPrecision: number) => {
  // A lone "-" matches the mask but parses to NaN, which `Math.max` would pass on; it counts as
  // the minimum instead. With limits of 5 and 50, typing 0 gives 5 and typing 99 gives 50.
  const amount = Number.isNaN(typed)
    ? min
    : Math.max(truncateDecimals(typed, decimalPrecision), min);
  return max ? Math.min(amount, max) : amount;
};

/** An amount of money within the limits. */
export const CurrencyInput = (props: CurrencyInputProps) => {
  const { value, max, onChangeValue } = props;
  assertRange(props);
  const currency = useConfig().locale.currency;
  const { symbol, format, decimalPrecision } = currency;
  const i18n = useI18n();
  const input = useRef<HTMLInputElement>(null);
  // Memoized because a new options object in each render would make Maskito set up the mask again.
  const maskRef = useMaskito({ options: useMemo(() => amountMask(currency), [currency]) });
  // The element has two users, the mask and the focus handle, but an input takes only one ref. The
  // callback must be stable, as React calls a changed one with null and then with the element
  // again.
  const ref = useCallback(
    (element: HTMLInputElement | null) => {
      input.current = element;
      maskRef(element);
    },
    [maskRef],
  );
  // Exposes `focus` alone and not the element. The ref is read at the time of the call, so the
  // empty dependency list does not make it stale.
  useImperativeHandle(props.ref, () => ({ focus: () => input.current?.focus() }), []);
  // Only the number, as the symbol has its own element next to the input.
  const formatAmount = (amount: number | "") =>
    amount === "" ? "" : i18n.currency(amount, { format: "%v" });
  // The text may differ from `value` for a while: with a minimum of 5, typing "1" reports 5 but
  // leaves "1" visible, or "12" could never be typed.
  const typed = useTypedNumber(value, formatAmount);

  const change = ({ currentTarget }: InputEvent<HTMLInputElement>) => {
    const text = currentTarget.value;
    // An empty text must skip the parsing, since `Number("")` is 0 and would be raised to the
    // minimum.
    const number = text && readAmount(text);
    const amount = number === "" ? "" : clampAmount(number, props, decimalPrecision);
    // Gets the number as typed and the amount allowed, because they differ once a limit applies:
    // 99 and 50 with a maximum of 50.
    typed.set(text, number, amount);
    onChangeValue?.(amount);
  };
  return (
    <div className={css.block({ layout: currencyInputLayout(format) }, props.className)}>
      {props.children}
      <span className={css.element("wrapper", { style: props.style })}>
        <input
          {...props.ariaAttributes}
          ref={ref}
          id={props.id}
          // A number input drops the comma of "12,50" in an English browser.
          type={InputType.Text}
          inputMode={InputMode.Decimal}
          value={typed.text}
          placeholder={props.placeholder ?? (max ? formatAmount(max) : undefined)}
          disabled={props.disabled}
          aria-describedby={props.helpTextId}
          aria-label={props.label ? displayTextToString(props.label) : undefined}
          className={inputCss.block({ style: props.style }, css.element("input"))}
          // Not `onChange`, which misses corrections by the mask.
          onInput={change}
          onKeyDown={typed.showOnEnter}
          // Scrolling the page must not change the amount.
          onWheel={({ currentTarget }) => currentTarget.blur()}
          onFocus={props.onFocus}
          onBlur={(event) => {
            // Cleared before the caller's handler runs; from then on the formatted amount is
            // shown, "7.00" after typing "7".
            typed.clear();
            props.onBlur?.(event);
          }}
        />
        <span className={css.element("symbol")}>{symbol}</span>
      </span>
    </div>
  );
};
CurrencyInput.displayName = "CurrencyInput";
