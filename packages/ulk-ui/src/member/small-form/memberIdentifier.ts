/*
 * Deals with the choice between e-mail address and username as the identifier of a chain's
 * members. The configuration decides which field is shown and which one is required. For forms
 * that ask for an e-mail address, a hook fills in the one that was validated last.
 */
import { useEffect, useEffectEvent } from "react";
import { configurationSettings, MemberIdentifier } from "ulk-domain/configuration";
import { getLastValidatedEmail } from "ulk-domain/member/account";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import {
  emailFieldValidationSchema,
  textFieldValidationSchema,
} from "../../frame/settings/fieldValidationSchemas.ts";
import type { SmallFormField } from "./createSmallFormField.tsx";
import { EmailControl, TextControl } from "./smallFormControls.tsx";

/** Only the one that the chain's members sign in with is shown. */
export const emptyIdentifiers = { username: "", email: "" };

export const identifierValidationDefaults = {
  email: { type: "Email", required: false },
  username: { type: "Text", required: false, maxLength: 100 },
} as const;

export const identifierValidationChecks = {
  email: emailFieldValidationSchema,
  username: textFieldValidationSchema,
};

/**
 * Read on each call rather than once at import, so the configuration current at that moment
 * counts.
 */
const getMemberIdentifier = () =>
  configurationSettings.data.loyalty.authentication.memberIdentifier;

/** Requires the identifier that the member is asked for. */
export const requireIdentifier = <Validation extends FieldValidationConfigs>(
  validation: Validation & Pick<FieldValidationConfigs, "email" | "username">,
) => {
  const identifier = getMemberIdentifier();
  // Overrides any required given before. If members sign in by e-mail address, email becomes
  // required and username does not; with usernames it is the other way round.
  return {
    ...validation,
    email: { ...validation.email, required: identifier === MemberIdentifier.Email },
    username: { ...validation.username, required: identifier === MemberIdentifier.Username },
  };
};

/**
 * "Email" gives "Email is required." and "The email you entered has an invalid format."
 */
const textsOf = (label: string) => ({
  label,
  requiredMessage: `${label} is required.`,
  formatMessage: `The ${label.toLowerCase()} you entered has an invalid format.`,
});

/**
 * The record is typed by MemberIdentifier, so a further kind of identifier does not compile until
 * it has a field here.
 */
const identifierFields: Record<MemberIdentifier, SmallFormField> = {
  Email: {
    dataKey: "email",
    Control: EmailControl,
    displayText: textsOf("Email"),
    autoCompleteType: AutoCompleteToken.Email,
  },
  Username: {
    dataKey: "username",
    Control: TextControl,
    displayText: textsOf("Username"),
    autoCompleteType: AutoCompleteToken.Username,
  },
};

export const getIdentifierField = () => identifierFields[getMemberIdentifier()];

type ChangeData<Data> = (change: (data: Data) => Data) => void;

/** Fills in the e-mail address that the guest has used before, unless one has been typed meanwhile. */
export const useLastValidatedEmail = <Data extends { email: string }>(
  setFormData: ChangeData<Data>,
  isEmailAsked = getMemberIdentifier() === MemberIdentifier.Email,
) => {
  const fill = useEffectEvent(async () => {
    const email = isEmailAsked ? await getLastValidatedEmail() : undefined;
    // The check runs on the data at the time the address arrives, not when the request began, so
    // an address typed during the wait stays.
    if (email) setFormData((data) => (data.email ? data : { ...data, email }));
  });
  // Runs on mounting and again if isEmailAsked changes. The promise is discarded with void,
  // because an effect may return nothing but a cleanup function.
  useEffect(() => void fill(), [isEmailAsked]);
};
