import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { button, expectHome, openPath, signIn } from "./phone.ts";

const jonas = { email: "jonas.petersen@postkasten.example", password: "Tiger4Stairwell" };

const openDetails = async (page: Page, member?: typeof jonas) => {
  await page.goto("/");
  await expectHome(page);
  await signIn(page, member);
  await openPath(page, "/membership/personal-details");
};

const changeCredential = (page: Page, name: string) =>
  page.getByRole("group", { name, exact: true }).getByRole("button").click();

test("a new email needs the right password, and shows at once", async ({ page }) => {
  await openDetails(page);
  await changeCredential(page, "Email");
  const email = page.getByRole("textbox", { name: "New email" });
  await expect(email).toHaveValue("mira.halvorsen@postkasten.example");
  await email.fill("mira@gmial.com");
  const password = page.getByLabel("Your password now");
  await password.fill("Ferry3Sandholm");
  await button(page, "mira@gmail.com").click();
  await button(page, "Save").click();
  await expect(password).toHaveAccessibleDescription("This is not your password.");
  await expect(page.getByRole("alert")).toHaveCount(0);

  await password.fill("Ferry2Sandholm");
  await button(page, "Save").click();
  await expect(page.getByText("Your email is changed.").first()).toBeVisible();
  await expect(email).toHaveCount(0);
  await expect(page.getByRole("textbox", { name: "Email" })).toHaveValue("mira@gmail.com");
});

test("a new password shows which of the chain's rules it keeps", async ({ page }) => {
  await openDetails(page);
  await changeCredential(page, "Password");
  await page.getByLabel("New password").fill("abcdefg1");
  const rules = page.getByRole("listitem");
  const kept = rules.filter({ has: page.locator(".wx-icon--check") });
  await expect(kept).toHaveText(["Lowercase letter", "Numeric character", "At least 8 characters"]);
  await expect(rules).toContainText(["Uppercase letter"]);
});

test("a member who deletes the account is soon signed out, at home", async ({ page }) => {
  await openDetails(page, jonas);
  await button(page, "Delete account").click();
  await page.getByLabel("Your password now").fill(jonas.password);
  await button(page, "Delete account").click();
  await expect(page.getByText("Your account will be deleted.").first()).toBeVisible();
  await expectHome(page);
  await expect(page.getByRole("button", { name: "Sign in" }).first()).toBeVisible();
});
