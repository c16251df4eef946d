/*
 * Tests changing an e-mail address and a password, and deleting an account, in a real browser page
 * against the demo server. Results are checked on several sides: the texts on the page, the IDs of
 * the notifications, the stored member and session, and the requests that reached the server. The
 * tests share one server and the domain stores, so both are reset before each test.
 */
import { jonas, mira } from "demo-chain/server";
import { getMember } from "ulk-domain/member/account";
import { isMemberSignedIn, signInMember } from "ulk-domain/member/session";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberContextComponent } from "../context/MemberContext.tsx";
import { WexelDeleteMemberButtonComponent } from "../delete-member/DeleteMemberButton.tsx";
import { WexelDeleteMemberFormFieldComponent } from "../delete-member/DeleteMemberFormField.tsx";
import {
  WexelUpdateMemberEmailFormFieldComponent,
  WexelUpdateMemberPasswordFormFieldComponent,
} from "./credentialFields.tsx";
import { WexelUpdateMemberCredentialPromptFormComponent } from "./UpdateMemberCredentialPromptForm.tsx";
import { WexelUpdateMemberEmailFormComponent } from "./UpdateMemberEmailForm.tsx";
import { WexelUpdateMemberPasswordFormComponent } from "./UpdateMemberPasswordForm.tsx";

const chain = await startCinema();

// Accounts are changed and deleted here, so without a fresh start a later test could fail to sign
// in.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  clearNotifications();
});

/**
 * The exact match keeps "Current password" and "New password" out. A locator searches only when
 * used, so it can be made before anything is drawn.
 */
const password = page.getByLabelText("Password", { exact: true });
const getIds = () => getNotifications().map(({ id }) => id);
/**
 * Counts what the server received, which shows whether a form held its data back.
 */
const countOf = async (name: string) =>
  (await chain.requests()).filter(({ operation }) => operation === name).length;

test("a wrong password is marked at its field alone, and the right one changes the e-mail", async () => {
  await signInMember(jonas);
  await draw(
    <>
      <WexelUpdateMemberCredentialPromptFormComponent fieldToUpdate="Email" />
      <WexelUpdateMemberEmailFormComponent
        displayText={{ errorInvalidCurrentPasswordMessage: "That is not your password." }}
      >
        <WexelUpdateMemberEmailFormFieldComponent name="Email" />
        <WexelUpdateMemberEmailFormFieldComponent name="CurrentPassword" />
      </WexelUpdateMemberEmailFormComponent>
    </>,
  );
  const email = page.getByLabelText("Email", { exact: true });
  const submit = page.getByRole("button", { name: "Update email" });
  await email.fill("ann@gmial.com");
  await password.fill("Wrong1234");
  await expect.element(page.getByRole("button", { name: "ann@gmail.com" })).toBeVisible();
  await submit.click();
  await expect.element(page.getByText("That is not your password.")).toBeVisible();
  // The suggestion has to be gone after submitting, so that the password error stands alone.
  await expect.element(page.getByText("Did you mean")).not.toBeInTheDocument();
  // An error at a field must not raise a notification as well.
  expect(getIds()).toEqual([]);

  // This address belongs to another member, so the server refuses it even with the right password.
  await email.fill(mira.email);
  await password.fill(jonas.password);
  await submit.click();
  await expect.element(page.getByText("This email is already registered!")).toBeVisible();
  // Only the address is filled in again, as the password is still in the form after the refusal.
  await email.fill("jonas@postkasten.example");
  await submit.click();
  await expect.poll(getIds).toEqual(["update-email-success-submit"]);
  expect(getMember()?.credentials.email).toBe("jonas@postkasten.example");
  // The prompt is outside the form and shows the new address without a reload, because it observes
  // the account store.
  await expect
    .element(page.getByRole("textbox", { name: "Email address" }))
    .toHaveValue("jonas@postkasten.example");
});

test("a new password is checked against the chain's rules before it is sent", async () => {
  await signInMember(jonas);
  await draw(
    <WexelUpdateMemberPasswordFormComponent>
      <WexelUpdateMemberPasswordFormFieldComponent name="CurrentPassword" />
      <WexelUpdateMemberPasswordFormFieldComponent name="Password" />
    </WexelUpdateMemberPasswordFormComponent>,
  );
  await page.getByLabelText("Current password").fill(jonas.password);
  // Lacks nothing but a capital letter, so exactly one rule should remain open.
  await page.getByLabelText("New password").fill("abcdefg1");
  const open = document.querySelectorAll(".wx-password-rule-checker-rule--status-initial");
  expect([...open].map(({ textContent }) => textContent)).toEqual(["Uppercase letter (not met)"]);
  const submit = page.getByRole("button", { name: "Update password" });
  await submit.click();
  const operation = "PUT members/current/credentials/password";
  // The click alone sent nothing, so the rules were checked in the browser.
  expect(await countOf(operation)).toBe(0);
  await page.getByLabelText("New password").fill("Abcdefg1");
  await submit.click();
  await expect.poll(getIds).toEqual(["update-password-success-submit"]);
  expect(await countOf(operation)).toBe(1);
});

/**
 * Opens the dialog and returns the spy, so that each test can check whether the app was told of a
 * deletion.
 */
const drawDeleteButton = async () => {
  const onMemberDelete = vi.fn();
  await draw(
    <WexelMemberContextComponent>
      <WexelDeleteMemberButtonComponent events={{ onMemberDelete }}>
        <WexelDeleteMemberFormFieldComponent name="CurrentPassword" />
      </WexelDeleteMemberButtonComponent>
    </WexelMemberContextComponent>,
  );
  await page.getByRole("button", { name: "Delete account" }).click();
  return onMemberDelete;
};
const dialog = page.getByRole("dialog");

test("a member deletes the account, and is signed out 2 seconds later", async () => {
  await signInMember(jonas);
  const onMemberDelete = await drawDeleteButton();
  await expect.element(dialog.getByText(/^Your account will be deleted/)).toBeVisible();
  const submit = dialog.getByRole("button", { name: "Delete account" });
  await password.fill("Wrong1234");
  await submit.click();
  await expect.element(dialog.getByText("The password you entered is incorrect.")).toBeVisible();
  expect(getIds()).toEqual([]);

  await password.fill(jonas.password);
  await submit.click();
  // One call without arguments, which also rules out that the wrong password triggered the event.
  await expect.poll(() => onMemberDelete.mock.calls).toEqual([[]]);
  expect(getIds()).toEqual(["delete-member-success-submit"]);
  // The session outlasts the success for a moment, and another page is drawn before it ends.
  expect(isMemberSignedIn()).toBe(true);
  await draw(<p>Home</p>);
  await expect.poll(isMemberSignedIn).toBe(false);
});

test("an account whose deletion was answered too late is gone all the same", async () => {
  await signInMember(jonas);
  const onMemberDelete = await drawDeleteButton();
  await password.fill(jonas.password);
  // The request reaches the server but its answer gets lost, so the form has to find out by other
  // means that the account is gone.
  await chain.interfere("DELETE members/current", { loses: "response" });
  await dialog.getByRole("button", { name: "Delete account" }).click();
  await expect.poll(() => onMemberDelete.mock.calls).toEqual([[]]);
  expect(getIds()).toEqual(["delete-member-success-submit"]);
  // Unlike after a normal deletion, the member is already signed out at this point.
  expect(isMemberSignedIn()).toBe(false);
});

test("a member with a subscription only hears why the account can't be deleted", async () => {
  await signInMember(mira);
  await drawDeleteButton();
  await expect
    .element(dialog.getByText(/^You currently have an ongoing subscription/))
    .toBeVisible();
  // Without a password field the dialog offers no way to send the deletion.
  expect(password.elements()).toEqual([]);
  await dialog.getByRole("button", { name: "Ok" }).click();
  await expect.element(dialog).not.toBeInTheDocument();
});
