import type { KeyboardEvent } from "react";

/** Safari's key code while an input method is composing, including the Enter that ends it. */
const composingKey = 229;

/** Whether it is Enter, and neither another handler nor an input method has used it. */
export const isFreeEnter = ({ key, defaultPrevented, nativeEvent }: KeyboardEvent) =>
  key === "Enter" &&
  !defaultPrevented &&
  !nativeEvent.isComposing &&
  nativeEvent.keyCode !== composingKey;

/** Elements for which Enter already has a meaning. */
const hasOwnEnter =
  "a, button, textarea, summary, [role='listbox'], [role='option'], [aria-expanded='true']";

/** Submits a form with Enter from its fields. */
export const submitOnEnter = (submit: () => unknown) => (event: KeyboardEvent<HTMLElement>) => {
  // Keys pressed in a modal inside of the form bubble up to here.
  const isElsewhere = !event.currentTarget.contains(event.target as HTMLElement);
  if (!isFreeEnter(event) || isElsewhere) return;
  // An app's own button may hold the real one in its shadow.
  const [pressed] = event.nativeEvent.composedPath() as HTMLElement[];
  if (pressed?.closest(hasOwnEnter)) return;
  event.preventDefault();
  submit();
};
