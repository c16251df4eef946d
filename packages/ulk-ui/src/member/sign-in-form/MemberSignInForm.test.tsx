/*
 * Runs the sign-in and password reset forms in a browser against a demo server, from typing to the
 * request that arrives there. Each test may first change the authentication settings or make the
 * server refuse an operation, then fills in the form and checks the notifications, the success
 * event and the recorded requests. The server, domain stores, notifications and settings are
 * shared by the whole file, so they are put back before each test.
 */
import { mira } from "demo-chain/server";
import { configurationSettings } from "ulk-domain/configuration";
import { getMember } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberPasswordResetCreateFormComponent } from "../password-reset/MemberPasswordResetCreateForm.tsx";
import { WexelMemberPasswordResetCreateFormFieldComponent } from "../password-reset/MemberPasswordResetCreateFormField.tsx";
import { WexelMemberSignInFormComponent } from "./MemberSignInForm.tsx";
import { WexelMemberSignInFormFieldComponent } from "./MemberSignInFormField.tsx";

/**
 * Awaited at the top level because the settings read on the next line come from the started
 * cinema.
 */
const chain = await startCinema();
/**
 * A reference to the live settings object, not a copy. Tests change it in place and the form sees
 * the change when it reads the settings.
 */
const { authentication } = configurationSettings.data.loyalty;
/**
 * Names the operation both for making it fail and for finding its requests.
 */
const signIn = "POST members/authentication-token";

beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  clearNotifications();
  // Undoes what an earlier test assigned, such as the club of the Username row.
  Object.assign(authentication, {
    memberIdentifier: "Email",
    clubId: undefined,
    enforceClubIdOnSignIn: false,
  });
  // Silences errors that the tests provoke on purpose.
  vi.spyOn(console, "error").mockReturnValue();
});

/**
 * Draws the form with all three fields and returns the spy, so that a test can wait for the
 * success event.
 */
const drawSignInForm = async () => {
  const onAfterSuccessfulSubmit = vi.fn();
  await draw(
    <WexelMemberSignInFormComponent events={{ onAfterSuccessfulSubmit }}>
      <WexelMemberSignInFormFieldComponent name="Identifier" />
      <WexelMemberSignInFormFieldComponent name="Password" />
      <WexelMemberSignInFormFieldComponent name="Remember" />
    </WexelMemberSignInFormComponent>,
  );
  return onAfterSuccessfulSubmit;
};
/**
 * Exact, because a looser match would also accept labels that merely contain the word.
 */
const password = page.getByLabelText("Password", { exact: true });
const submit = page.getByRole("button", { name: "Sign in" });
/**
 * Flattens each notification to its id followed by its texts, which makes whole lists easy to
 * compare.
 */
const getMessages = () => getNotifications().map(({ id, messages }) => [id, ...messages]);
/**
 * Asks the server what it received, so the checks cover what was really sent and not what the form
 * meant to send.
 */
const requestsOf = async (name: string) =>
  (await chain.requests()).filter(({ operation }) => operation === name);

// The two rows cover both identifiers, and the second also turns on the club ID.
test.each([
  { identifier: "Email", value: mira.email, club: {} },
  { identifier: "Username", value: "mira", club: { clubId: 1, enforceClubIdOnSignIn: true } },
])("a member signs in with $identifier and password, and no more is sent", async (row) => {
  const { identifier, value, club } = row;
  // Has to happen before drawing, as the settings decide which identifier field the form shows.
  Object.assign(authentication, { memberIdentifier: identifier, ...club });
  const onSuccess = await drawSignInForm();
  // Submitting the empty form first brings up the required message. The count of requests further
  // down shows that this attempt never reached the server.
  await submit.click();
  await expect.element(page.getByText(`${identifier} is required.`)).toBeVisible();
  await page.getByLabelText(identifier).fill(value);
  await password.fill(mira.password);
  // Enter in the password field has to submit the form just as the button does.
  await userEvent.keyboard("{Enter}");
  // Exactly one call, without arguments.
  await expect.poll(() => onSuccess.mock.calls).toEqual([[]]);
  expect(getMember()?.personalDetails.name.givenName).toBe("Mira");

  const requests = await requestsOf(signIn);
  // One request with just these fields: the other identifier and `remember` are not in the body.
  // In the second row the club ID 1 arrives as the text "1", because the body is form-encoded.
  expect(requests.map(({ body }) => body)).toEqual([
    {
      [identifier.toLowerCase()]: value,
      password: mira.password,
      grant_type: "password",
      ...("clubId" in club && { club_id: "1" }),
    },
  ]);
  // A substring check, so that a charset after the media type doesn't matter.
  expect(requests[0]?.headers["content-type"]).toContain("application/x-www-form-urlencoded");
});

// Each row pairs a server error code with the notification it must lead to. The last code has no
// message of its own and gets the general one.
test.each([
  { code: 100, id: "invalid-credentials", text: "The credentials you entered are incorrect." },
  { code: 32000, id: "member-locked", text: /^Your account has been temporarily locked/ },
  { code: 32001, id: "failed-to-submit", text: "Sign in failed, please try again." },
])("refusal $code says what is wrong, and what was typed stays", async ({ code, id, text }) => {
  await chain.interfere(signIn, { status: 400, body: { errorCode: code } });
  await drawSignInForm();
  await page.getByLabelText("Email").fill("ann@postkasten.example");
  await password.fill("Wrong1234");
  await submit.click();
  await expect.poll(getMessages).toHaveLength(1);
  // A string must match in full, while a regular expression only checks how the long text begins.
  expect(getMessages()).toEqual([
    [
      `member-sign-in-form-error-${id}`,
      typeof text === "string" ? text : expect.stringMatching(text),
    ],
  ]);
  // Waits until the form can be used again, so that the values are checked after the refusal has
  // been handled.
  await expect.element(password).toBeEnabled();
  await expect.element(page.getByLabelText("Email")).toHaveValue("ann@postkasten.example");
  await expect.element(password).toHaveValue("Wrong1234");
});

test("a member whose details can't be loaded is signed in all the same", async () => {
  // Signing in itself succeeds here; only loading the member's details afterwards is made to fail.
  await chain.interfere("GET members/current", { status: 503, times: 9 });
  const onSuccess = await drawSignInForm();
  await page.getByLabelText("Email").fill(mira.email);
  await password.fill(mira.password);
  await submit.click();
  await expect.poll(() => onSuccess.mock.calls.length).toBe(1);
  // The session counts as signed in without the details, and the member isn't bothered with a
  // notification.
  expect(isMemberSignedIn()).toBe(true);
  expect(getNotifications()).toEqual([]);
});

test("a member requests a new password, and hears when that fails", async () => {
  const operation = "POST members/password-reset-code";
  const onAfterSuccessfulSubmit = vi.fn();
  await draw(
    <WexelMemberPasswordResetCreateFormComponent events={{ onAfterSuccessfulSubmit }}>
      <WexelMemberPasswordResetCreateFormFieldComponent name="Identifier" />
    </WexelMemberPasswordResetCreateFormComponent>,
  );
  const send = page.getByRole("button", { name: "Send reset instructions" });
  await page.getByLabelText("Email").fill(mira.email);
  // Set up without `times`, and the second click below gets through, so only the first request is
  // refused.
  await chain.interfere(operation, { status: 400 });
  await send.click();
  await expect
    .poll(getMessages)
    .toEqual([
      [
        "password-reset-create-error-failed-to-submit",
        "Failed to send reset instructions, please try again.",
      ],
    ]);
  // Sends again without typing anything, which shows that the address survived the failure.
  await send.click();
  await expect.poll(() => onAfterSuccessfulSubmit.mock.calls).toEqual([[]]);
  // The last request is the successful one; the refused one came before it. Both identifiers are
  // part of this body, unlike in the sign-in request.
  expect((await requestsOf(operation)).at(-1)?.body).toEqual({
    username: "",
    email: mira.email,
    languageTag: "en",
  });
});

test("a field that the form doesn't know is named in the log", async () => {
  // Takes hold of the spy so that its calls can be read.
  const log = vi.spyOn(console, "error").mockReturnValue();
  // The cast gets a wrong name past the type check, as a host without types could. The field is
  // drawn without a form around it.
  await draw(<WexelMemberSignInFormFieldComponent name={"Shoe" as "Captcha"} />);
  expect(log.mock.calls.flat().join()).toContain(
    "Cannot render MemberSignInFormField. Unsupported field name: 'Shoe'.",
  );
});
