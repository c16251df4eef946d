import { hideKeyboard } from "nolvi-mobile-core/device";
import type { KeyboardEvent } from "react";
import { InputUi, isFreeEnter } from "ulk-ui/forms";
import type { InputProps } from "ulk-ui/forms";

const fields = ".wx-input, .wx-text-area, .wx-dropdown-button";

/** The one that the keyboard's "next" key leads to; none in the last field, or outside of a form. */
export const findNextFormField = (field: HTMLInputElement) => {
  const all = [...(field.form?.querySelectorAll<HTMLElement>(fields) ?? [])];
  return all.slice(all.indexOf(field) + 1).find((other) => !other.matches(":disabled"));
};

/** Phones write on their Enter key what it does. */
const nameEnterKey = (input: HTMLInputElement | null) => {
  if (input) input.enterKeyHint = findNextFormField(input) ? "next" : "done";
};

const leaveField = (event: KeyboardEvent<HTMLInputElement>) => {
  const next = findNextFormField(event.currentTarget);
  if (!next) {
    void hideKeyboard();
    return;
  }
  // The form would be sent.
  event.preventDefault();
  next.focus();
  if (next.matches(".wx-dropdown-button")) next.click();
};

/** The library's input, in which Enter leads through the form field by field. */
export const Input = (props: InputProps) => (
  <InputUi
    {...props}
    inputRef={nameEnterKey}
    onKeyDown={(event) => {
      props.onKeyDown?.(event);
      if (isFreeEnter(event)) leaveField(event);
    }}
  />
);
Input.displayName = "Input";
