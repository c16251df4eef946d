import type { KeyboardEvent } from "react";

/** What Safari reports for a key that a composing keyboard takes, also for the one that ends it. */
const composingKey = 229;

/** Whether Enter is pressed, and neither another handler nor a keyboard that composes has taken it. */
export const isFreeEnter = ({ key, defaultPrevented, nativeEvent }: KeyboardEvent) =>
  key === "Enter" &&
  !defaultPrevented &&
  !nativeEvent.isComposing &&
  nativeEvent.keyCode !== composingKey;

/** Where Enter means something already: press, open, choose, or break the line. */
const hasOwnEnter =
  "a, button, textarea, summary, [role='listbox'], [role='option'], [aria-expanded='true']";

/** Enter sends a form from its fields. */
export const submitOnEnter = (submit: () => unknown) => (event: KeyboardEvent<HTMLElement>) => {
  // Keys pressed in a modal above come here, too.
  const isElsewhere = !event.currentTarget.contains(event.target as HTMLElement);
  if (!isFreeEnter(event) || isElsewhere) return;
  // An app's own button may hold the real one in its shadow.
  const [pressed] = event.nativeEvent.composedPath() as HTMLElement[];
  if (pressed?.closest(hasOwnEnter)) return;
  event.preventDefault();
  submit();
};
