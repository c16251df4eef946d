import { useMemo, useState } from "react";
import { now } from "ulk-domain/records";
import { useI18n } from "../../frame/useUlkContext.ts";
import { Input } from "../input/Input.tsx";
import type { InputProps } from "../input/InputProps.ts";
import { InputMode } from "../input/InputType.ts";
import { completeDateParts, takeIsoDate } from "./completeDateParts.ts";
import {
  formatTypedDate,
  parseTypedDate,
  toDatePattern,
  translateDatePattern,
} from "./datePattern.ts";

export interface DateInputProps extends Omit<InputProps, "value" | "mask" | "type"> {
  /** Such as "DD/MM/YYYY". */
  dateFormat: string;
  /** As yyyy-MM-dd, or empty. A typed text that is no date gives a value that fails the validation. */
  value?: string;
  minYear?: number;
  /** By default the current year. */
  maxYear?: number;
}

/** A date that is typed in. */
export const DateInput = (props: DateInputProps) => {
  const { dateFormat, value = "", minYear = 1900, maxYear, onChangeValue, ...control } = props;
  const { languageTag } = useI18n().getConfig();
  const pattern = toDatePattern(dateFormat);
  const mask = useMemo(
    () => ({
      mask: Array.from(pattern, (character) => (/[ymd]/.test(character) ? /\d/ : character)),
      preprocessors: [takeIsoDate(pattern), completeDateParts(pattern)],
    }),
    [pattern],
  );
  const [typed, setTyped] = useState({ text: formatTypedDate(value, pattern), value, pattern });
  // The form has changed the date or its format.
  if (typed.value !== value || typed.pattern !== pattern)
    setTyped({ text: formatTypedDate(value, pattern), value, pattern });

  const change = (text: string) => {
    const date = parseTypedDate(text, pattern, minYear, maxYear ?? new Date(now()).getFullYear());
    setTyped({ text, value: date, pattern });
    if (date !== value) onChangeValue?.(date);
  };
  return (
    <Input
      {...control}
      value={typed.text}
      onChangeValue={change}
      mask={mask}
      placeholder={translateDatePattern(pattern, languageTag)}
      inputMode={InputMode.Numeric}
    />
  );
};
DateInput.displayName = "DateInput";
