import type { KeyboardEvent } from "react";

/** Where Enter means something already: press, open, choose, or break the line. */
const hasOwnEnter =
  "a, button, textarea, summary, [role='listbox'], [role='option'], [aria-expanded='true']";

/** What Safari reports for a key that a composing keyboard takes, also for the one that ends it. */
const composingKey = 229;

/** Enter sends a form from its fields. */
export const submitOnEnter = (submit: () => unknown) => (event: KeyboardEvent<HTMLElement>) => {
  const { isComposing, keyCode } = event.nativeEvent;
  const isTaken = event.defaultPrevented || isComposing || keyCode === composingKey;
  const target = event.target as HTMLElement;
  // Keys pressed on a sheet above come here, too.
  const isElsewhere = !event.currentTarget.contains(target);
  if (event.key !== "Enter" || isTaken || isElsewhere || target.closest(hasOwnEnter)) return;
  event.preventDefault();
  submit();
};
