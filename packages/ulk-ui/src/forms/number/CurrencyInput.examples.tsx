/*
 * Shows the amount input inside a field: empty, filled and with an error. The amount is kept in
 * state, so that the examples can be typed into.
 */
import { useState } from "react";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import { Field } from "../field/Field.tsx";
import type { FieldProps } from "../field/Field.tsx";
import { CurrencyInput } from "./CurrencyInput.tsx";

const Amount = ({ first = "", ...field }: FieldProps & { first?: number | "" }) => {
  // `first` counts for the first render only. If it is "", the input shows its maximum of 150 as
  // the placeholder.
  const [amount, setAmount] = useState(first);
  return (
    <Field {...field}>
      <CurrencyInput value={amount} min={0} max={150} onChangeValue={setAmount} />
    </Field>
  );
};

export const currencyInputExamples = {
  "Empty, with the maximum as placeholder": <Amount id="credit" label="Credit for the gift card" />,
  "An amount": <Amount id="tip" label="Tip" first={12.5} />,
  "With an error": (
    <Amount
      id="missing-credit"
      label="Credit for the gift card"
      helpText="Please enter an amount."
      style={HelpTextStyle.Error}
    />
  ),
};
