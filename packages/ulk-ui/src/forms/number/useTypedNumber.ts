import { useState } from "react";
import type { KeyboardEvent } from "react";
import { isFreeEnter } from "../form/submitOnEnter.ts";

/**
 * Keeps the text of a number while it is being typed. Otherwise "12" would become 102 with a minimum
 * of 10, as the "1" would be replaced at once.
 */
export const useTypedNumber = (
  value: number | "",
  format: (value: number | "") => string = String,
) => {
  const [typed, setTyped] = useState<{ text: string; value: number | ""; isAllowed: boolean }>();
  // The form may have changed the value.
  const current = typed?.value === value ? typed : undefined;
  return {
    text: current?.text ?? format(value),
    /** Takes the typed text, its number, and that number within the limits. */
    set: (text: string, number: number | "", allowed: number | "") =>
      setTyped({
        // A number above the maximum can't become valid by typing on.
        text: number > allowed ? format(allowed) : text,
        value: allowed,
        isAllowed: number === allowed,
      }),
    clear: () => setTyped(undefined),
    /** If the typed number had to be changed, Enter first shows the new one instead of submitting it. */
    showOnEnter: (event: KeyboardEvent) => {
      if (!isFreeEnter(event) || !current || current.isAllowed) return;
      event.preventDefault();
      setTyped(undefined);
    },
  };
};
