/*
 * Tests the form for changing a member's details in a browser, against a demo server. Before each
 * test the member is signed in; the tests then fill in the drawn form and check the notifications,
 * the requests the server received and the details in the store. They cover what is sent on
 * saving, newer details arriving while the form is open, old values that break current rules, and
 * a member who can't be loaded.
 */
import { mira } from "demo-chain/server";
import { getMember, updateMemberPersonalDetails } from "ulk-domain/member/account";
import { signInMember } from "ulk-domain/member/session";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import type { MemberPersonalDetails } from "ulk-domain/sales-api/contract";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { storeExampleMasterData } from "../details-form/exampleMasterData.ts";
import { WexelUpdateMemberDetailsFormComponent } from "./UpdateMemberDetailsForm.tsx";
import { WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent } from "./UpdateMemberDetailsFormCustomPreferencesSection.tsx";
import { WexelUpdateMemberDetailsFormFieldComponent } from "./UpdateMemberDetailsFormField.tsx";

const chain = await startCinema();
const save = "PUT members/current/personal-details";
const load = "GET members/current";

// Signing in comes last, because the resets before it would remove the member again.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  clearNotifications();
  await signInMember(mira);
});

const getDetails = () => getMember()?.personalDetails as MemberPersonalDetails;
const getIds = () => getNotifications().map(({ id }) => id);
/**
 * The bodies of all saves so far, oldest first. Saves made by a test's own preparation can be
 * among them, so the form's save is the last one.
 */
const savedDetails = async () => {
  const requests = await chain.requests();
  return requests.flatMap(({ operation, body }) => (operation === save ? [body] : []));
};

/**
 * Without rules no `config` is given at all, which leaves the form with its defaults.
 */
const drawDetailsForm = (validation?: FieldValidationConfigs) =>
  draw(
    <WexelUpdateMemberDetailsFormComponent config={validation && { validation }}>
      <WexelUpdateMemberDetailsFormFieldComponent name="NationalId" />
      <WexelUpdateMemberDetailsFormFieldComponent name="PostCode" />
      <WexelUpdateMemberDetailsFormFieldComponent name="Newsletter" />
      <WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent />
    </WexelUpdateMemberDetailsFormComponent>,
  );

const nationalId = page.getByLabelText("National ID");
const postCode = page.getByLabelText("Post code");
const submit = page.getByRole("button", { name: "Update details" });

test("an emptied field is removed, and nothing else of the member changes", async () => {
  // The drawn form has no field for these settings, so they show whether saving keeps what it
  // doesn't display.
  const contact = { contactMethods: ["Email", "Sms"], mailerFrequency: "Monthly" } as const;
  await updateMemberPersonalDetails({
    preferences: { contact: { ...contact, contactMethods: [...contact.contactMethods] } },
  });
  // Splits off the one detail that will be emptied; the others are what the save should send.
  const { nationalId: removed, ...others } = getDetails();
  expect(removed).toBe("DE-55510914");

  await drawDetailsForm();
  await expect.element(nationalId).toHaveValue(removed);
  await nationalId.fill("");
  await submit.click();
  await expect.poll(getIds).toEqual(["member-form-success-submit"]);
  // The whole details are sent, not just the change. The emptied field is missing from them
  // instead of being an empty string.
  expect((await savedDetails()).at(-1)).toEqual(others);
  expect(others.preferences.contact).toMatchObject(contact);
});

test("details that arrive later fill only what the member hasn't touched", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  // The form opens with the known details, whether or not newer ones can be loaded.
  await chain.interfere(load, { status: 503, times: 9 });
  await drawDetailsForm();
  await expect.element(postCode).toHaveValue("24103");
  await postCode.fill("24105");
  // Forced, so that the click doesn't wait for the radio button itself to be visible and
  // uncovered.
  await page.getByRole("radio", { name: "At the back" }).click({ force: true });
  // Changes details behind the open form. The national ID is untouched and takes the new value,
  // while the post code keeps the typed 24105 and not 20095. Custom preferences are followed one
  // question at a time: the chosen seat stays, although the new answers don't contain it.
  await updateMemberPersonalDetails({
    nationalId: "DE-1",
    contactDetails: { address: { postCode: "20095" } },
    preferences: {
      customPreferences: [{ customPreferenceId: 2, customPreferenceOptionIds: [25] }],
    },
  });
  await expect.element(nationalId).toHaveValue("DE-1");
  await expect.element(postCode).toHaveValue("24105");
  await expect.element(page.getByRole("radio", { name: "At the back" })).toBeChecked();
  await expect.element(page.getByRole("checkbox", { name: "Silence" })).toBeChecked();
});

test("what a member leaves as it is can be saved, whatever the rules have become", async () => {
  // Three answers, one more than the example master data stored below allows.
  const customPreferences = [{ customPreferenceId: 2, customPreferenceOptionIds: [21, 22, 23] }];
  await updateMemberPersonalDetails({ preferences: { customPreferences } });
  // Allows two answers to that question.
  storeExampleMasterData();
  // Twelve characters are more than the saved national ID has: DE-55510914 is 11 long. It may stay
  // because it isn't changed, and the hidden city mustn't hold up the save either.
  const long = { type: "Text", required: true, minLength: 12 } as const;
  await drawDetailsForm({ nationalId: long, postCode: long, city: { ...long, isHidden: true } });
  await expect.element(nationalId).toHaveValue("DE-55510914");
  await postCode.fill("24105");
  await submit.click();
  // The post code was edited, so the rule applies to it: 24105 has 5 characters. The untouched
  // national ID doesn't stop the later save.
  await expect.element(page.getByText(/^Your post code must/)).toBeVisible();
  expect(getIds()).toEqual([]);
  // Now 13 characters long, which meets the minimum of 12.
  await postCode.fill("24105 Hamburg");
  await submit.click();
  await expect.poll(getIds).toEqual(["member-form-success-submit"]);
  expect(getDetails().preferences.customPreferences).toEqual(customPreferences);
});

test("there is no form to save until the member is loaded", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  // Undoes the sign-in made before each test, so that the form can't open with details already
  // known.
  resetDomainStores();
  // Fails twice, so that the form is still without a member when drawn; the retry below then
  // succeeds.
  await chain.interfere(load, { status: 400, times: 2 });
  await signInMember(mira);
  await drawDetailsForm();
  const retry = page.getByRole("button", { name: /retry|again/i });
  await expect.element(retry).toBeVisible();
  // Without the member's details a save could overwrite them with empty fields, so there must be
  // no button for it.
  expect(submit.elements()).toEqual([]);
  await retry.click();
  await expect.element(postCode).toHaveValue("24103");
});
