/*
 * Draws the samples of a new password in a browser, and checks the marks of the rules, the
 * description for screen readers and the button that shows the password.
 */
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { passwordFieldExamples } from "./PasswordField.examples.tsx";

test("rules are marked as valid while typing, and as invalid after the validation", async () => {
  const page = await draw(passwordFieldExamples["New password"]);
  const password = page.getByLabelText("New password", { exact: true });
  const listStatuses = () =>
    page
      .getByRole("listitem")
      .elements()
      .map(({ className }) => /status-(\w+)/.exec(className)?.[1]);
  await password.click();
  await userEvent.keyboard("abcdefg1");
  // Of "abcdefg1" only the uppercase letter is missing. There is no error yet, so this rule stays
  // initial.
  await expect.poll(listStatuses).toEqual(["initial", "valid", "valid", "valid"]);
  await expect
    .element(password)
    .toHaveAccessibleDescription(/Uppercase letter \(not met\) Lowercase letter \(met\)/);
  await page.getByRole("button", { name: "Show password" }).click();
  await expect.element(password).toHaveAttribute("type", "text");
  await expect.element(password).toHaveAttribute("autocapitalize", "none");
  // The click on the button must not take the focus away from the input.
  await expect.element(password).toHaveFocus();
  await page.getByRole("button", { name: "Hide password" }).click();
  await expect.element(password).toHaveAttribute("type", "password");

  // This sample has the same text as was typed, so it is the error that turns the unmet rule from
  // initial to invalid.
  await page.redraw(passwordFieldExamples["New password, with an error"]);
  await expect.poll(listStatuses).toEqual(["invalid", "valid", "valid", "valid"]);
});
