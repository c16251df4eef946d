/*
 * Shows the number input in its three types, at its maximum and disabled, each with a count in
 * state.
 */
import { useState } from "react";
import type { ComponentProps } from "react";
import { NumberInput, NumberInputType } from "./NumberInput.tsx";

const Tickets = (props: ComponentProps<typeof NumberInput>) => {
  const [count, setCount] = useState(props.value);
  // The order matters: an example may replace the label, but the value and the handler from the
  // state win over the props.
  return <NumberInput label="Tickets" {...props} value={count} onChangeValue={setCount} />;
};

export const numberInputExamples = {
  "With buttons": <Tickets value={2} />,
  "At the maximum": <Tickets value={4} max={4} />,
  Disabled: <Tickets value={1} disabled />,
  "Without buttons": <Tickets type={NumberInputType.Basic} value={2} />,
  "As a dropdown": <Tickets type={NumberInputType.Dropdown} value={2} />,
};
