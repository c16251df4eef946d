/*
 * Shows the clearable field with its text held in state, so that typing and clearing have an
 * effect.
 */
import { useState } from "react";
import { ClearableInputField } from "./ClearableInputField.tsx";

const Name = () => {
  const [name, setName] = useState("Mira");
  return (
    <ClearableInputField
      id="name-on-ticket"
      displayText={{ label: "Name on the ticket" }}
      value={name}
      onChangeValue={setName}
    />
  );
};

export const clearableInputFieldExamples = { "With a button to clear it": <Name /> };
