import { hideKeyboard } from "nolvi-mobile-core/device";
import type { KeyboardEvent } from "react";
import { InputUi, isFreeEnter } from "ulk-ui/forms";
import type { InputProps } from "ulk-ui/forms";

const fields = ".wx-input, .wx-text-area, .wx-dropdown-button";

/** The field that the keyboard's "next" key moves to; undefined in the last field or outside a form. */
const findNextFormField = (field: HTMLInputElement) => {
  const all = [...(field.form?.querySelectorAll<HTMLElement>(fields) ?? [])];
  return all.slice(all.indexOf(field) + 1).find((other) => !other.matches(":disabled"));
};

/** The label of the phone's Enter key. */
const nameEnterKey = (input: HTMLInputElement | null) => {
  if (input) input.enterKeyHint = findNextFormField(input) ? "next" : "done";
};

const leaveField = (event: KeyboardEvent<HTMLInputElement>) => {
  const next = findNextFormField(event.currentTarget);
  if (!next) {
    void hideKeyboard();
    return;
  }
  // Enter would submit the form.
  event.preventDefault();
  next.focus();
  if (next.matches(".wx-dropdown-button")) next.click();
};

/** The library's input, in which Enter moves to the next field of the form. */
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
