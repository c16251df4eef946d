/*
 * Checks in a browser that the clear button needs both the focus and a text, and that pressing it
 * empties the input without moving the focus.
 */
import { useState } from "react";
import { expect, test } from "vitest";
import { draw } from "../../frame/testing/draw.tsx";
import { ClearableInputField } from "./ClearableInputField.tsx";

const Name = () => {
  const [name, setName] = useState("Mira");
  return (
    <ClearableInputField
      id="name"
      displayText={{ label: "Name" }}
      value={name}
      onChangeValue={setName}
    />
  );
};

test("text in use can be emptied with one press, and stays in use", async () => {
  const page = await draw(<Name />);
  const input = page.getByRole("textbox");
  const clear = page.getByRole("button", { name: "Clear" });
  // There is a text already, but no focus yet.
  await expect.element(clear).not.toBeInTheDocument();
  await input.click();
  await clear.click();
  await expect.element(input).toHaveValue("");
  await expect.element(input).toHaveFocus();
  // The input still has the focus, so it is the missing text that removes the button.
  await expect.element(clear).not.toBeInTheDocument();
});
