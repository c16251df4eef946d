/*
 * Collects examples of a single checkbox and of a group under their titles. Two small wrappers
 * keep the value in state, because the fields take it from their props and only report changes.
 */
import { useState } from "react";
import { CheckboxField } from "./CheckboxField.tsx";
import type { CheckboxFieldProps } from "./CheckboxField.tsx";
import { CheckboxGroupField } from "./CheckboxGroupField.tsx";

/**
 * The given value is just the start. The state stands after the spread, or the original value
 * would win and the tick would never show.
 */
const Tick = (props: CheckboxFieldProps) => {
  const [value, setValue] = useState(props.value);
  return <CheckboxField {...props} value={value} onChangeValue={setValue} />;
};

/**
 * The text is also the value, so "Drama" in the selection below matches an option.
 */
const genres = ["Drama", "Comedy", "Documentary", "Science fiction", "Thriller"].map((text) => ({
  value: text,
  text,
}));

const Genres = () => {
  // Replaced by the whole new selection on each change, not by the one option that was clicked.
  const [selected, setSelected] = useState<readonly string[]>(["Drama"]);
  return (
    <CheckboxGroupField
      id="genres"
      name="genres"
      displayText={{ label: "Select your favourite genres", subText: "Maximum 3" }}
      validationConfig={{ type: "Checkbox", required: false, maxSelections: 3 }}
      options={genres}
      selectedOptions={selected}
      onChangeValue={setSelected}
    />
  );
};

/**
 * The error of the required example is a fixed prop, so its message stays when the box is ticked.
 */
export const checkboxExamples = {
  "A group": <Genres />,
  Optional: (
    <Tick
      id="newsletter"
      name="newsletter"
      displayText={{ label: "Send me the programme every Wednesday" }}
      validationConfig={{ type: "Checkbox", required: false }}
      value
    />
  ),
  "Required, with an error": (
    <Tick
      id="terms"
      name="terms"
      displayText={{
        label: ["I agree to the ", { text: "terms and conditions", href: "#terms" }],
        requiredMessage: "Please agree to the terms and conditions to continue.",
      }}
      validationConfig={{ type: "Checkbox", required: true }}
      error="Required"
    />
  ),
  Disabled: (
    <Tick id="closed" name="closed" displayText={{ label: "Remember me" }} value disabled />
  ),
};
