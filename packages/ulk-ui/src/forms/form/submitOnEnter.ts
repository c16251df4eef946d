import type { KeyboardEvent } from "react";
import { isFreeEnter } from "./isFreeEnter.ts";

/** Where Enter means something already: press, open, choose, or break the line. */
const hasOwnEnter =
  "a, button, textarea, summary, [role='listbox'], [role='option'], [aria-expanded='true']";

/** Enter sends a form from its fields. */
export const submitOnEnter = (submit: () => unknown) => (event: KeyboardEvent<HTMLElement>) => {
  const target = event.target as HTMLElement;
  // Keys pressed on a sheet above come here, too.
  const isElsewhere = !event.currentTarget.contains(target);
  if (!isFreeEnter(event) || isElsewhere || target.closest(hasOwnEnter)) return;
  event.preventDefault();
  submit();
};
