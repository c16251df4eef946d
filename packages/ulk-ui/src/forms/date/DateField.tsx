/*
 * Connects the date input to a field, with `useTextField` splitting the props between the `Field`
 * and the `DateInput` inside it.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { useTextField } from "../field/useTextField.ts";
import { DateInput } from "./DateInput.tsx";
import type { DateInputProps } from "./DateInput.tsx";

/**
 * The string is not always a date: an incomplete or impossible one arrives as "?" and the typed
 * text, so it has to be validated before use.
 */
export type DateFieldProps = FieldControlProps<string> &
  Pick<DateInputProps, "dateFormat" | "minYear" | "maxYear" | "autoCompleteType">;

const css = cssBlock("wx-date-field");

export const DateField = (props: DateFieldProps) => {
  const { fieldProps, inputProps } = useTextField(props, css);
  return (
    <Field {...fieldProps}>
      <DateInput {...inputProps} />
    </Field>
  );
};
DateField.displayName = "DateField";
