import { useState } from "react";

/**
 * Shows a number as it is being typed. A field that held its limits at once would make 102 of "12"
 * where 10 is the least.
 */
export const useTypedNumber = (
  value: number | "",
  write: (value: number | "") => string = String,
) => {
  const [typed, setTyped] = useState<{ text: string; value: number | "" }>();
  return {
    // The form may have another value by now.
    text: typed?.value === value ? typed.text : write(value),
    /** Takes what was typed, the number in it, and what that is within the limits. */
    keep: (text: string, number: number | "", allowed: number | "") =>
      // More than is allowed won't become right by typing on.
      setTyped(number > allowed ? undefined : { text, value: allowed }),
    forget: () => setTyped(undefined),
  };
};
