/*
 * Examples of the more specialised text inputs: dates, amounts, quantities, passwords and text
 * that can be cleared. The number inputs are wrapped in components with state, while the other
 * fields get a fixed value and no change handler.
 */
import { useState } from "react";
import { ClearableInputField } from "../clearable/ClearableInputField.tsx";
import { DateField } from "../date/DateField.tsx";
import { CurrencyInput } from "../number/CurrencyInput.tsx";
import { NumberInput, NumberInputType } from "../number/NumberInput.tsx";
import { CurrentPasswordField } from "../password/CurrentPasswordField.tsx";
import { PasswordField } from "../password/PasswordField.tsx";
import { defaultPasswordRules } from "../validation/defaultPasswordRules.ts";

/**
 * The state also admits an empty string, as the setter is passed directly as the change handler.
 * It starts at 12.5, within the limits of 0 and 50.
 */
const Amount = () => {
  const [amount, setAmount] = useState<number | "">(12.5);
  return <CurrencyInput label="Amount" value={amount} min={0} max={50} onChangeValue={setAmount} />;
};

/**
 * Used once for each type of number input. Every instance has its own state and starts at 1.
 */
const Quantity = ({ type }: { type: NumberInputType }) => {
  const [quantity, setQuantity] = useState(1);
  return <NumberInput label="Quantity" type={type} value={quantity} onChangeValue={setQuantity} />;
};

/**
 * Shared by both examples of a new password, so that they differ only in their id and error.
 */
const passwordConfig = {
  type: "Password",
  required: true,
  maxLength: 64,
  rules: defaultPasswordRules,
} as const;

/**
 * The keys describe the examples in words. In the refused one, "abcdefg1" has lowercase letters
 * and a digit but no capital, which fits its error "Uppercase letter".
 */
export const textInputExamples = {
  "A date": (
    <DateField
      id="date"
      displayText={{ label: "Date of birth" }}
      dateFormat="DD/MM/YYYY"
      value="1990-12-25"
    />
  ),
  "An amount": <Amount />,
  "A quantity": <Quantity type={NumberInputType.Spinner} />,
  "A quantity to type": <Quantity type={NumberInputType.Basic} />,
  "A quantity to choose": <Quantity type={NumberInputType.Dropdown} />,
  "The present password": (
    <CurrentPasswordField id="current" displayText={{ label: "Password" }} value="secret" />
  ),
  "A new password": (
    <PasswordField
      id="new"
      displayText={{ label: "New password" }}
      validationConfig={passwordConfig}
      value="abcdefg1"
    />
  ),
  "A new password that is refused": (
    <PasswordField
      id="refused"
      displayText={{ label: "New password" }}
      validationConfig={passwordConfig}
      value="abcdefg1"
      error="Uppercase letter"
    />
  ),
  "Text that can be emptied": (
    <ClearableInputField id="clearable" displayText={{ label: "Name" }} value="Mira" />
  ),
};
