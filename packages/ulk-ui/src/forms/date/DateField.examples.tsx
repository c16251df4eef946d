/*
 * Shows the date field empty and with an age error, which is passed in as `error` instead of
 * coming from something typed.
 */
import { useState } from "react";
import { DateField } from "./DateField.tsx";
import type { DateFieldProps } from "./DateField.tsx";

/**
 * A given `value` is only the first one. The state takes over from there, so its props have to
 * come after the spread ones.
 */
const DateOfBirth = (props: Omit<DateFieldProps, "displayText" | "dateFormat">) => {
  const [value, setValue] = useState(props.value ?? "");
  return (
    <DateField
      {...props}
      displayText={{
        label: "Date of birth",
        minAgeMessage: "You must be at least ${minAge} years old.",
      }}
      dateFormat="DD/MM/YYYY"
      value={value}
      onChangeValue={setValue}
    />
  );
};

export const dateFieldExamples = {
  Empty: <DateOfBirth id="birth" />,
  "Too young": (
    <DateOfBirth
      id="young-birth"
      value="2015-12-25"
      validationConfig={{ type: "Date", required: true, minAge: 16 }}
      error="MinAge"
    />
  ),
};
