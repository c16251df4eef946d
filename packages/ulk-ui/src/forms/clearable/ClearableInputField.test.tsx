/*
 * Takes the field from its examples and clears it in a browser. The example has to start with a
 * text, or focusing it would show no button to press.
 */
import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { clearableInputFieldExamples } from "./ClearableInputField.examples.tsx";

test("a focused input can be cleared, and keeps the focus", async () => {
  const page = await draw(clearableInputFieldExamples["With a button to clear it"]);
  const input = page.getByRole("textbox");
  const clear = page.getByRole("button", { name: "Clear" });
  await expect.element(clear).not.toBeInTheDocument();
  await input.click();
  await clear.click();
  await expect.element(input).toHaveValue("");
  await expect.element(input).toHaveFocus();
  await expect.element(clear).not.toBeInTheDocument();
});
