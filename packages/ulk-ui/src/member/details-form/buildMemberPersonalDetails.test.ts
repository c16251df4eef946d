/*
 * Checks how the record for the server is built from a filled form and the stored details. Most
 * cases fill the form from stored details, change a few fields and build the record again, which
 * is the path of a member who edits their data. They cover the order of phone numbers, the
 * newsletter's effect on contact methods and frequency, and the address of a new member.
 */
import type { MemberPersonalDetails, PhoneNumber } from "ulk-domain/sales-api/contract";
import { expect, it } from "vitest";
import { buildMemberPersonalDetails } from "./buildMemberPersonalDetails.ts";
import { defaultMemberFormData, memberFormDataFromPersonalDetails } from "./memberFormData.ts";
import type { ContactPreferences, MemberFormData } from "./memberFormData.ts";

/**
 * The cases expect this number to come through unchanged, as the form edits only the home and
 * mobile numbers.
 */
const work: PhoneNumber = { type: "Work", number: "3" };

/**
 * Only what the cases vary. The name is fixed in the function below.
 */
interface StoredDetails {
  phoneNumbers?: PhoneNumber[];
  contact?: ContactPreferences;
}

const storedDetails = ({ phoneNumbers = [], contact }: StoredDetails): MemberPersonalDetails => ({
  name: { givenName: "Ann", familyName: "Okafor" },
  contactDetails: { phoneNumbers },
  preferences: { contact },
});

/** As after a member has changed some fields of a filled form. */
const change = (stored: MemberPersonalDetails, changes: Partial<MemberFormData>) =>
  buildMemberPersonalDetails({ ...memberFormDataFromPersonalDetails(stored), ...changes }, stored);

// In the second case the form shows mobile number "1", the first of its type. Emptying it drops
// that entry alone, so "2" stays although it has the same type. In the third case the mobile
// number is added first, which gives work and mobile, and the home number is then put at the end.
// The order is part of the check, as toEqual compares arrays place by place.
it.each<{ what: string; stored: PhoneNumber[]; changes: Partial<MemberFormData>; sent: unknown }>([
  {
    what: "a changed number keeps its place",
    stored: [{ type: "Home", number: "1" }, work, { type: "Mobile", number: "2" }],
    changes: { homeNumber: "9" },
    sent: [{ type: "Home", number: "9" }, work, { type: "Mobile", number: "2" }],
  },
  {
    what: "an emptied number is removed, but not a second one that the form doesn't show",
    stored: [{ type: "Mobile", number: "1" }, work, { type: "Mobile", number: "2" }],
    changes: { mobileNumber: "" },
    sent: [work, { type: "Mobile", number: "2" }],
  },
  {
    what: "new numbers follow, the mobile one first",
    stored: [work],
    changes: { homeNumber: "1", mobileNumber: "2" },
    sent: [work, { type: "Mobile", number: "2" }, { type: "Home", number: "1" }],
  },
])("$what", ({ stored, changes, sent }) =>
  expect(change(storedDetails({ phoneNumbers: stored }), changes).contactDetails).toEqual({
    phoneNumbers: sent,
  }),
);

// A case without a newsletter value leaves the box as the stored details filled it. That matters
// for the fourth case: the member touches nothing, yet the e-mail method is removed because its
// frequency is "Never". In the third case removing the only method leaves an empty list, and so
// "Monthly" turns into "Never". In the last one the e-mail method goes to the end of the list, and
// the stored frequency is kept because it isn't "Never".
it.each<{ what: string; stored: ContactPreferences; newsletter?: boolean; sent: unknown }>([
  {
    what: "a box that stays checked keeps the frequency",
    stored: { contactMethods: ["Email", "Sms"], mailerFrequency: "Monthly" },
    sent: { contactMethods: ["Email", "Sms"], mailerFrequency: "Monthly" },
  },
  {
    what: "an unchecked box removes only e-mails",
    stored: { contactMethods: ["Email", "Sms"], mailerFrequency: "Monthly" },
    newsletter: false,
    sent: { contactMethods: ["Sms"], mailerFrequency: "Monthly" },
  },
  {
    what: "without any method left there is no frequency either",
    stored: { contactMethods: ["Email"], mailerFrequency: "Monthly" },
    newsletter: false,
    sent: { contactMethods: [], mailerFrequency: "Never" },
  },
  {
    what: "a box that stays unchecked removes an address that never gets a letter",
    stored: { contactMethods: ["Email"], mailerFrequency: "Never" },
    sent: { contactMethods: [], mailerFrequency: "Never" },
  },
  {
    what: "a newly checked box adds e-mails to the other methods",
    stored: { contactMethods: ["Sms"], mailerFrequency: "Monthly" },
    newsletter: true,
    sent: { contactMethods: ["Sms", "Email"], mailerFrequency: "Monthly" },
  },
])("$what", ({ stored, newsletter, sent }) =>
  expect(
    change(storedDetails({ contact: stored }), newsletter === undefined ? {} : { newsletter })
      .preferences?.contact,
  ).toEqual(sent),
);

it("sends a new member's address only if there is one", () => {
  // Passes no stored details, so the record is built as for a new member.
  const addressOf = (formData: Partial<MemberFormData>) =>
    buildMemberPersonalDetails({ ...defaultMemberFormData, ...formData }).contactDetails?.address;
  // With all address fields empty the address is left out as a whole, instead of being an object
  // without values.
  expect(addressOf({})).toBeUndefined();
  // The built address also has keys for the empty fields, with undefined as their value. toEqual
  // ignores those, whereas toStrictEqual would fail here.
  expect(addressOf({ postCode: "24103" })).toEqual({ postCode: "24103" });
});
