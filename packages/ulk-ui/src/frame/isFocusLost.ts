/** A control that can't be used keeps the focus until the browser draws the next time. */
export const isFocusLost = () => {
  const { activeElement } = document;
  return !activeElement || activeElement === document.body || activeElement.matches(":disabled");
};
