/*
 * Turns the flat data of the member form into the nested record for the server. Phone numbers,
 * contact methods and consent answers are each worked out from the form together with what is
 * stored, as the form shows only a part of them. The result is then merged over the stored
 * details, or over a few starting values for a new member. Empty texts become undefined on the
 * way, which the merge takes as a removal.
 */
import { getLanguageTag } from "ulk-domain/language";
import { deepMerge } from "ulk-domain/records";
import {
  ContactMethod,
  Gender,
  MailerFrequency,
  MaritalStatus,
  PhoneNumberType,
} from "ulk-domain/sales-api/contract";
import type {
  MemberPersonalDetails,
  MemberPreferences,
  PhoneNumber,
} from "ulk-domain/sales-api/contract";
import { hasNewsletter } from "./memberFormData.ts";
import type { ContactPreferences, MemberFormData } from "./memberFormData.ts";

// An undefined value removes the stored one, and is left out of the request.
const textOrUndefined = (text: string) => text || undefined;

/** A form shows the first number of a type. The others stay, and all keep their places. */
const setPhoneNumber = (
  phoneNumbers: readonly PhoneNumber[],
  type: PhoneNumberType,
  number: string,
) => {
  // Undefined if there is no number of this type yet. The next line then appends the new one, or
  // returns the list as it is when the field is empty.
  const shown = phoneNumbers.find((phoneNumber) => phoneNumber.type === type);
  if (!shown) return number ? [...phoneNumbers, { type, number }] : phoneNumbers;
  return phoneNumbers.flatMap((phoneNumber) => {
    // Compares the entry itself and not its type, so a second number of the same type is left
    // alone.
    if (phoneNumber !== shown) return phoneNumber;
    // flatMap drops an empty array, which removes the entry. Otherwise the new number takes the
    // old one's place, with the entry's other values kept.
    return number ? { ...shown, number } : [];
  });
};

const buildMemberContactDetails = (
  formData: MemberFormData,
  storedNumbers: readonly PhoneNumber[] = [],
) => {
  const { Mobile, Home } = PhoneNumberType;
  // The home number is set on this result and not on the stored list, or the change to the mobile
  // number would be lost. The order also puts a new mobile number before a new home number.
  const withMobile = setPhoneNumber(storedNumbers, Mobile, formData.mobileNumber);
  const address = {
    line1: textOrUndefined(formData.address),
    suburb: textOrUndefined(formData.suburb),
    city: textOrUndefined(formData.city),
    state: textOrUndefined(formData.state),
    postCode: textOrUndefined(formData.postCode),
  };
  // One filled field is enough to send the address. If all five are empty it is undefined as a
  // whole.
  return {
    phoneNumbers: [...setPhoneNumber(withMobile, Home, formData.homeNumber)],
    address: Object.values(address).some(Boolean) ? address : undefined,
  };
};

/** The box for the newsletter decides only about e-mails. */
const setNewsletter = (stored: ContactPreferences, isWanted: boolean): ContactPreferences => {
  // Box and stored state agree, so the order of methods and the frequency stay exactly as they
  // are.
  if (isWanted && hasNewsletter(stored)) return stored;
  const { Never, Weekly } = MailerFrequency;
  // E-mail is taken out even if it is wanted, so that adding it again below can't list it twice.
  const others = (stored.contactMethods ?? []).filter((method) => method !== ContactMethod.Email);
  const contactMethods = isWanted ? [...others, ContactMethod.Email] : others;
  // Without a method there is nothing to send, so the stored frequency is dropped as well.
  if (contactMethods.length === 0) return { contactMethods, mailerFrequency: Never };
  const { mailerFrequency = Never } = stored;
  // A wanted newsletter can't go with "Never": stored ["Sms"] and "Never" with a checked box gives
  // ["Sms", "Email"] and "Weekly". An unchecked box keeps the frequency for the methods that
  // remain.
  return {
    contactMethods,
    mailerFrequency: isWanted && mailerFrequency === Never ? Weekly : mailerFrequency,
  };
};

/**
 * The two consents start as false here, so a new member's unchecked box is sent as false. For a
 * stored member who has no answer yet, it stays undefined.
 */
const newMemberPreferences: MemberPreferences = {
  sites: { preferredSiteIds: [] },
  contact: { allowThirdPartyContact: false },
  allowThirdPartyProfiling: false,
};

/** A box that is as it was stored changes nothing: the member may never have been asked. */
const getAnswer = (isChecked: boolean, stored: boolean | undefined) =>
  isChecked === Boolean(stored) ? stored : isChecked;

const buildMemberPreferences = (
  formData: MemberFormData,
  stored?: MemberPreferences,
): MemberPreferences => {
  // Serves both as the state to compare the boxes with and as the base of the merge at the end.
  const before = stored ?? newMemberPreferences;
  const contact = before.contact ?? {};
  const { contactMethods, mailerFrequency } = setNewsletter(contact, formData.newsletter);
  // Custom answers are kept by question id, and object keys are strings: an entry "12" with [3, 4]
  // becomes question 12 with the options 3 and 4. The lists are copied, so the record doesn't
  // share them with the form's data.
  const preferences = {
    sites: { primarySiteId: textOrUndefined(formData.primarySite) },
    genres: { preferredGenreIds: [...formData.favouriteGenres] },
    contact: {
      contactMethods,
      mailerFrequency,
      allowThirdPartyContact: getAnswer(
        formData.allowThirdPartyContact,
        contact.allowThirdPartyContact,
      ),
    },
    customPreferences: Object.entries(formData.customPreferences).map(([id, optionIds]) => ({
      customPreferenceId: Number(id),
      customPreferenceOptionIds: [...optionIds],
    })),
    allowThirdPartyProfiling: getAnswer(
      formData.allowThirdPartyProfiling,
      before.allowThirdPartyProfiling,
    ),
    languageTag: getLanguageTag(),
  };
  // The form's values win over the earlier ones, while preferences that it doesn't name are
  // carried over.
  return deepMerge<MemberPreferences>(before, preferences);
};

type NewMemberDetails = Pick<MemberPersonalDetails, "maritalStatus" | "interestSubscriptions">;

/**
 * Used only when nothing is stored. An existing member's marital status and interests come from
 * their stored details, as the form's part doesn't contain them.
 */
const newMemberDetails: NewMemberDetails = {
  maritalStatus: MaritalStatus.NotSpecified,
  interestSubscriptions: [],
};

/**
 * The record for the server. For a member with stored details, an emptied field removes its value, and
 * what no field stands for stays.
 */
export const buildMemberPersonalDetails = (
  formData: MemberFormData,
  stored?: MemberPersonalDetails,
) => {
  // A gender that wasn't chosen is sent as not specified, unlike the empty texts, which become
  // undefined.
  const details = {
    name: {
      givenName: textOrUndefined(formData.givenName),
      familyName: textOrUndefined(formData.familyName),
    },
    gender: formData.gender ?? Gender.NotSpecified,
    contactDetails: buildMemberContactDetails(formData, stored?.contactDetails?.phoneNumbers),
    preferences: buildMemberPreferences(formData, stored?.preferences),
    birthDate: textOrUndefined(formData.dateOfBirth),
    nationalId: textOrUndefined(formData.nationalId),
    externalId: textOrUndefined(formData.externalId),
  };
  // The stored details are the base and the form's part goes over them, so swapping the two would
  // undo the member's changes.
  return deepMerge<Partial<MemberPersonalDetails>>(stored ?? newMemberDetails, details);
};
