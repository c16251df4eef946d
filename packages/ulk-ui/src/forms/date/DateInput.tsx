import { useMemo, useState } from "react";
import { now } from "ulk-domain/records";
import { Input } from "../input/Input.tsx";
import type { InputProps } from "../input/Input.tsx";
import { InputMode } from "../input/InputType.ts";
import { completeDateParts, takeIsoDate } from "./completeDateParts.ts";
import { readTypedDate, toDatePattern, writeTypedDate } from "./datePattern.ts";

export interface DateInputProps extends Omit<InputProps, "value" | "mask" | "type"> {
  /** How it is typed and shown, such as "DD/MM/YYYY". */
  dateFormat: string;
  /** As yyyy-MM-dd, or empty. */
  value?: string;
  minYear?: number;
  /** The present one unless given. */
  maxYear?: number;
}

/** A date by its figures. It has a value once they are a whole date. */
export const DateInput = (props: DateInputProps) => {
  const { dateFormat, value = "", minYear = 1900, maxYear, onChangeValue, ...control } = props;
  const pattern = toDatePattern(dateFormat);
  const mask = useMemo(
    () => ({
      mask: Array.from(pattern, (sign) => (/[ymd]/.test(sign) ? /\d/ : sign)),
      preprocessors: [takeIsoDate(pattern), completeDateParts(pattern)],
    }),
    [pattern],
  );
  const [typed, setTyped] = useState({ text: writeTypedDate(value, pattern), value, pattern });
  // The form has another date, or another way to write it.
  if (typed.value !== value || typed.pattern !== pattern)
    setTyped({ text: writeTypedDate(value, pattern), value, pattern });

  const change = (text: string) => {
    const date = readTypedDate(text, pattern, minYear, maxYear ?? new Date(now()).getFullYear());
    setTyped({ text, value: date, pattern });
    if (date !== value) onChangeValue?.(date);
  };
  return (
    <Input
      {...control}
      value={typed.text}
      onChangeValue={change}
      mask={mask}
      placeholder={pattern}
      inputMode={InputMode.Numeric}
    />
  );
};
DateInput.displayName = "DateInput";
