/** Older web views can't tell keys from taps. */
const canTellKeys = CSS.supports("selector(:focus-visible)");

/** Also if the focus was moved to it after a key, or if it is typed in. */
export const isFocusedByKey = (element: Element) =>
  canTellKeys && element.matches(":focus-visible");
