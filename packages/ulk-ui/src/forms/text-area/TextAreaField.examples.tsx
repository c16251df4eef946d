/*
 * Shows the text area field empty and with a text over its limit. A small wrapper keeps the text
 * in state, as the field only reports edits and takes its text from `value`.
 */
import { useState } from "react";
import { TextAreaField } from "./TextAreaField.tsx";
import type { TextAreaFieldProps } from "./TextAreaField.tsx";

const Text = (props: TextAreaFieldProps) => {
  const [value, setValue] = useState(props.value ?? "");
  return <TextAreaField {...props} value={value} onChangeValue={setValue} />;
};

const displayText = {
  label: "What did you think of the film?",
  placeholder: "No spoilers, please",
  lengthMessage: "At most ${maxLength} letters.",
};

/**
 * The error of the long text is passed in, not computed here: it has 63 characters, and its config
 * allows 40.
 */
export const textAreaFieldExamples = {
  Empty: <Text id="review" displayText={displayText} />,
  "Too long": (
    <Text
      id="long-review"
      displayText={displayText}
      validationConfig={{ type: "Text", required: true, maxLength: 40 }}
      value="Two hours in a lighthouse, and I would have stayed for a third."
      error="Length"
    />
  ),
};
