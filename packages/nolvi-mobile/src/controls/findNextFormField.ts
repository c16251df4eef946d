const fields = ".wx-input, .wx-text-area, .wx-dropdown-button";

/** The one that the keyboard's "next" key leads to; none in the last field, or outside of a form. */
export const findNextFormField = (field: HTMLInputElement) => {
  const all = [...(field.form?.querySelectorAll<HTMLElement>(fields) ?? [])];
  return all.slice(all.indexOf(field) + 1).find((other) => !other.matches(":disabled"));
};
