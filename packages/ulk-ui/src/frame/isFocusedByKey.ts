/** Also if the focus was moved to it after a key, or if it is typed in. Older web views can't tell keys from taps. */
export const isFocusedByKey = (element: Element) =>
  CSS.supports("selector(:focus-visible)") && element.matches(":focus-visible");
