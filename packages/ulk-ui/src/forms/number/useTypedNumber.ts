import { useState } from "react";
import type { KeyboardEvent } from "react";
import { isFreeEnter } from "../form/submitOnEnter.ts";

/**
 * Shows a number as it is being typed. A field that held its limits at once would make 102 of "12"
 * where 10 is the least.
 */
export const useTypedNumber = (
  value: number | "",
  write: (value: number | "") => string = String,
) => {
  const [typed, setTyped] = useState<{ text: string; value: number | ""; isAllowed: boolean }>();
  // The form may have another value by now.
  const current = typed?.value === value ? typed : undefined;
  return {
    text: current?.text ?? write(value),
    /** Takes what was typed, the number in it, and what that is within the limits. */
    keep: (text: string, number: number | "", allowed: number | "") =>
      setTyped({
        // More than is allowed won't become right by typing on.
        text: number > allowed ? write(allowed) : text,
        value: allowed,
        isAllowed: number === allowed,
      }),
    forget: () => setTyped(undefined),
    /** Enter would send another number than the guest has typed: it only shows that one first. */
    showOnEnter: (event: KeyboardEvent) => {
      if (!isFreeEnter(event) || !current || current.isAllowed) return;
      event.preventDefault();
      setTyped(undefined);
    },
  };
};
