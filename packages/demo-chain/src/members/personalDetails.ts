/*
 * Checks the personal details that a member sends, in two stages. personalDetailsShape looks at
 * the form alone: which fields there are, their types and their fixed words. checkChoices then
 * needs a chain, because it compares the chosen ids with the master data which that chain offers.
 * It expects details that already have the right shape, and it returns nothing: a refusal is
 * thrown.
 */
import type {
  Address,
  MemberPersonalDetails,
  MemberPreferences,
  PersonName,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { refuse, Refusal } from "../chain/operations.ts";
import { flag, list, number, oneOf, optional, record, text } from "../chain/shapes.ts";
import type { Shape } from "../chain/shapes.ts";
import { masterDataOf } from "./masterData.ts";

/** The app leaves out a name that was not typed. */
const nameText: Shape<string> = (value, field) => optional(text)(value, field) ?? "";

/**
 * Accepts only days that exist, written like 1991-06-21, and returns the text unchanged.
 */
const calendarDay: Shape<string> = (value, field) => {
  const day = text(value, field);
  const date = new Date(`${day}T00:00:00Z`);
  // Depending on the engine, 2023-02-30 gives an invalid date or rolls over to 2 March. The first
  // test catches the former, the comparison the latter. The order matters, since toISOString
  // throws on an invalid date. Both directions use UTC, so the local time zone can't shift the
  // day.
  if (Number.isNaN(date.getTime()) || date.toISOString().slice(0, 10) !== day)
    throw new Refusal(400, { message: `${field} must be a day of the calendar.`, field });
  return day;
};

const phoneNumber = record({
  type: oneOf("Home", "Mobile", "Work", "Business", "Fax"),
  number: text,
});

/**
 * Every field is optional, so an empty object is a valid set of preferences.
 */
const preferences = record<MemberPreferences>({
  sites: optional(
    record<MemberPreferences["sites"] & object>({
      primarySiteId: optional(text),
      preferredSiteIds: optional(list(text)),
      pickupSiteId: optional(text),
    }),
  ),
  genres: optional(record({ preferredGenreIds: optional(list(text)) })),
  contact: optional(
    record<MemberPreferences["contact"] & object>({
      contactMethods: optional(list(oneOf("Sms", "Email", "Mail", "Phone", "Fax"))),
      mailerFrequency: optional(oneOf("Never", "Weekly", "Fortnightly", "Monthly")),
      allowThirdPartyContact: optional(flag),
    }),
  ),
  customPreferences: optional(
    list(record({ customPreferenceId: number, customPreferenceOptionIds: list(number) })),
  ),
  allowThirdPartyProfiling: optional(flag),
  languageTag: optional(text),
});

/**
 * Name, contact details with their list of phone numbers, and preferences are not optional;
 * checkChoices relies on preferences being there.
 */
export const personalDetailsShape = record<MemberPersonalDetails>({
  name: record<PersonName>({
    givenName: nameText,
    familyName: nameText,
    middleName: optional(text),
  }),
  gender: optional(oneOf("NotSpecified", "Male", "Female", "Other")),
  birthDate: optional(calendarDay),
  nationalId: optional(text),
  externalId: optional(text),
  maritalStatus: optional(
    oneOf("NotSpecified", "Single", "Married", "Partnered", "Divorced", "Other"),
  ),
  educationLevelId: optional(text),
  occupationId: optional(text),
  interestSubscriptions: optional(list(record({ interestId: text, contactMethodIds: list(text) }))),
  contactDetails: record({
    phoneNumbers: list(phoneNumber),
    address: optional(
      record<Address>({
        line1: optional(text),
        line2: optional(text),
        suburb: optional(text),
        city: optional(text),
        state: optional(text),
        postCode: optional(text),
      }),
    ),
  }),
  preferences,
});

/**
 * Also true for an option that the preference doesn't have, not just for too many. Without custom
 * preferences the result is undefined, which the caller treats as false.
 */
const hasTooMany = (chain: Chain, details: MemberPersonalDetails) =>
  details.preferences.customPreferences?.some(
    ({ customPreferenceId, customPreferenceOptionIds }) => {
      const preference = masterDataOf(chain).customPreferences.find(
        ({ id }) => id === customPreferenceId,
      );
      // An unknown preference has no known options, so choosing any option for it is refused,
      // while an empty choice passes.
      const known = preference?.options.map(({ id }) => id) ?? [];
      // Without a limit, any number of the known options may be chosen.
      const { maximum = Infinity } = preference?.optionQuantityLimit ?? {};
      return (
        customPreferenceOptionIds.length > maximum ||
        !customPreferenceOptionIds.every((id) => known.includes(id))
      );
    },
  );

/** Refuses details that name something the chain doesn't have. */
export const checkChoices = (chain: Chain, details: MemberPersonalDetails) => {
  const offered = masterDataOf(chain);
  const { interestSubscriptions = [], preferences: preferred } = details;
  const { pickupSiteId, primarySiteId, preferredSiteIds } = preferred.sites ?? {};
  // Each row holds the code of the refusal, the records on offer and the chosen ids. Single
  // choices are wrapped in a list so that one loop can check them all.
  const choices: [code: number, offered: { id: string }[], chosen: (string | undefined)[]][] = [
    [30001, offered.interests, interestSubscriptions.map(({ interestId }) => interestId)],
    [
      30002,
      offered.interestContactMethods,
      interestSubscriptions.flatMap(({ contactMethodIds }) => contactMethodIds),
    ],
    [30003, offered.sites, [pickupSiteId]],
    [30004, offered.sites, [primarySiteId]],
    [30005, offered.sites, preferredSiteIds ?? []],
    [30006, offered.genres, preferred.genres?.preferredGenreIds ?? []],
    [30007, offered.educationLevels, [details.educationLevelId]],
    [30008, offered.occupations, [details.occupationId]],
  ];
  // A choice that was not made is skipped. The first row with an unknown id decides the code, so
  // the order of the rows matters when several are wrong.
  for (const [code, records, chosen] of choices)
    if (chosen.some((id) => id && !records.some((record) => record.id === id))) throw refuse(code);
  // Comes last and is refused with a message instead of a code.
  if (hasTooMany(chain, details))
    throw new Refusal(400, { message: "These custom preferences are not on offer." });
};
