/*
 * Sample elements of the radio group field, keyed by a title: its two looks, an error and the
 * disabled state. The field doesn't remember a selection itself, so `Choice` holds it in state and
 * passes it back at each change.
 */
import { useState } from "react";
import { RadioInputStyle } from "../../frame/vocabulary.ts";
import { RadioGroupField } from "./RadioGroupField.tsx";
import type { RadioGroupFieldProps } from "./RadioGroupField.tsx";

const rows = ["At the front", "In the middle", "At the back", "By the aisle"];
/**
 * The text serves as the value too, so a sample has to select a row by its exact text, such as "In
 * the middle".
 */
const rowOptions = rows.map((text) => ({ value: text, text }));
const tipOptions = ["0", "5", "10", "15"].map((value) => ({ value, text: `${value} %` }));

/**
 * The `value` prop is just the first selection. The state and its setter come after the spread, so
 * they win over what is passed in.
 */
const Choice = (props: RadioGroupFieldProps) => {
  const [value, setValue] = useState(props.value);
  return <RadioGroupField {...props} value={value} onChangeValue={setValue} />;
};

export const radioExamples = {
  "As radio buttons": (
    <Choice
      id="row"
      name="row"
      displayText={{ label: "Where do you like to sit?" }}
      options={rowOptions}
      value="In the middle"
    />
  ),
  "As buttons": (
    <Choice
      id="tip"
      name="tip"
      displayText={{ label: "Tip for the counter" }}
      options={tipOptions}
      radioStyle={RadioInputStyle.Button}
      value="5"
    />
  ),
  "Required, with an error": (
    <Choice
      id="required-row"
      name="required-row"
      displayText={{
        label: "Where do you like to sit?",
        requiredMessage: "Please choose a place.",
      }}
      options={rowOptions}
      error="Required"
    />
  ),
  Disabled: (
    <Choice
      id="closed-row"
      name="closed-row"
      displayText={{ label: "Where do you like to sit?" }}
      options={rowOptions}
      value="At the back"
      disabled
    />
  ),
};
