import { useState } from "react";
import type { ComponentProps } from "react";
import { NumberInput, NumberInputType } from "./NumberInput.tsx";

const Tickets = (props: ComponentProps<typeof NumberInput>) => {
  const [count, setCount] = useState(props.value);
  return <NumberInput label="Tickets" {...props} value={count} onChangeValue={setCount} />;
};

export const numberInputExamples = {
  "By buttons": <Tickets value={2} />,
  "No more to be had": <Tickets value={4} max={4} />,
  "Not now": <Tickets value={1} disabled />,
  "By figures": <Tickets type={NumberInputType.Basic} value={2} />,
  "From a list": <Tickets type={NumberInputType.Dropdown} value={2} />,
};
