import { hideKeyboard } from "nolvi-mobile-core/device";
import type { KeyboardEvent } from "react";
import { InputUi, isFreeEnter } from "ulk-ui/forms";
import type { InputProps } from "ulk-ui/forms";
import { findNextFormField } from "./findNextFormField.ts";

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
