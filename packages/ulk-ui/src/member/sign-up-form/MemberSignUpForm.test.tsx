/*
 * Drives the sign-up form in a browser against a cinema chain started for the tests, and follows
 * one guest through five submits, of which the last succeeds. Each stage changes just the value
 * that was refused, so the test also proves that the rest of the form keeps what was typed. The
 * stages build on each other, and the counts near the end cover the whole story.
 */
import { getMember } from "ulk-domain/member/account";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberSignUpFormComponent } from "./MemberSignUpForm.tsx";
import { WexelMemberSignUpFormCustomPreferencesSectionComponent } from "./MemberSignUpFormCustomPreferencesSection.tsx";
import { WexelMemberSignUpFormFieldComponent } from "./MemberSignUpFormField.tsx";

/**
 * One chain serves the whole module, which is why it has to start afresh before each test.
 */
const chain = await startCinema();
const signUp = "POST members";

beforeEach(async () => {
  // The stores and notifications live outside the drawn form, so a member or a notice from one
  // test would otherwise still be there in the next.
  await chain.startAfresh();
  resetDomainStores();
  clearNotifications();
});

const fieldNames = [
  "GivenName",
  "FamilyName",
  "Email",
  "Password",
  "PostCode",
  "Newsletter",
  "TermsAndConditions",
] as const;

const optional = { required: false };

/** Only the fields that the form shows are required. */
const validation = {
  mobileNumber: optional,
  dateOfBirth: optional,
  gender: optional,
  address: optional,
  suburb: optional,
  city: optional,
  state: optional,
};

/**
 * Returns the event mocks, so that a test can count the outcomes that the form reports.
 */
const drawSignUpForm = async () => {
  const events = { onAfterSuccessfulSubmit: vi.fn(), onAfterFailedSubmit: vi.fn() };
  await draw(
    <WexelMemberSignUpFormComponent clubId={1} events={events} config={{ validation }}>
      {fieldNames.map((name) => (
        <WexelMemberSignUpFormFieldComponent key={name} name={name} />
      ))}
      <WexelMemberSignUpFormCustomPreferencesSectionComponent />
    </WexelMemberSignUpFormComponent>,
  );
  return events;
};

const submit = page.getByRole("button", { name: "Sign up" });
const getNotices = () => getNotifications().map(({ id, title }) => ({ id, title }));
const check = (name: string | RegExp) =>
  page.getByRole("checkbox", { name }).click({ force: true });

const fillIn = async () => {
  await page.getByLabelText("Given name").fill("Ann");
  await page.getByLabelText("Family name").fill("Okafor");
  await page.getByLabelText("Email address").fill("ann@postkasten.example");
  // The match is exact, because a loose one would also accept longer labels that contain the word.
  await page.getByLabelText("Password", { exact: true }).fill("Harbour7Lights");
  await page.getByLabelText("Post code").fill("24103");
  await check(/newsletters/);
  await check(/Terms and Conditions/);
  await check("Popcorn, salted");
  await check("Silence");
};

test("a refused guest reads why, and tries again with what they typed", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  const events = await drawSignUpForm();
  const email = page.getByLabelText("Email address");
  const password = page.getByLabelText("Password", { exact: true });
  await fillIn();
  await check("Nachos");
  await check("Popcorn, sweet");
  await submit.click();
  // The form's own validation stops this submit, so it adds neither a request nor a failed submit
  // to the counts below.
  await expect.element(page.getByText(/must be a maximum of 3$/)).toBeVisible();
  await check("Nachos");

  await email.fill("mira.halvorsen@postkasten.example");
  await submit.click();
  // Comparing the whole list also proves that the stopped submit before this one left no
  // notification.
  await expect.poll(getNotices).toEqual([
    {
      id: "member-sign-up-form-error-email-already-registered",
      title: "This email is already registered!",
    },
  ]);
  await email.fill("ann@postkasten.example");
  // Contains the family name typed above. The request still goes out, as the server is the one to
  // refuse it.
  await password.fill("Okafor7Lights");
  await submit.click();
  await expect
    .poll(getNotices)
    .toContainEqual({ id: "member-sign-up-form-error-password-contains-name", title: undefined });
  await password.fill("Harbour7Lights");
  // Spoils just the next sign-up: the submit after it sends the same data and succeeds.
  await chain.interfere(signUp, { status: 400 });
  await submit.click();
  await expect.poll(getNotices).toContainEqual({
    id: "member-sign-up-form-error-failed-to-save",
    title: "Failed to sign up!",
  });
  // The taken address, the refused password and the status 400 make three.
  expect(events.onAfterFailedSubmit).toHaveBeenCalledTimes(3);

  await submit.click();
  await expect
    .poll(getNotices)
    .toContainEqual({ id: "member-form-success-submit", title: undefined });
  expect(getMember()?.personalDetails.name.givenName).toBe("Ann");
  expect(events.onAfterSuccessfulSubmit.mock.calls).toEqual([[getMember()]]);
  const requests = (await chain.requests()).filter(({ operation }) => operation === signUp);
  // Three refusals and one success; the submit that failed validation never reached the server.
  expect(requests).toHaveLength(4);
});
