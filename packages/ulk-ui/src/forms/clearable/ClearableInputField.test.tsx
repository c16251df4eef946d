import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { clearableInputFieldExamples } from "./ClearableInputField.examples.tsx";

test("text in use can be emptied with one press, and stays in use", async () => {
  const page = await draw(clearableInputFieldExamples["Emptied with one press while in use"]);
  const input = page.getByRole("textbox");
  const clear = page.getByRole("button", { name: "Clear" });
  await expect.element(clear).not.toBeInTheDocument();
  await input.click();
  await clear.click();
  await expect.element(input).toHaveValue("");
  await expect.element(input).toHaveFocus();
  await expect.element(clear).not.toBeInTheDocument();
});
