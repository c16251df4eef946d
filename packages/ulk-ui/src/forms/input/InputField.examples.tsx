/*
 * Examples of the one-line text field in its main states: empty, optional, with an error, with a
 * suggested address and disabled. Each is an element ready to be rendered, wrapped in a small
 * component that holds its value.
 */
import { useState } from "react";
import { InputField } from "./InputField.tsx";
import type { InputFieldProps } from "./InputField.tsx";
import { InputType } from "./InputType.ts";

/**
 * The field shows the value it is given, so with a fixed one typed text would not stay. The
 * example's value only starts the state.
 */
const Text = (props: InputFieldProps) => {
  const [value, setValue] = useState(props.value ?? "");
  return <InputField {...props} value={value} onChangeValue={setValue} />;
};

/**
 * As a constant, so that the type stays the literal "Text" and not any string.
 */
const text = { type: "Text", required: true } as const;

export const inputFieldExamples = {
  Empty: (
    <Text
      id="voucher"
      displayText={{ label: "Voucher", placeholder: "As printed below the code" }}
      validationConfig={text}
    />
  ),
  Optional: (
    <Text
      id="phone"
      displayText={{ label: "Mobile number" }}
      validationConfig={{ type: "Text", required: false }}
      type={InputType.Phone}
      value="0400 113 355"
    />
  ),
  "With an error": (
    <Text
      id="family-name"
      displayText={{ label: "Family name", requiredMessage: "Please enter your family name." }}
      validationConfig={text}
      error="Required"
    />
  ),
  "With a suggested address": (
    <Text
      id="email"
      displayText={{ label: "E-mail address" }}
      validationConfig={{ type: "Email", required: true }}
      type={InputType.Email}
      value="mira@gmial.com"
      error={{ error: "EmailSuggestion", value: "mira@gmail.com" }}
    />
  ),
  Disabled: (
    <Text
      id="member-number"
      displayText={{ label: "Member number" }}
      validationConfig={text}
      value="20 114 806"
      disabled
    />
  ),
};
