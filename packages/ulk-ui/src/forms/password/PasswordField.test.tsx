import { useState } from "react";
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { draw } from "../../frame/testing/draw.tsx";
import { defaultPasswordRules } from "../validation/defaultPasswordRules.ts";
import { PasswordField } from "./PasswordField.tsx";

const NewPassword = ({ error }: { error?: string }) => {
  const [password, setPassword] = useState("");
  return (
    <PasswordField
      id="password"
      displayText={{ label: "Password" }}
      validationConfig={{
        type: "Password",
        required: true,
        maxLength: 64,
        rules: defaultPasswordRules,
      }}
      value={password}
      error={error}
      onChangeValue={setPassword}
    />
  );
};

test("rules are ticked off while a password is written, and the others crossed once it is wrong", async () => {
  const page = await draw(<NewPassword />);
  const listStatuses = () =>
    page
      .getByRole("listitem")
      .elements()
      .map(({ className }) => /status-(\w+)/.exec(className)?.[1]);
  await page.getByLabelText("Password", { exact: true }).click();
  await userEvent.keyboard("abcdefg1");
  await expect.poll(listStatuses).toEqual(["initial", "valid", "valid", "valid"]);
  await page.redraw(<NewPassword error="Uppercase letter" />);
  await expect.poll(listStatuses).toEqual(["invalid", "valid", "valid", "valid"]);

  await page.getByRole("button", { name: "Show password" }).click();
  await expect.element(page.getByLabelText("Password", { exact: true })).toHaveValue("abcdefg1");
  await expect.element(page.getByRole("button", { name: "Hide password" })).toBeVisible();
});
