/*
 * Fills a member form from stored details and merges newer details into it without losing edits.
 * It remembers which details the form was last filled from, as a field counts as edited when it
 * differs from those.
 */
import { useMemo, useState } from "react";
import { isDeepEqual } from "ulk-domain/records";
import type { MemberPersonalDetails } from "ulk-domain/sales-api/contract";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import { memberFormDataFromPersonalDetails } from "../details-form/memberFormData.ts";
import type { MemberFormData } from "../details-form/memberFormData.ts";
import { useMemberFormState } from "../details-form/useMemberFormState.ts";

type Values<Value> = Readonly<Record<string, Value>>;

/**
 * Comparing { city: "Bonn", name: "Ann" } with an earlier { city: "Köln", name: "Ann" } gives {
 * city: "Bonn" }. Equality is deep, so a rebuilt list with the same content is not an edit.
 */
const getTouched = <Value>(values: Values<Value>, before: Values<Value>) =>
  Object.fromEntries(
    Object.entries(values).filter(([key, value]) => !isDeepEqual(value, before[key])),
  );

/** Fields that the member has changed keep their values; the others get those of the newest details. */
const fillUntouchedFields = (
  formData: MemberFormData,
  before: MemberFormData,
  newest: MemberFormData,
): MemberFormData => ({
  ...newest,
  ...getTouched(formData, before),
  customPreferences: {
    ...newest.customPreferences,
    ...getTouched(formData.customPreferences, before.customPreferences),
  },
});

/** A form that is filled with a member's details, also when newer ones arrive. */
export const useMemberDetails = (
  details: MemberPersonalDetails,
  fieldValidation: FieldValidationConfigs,
) => {
  const [filledDetails, setFilledDetails] = useState(details);
  const stored = useMemo(() => memberFormDataFromPersonalDetails(details), [details]);
  const form = useMemberFormState(stored, fieldValidation, stored);
  // The new state arrives with the next render, so filledDetails below still holds the old
  // details, the base against which edits are recognised.
  if (details !== filledDetails) {
    setFilledDetails(details);
    form.setFormData((formData) =>
      fillUntouchedFields(formData, memberFormDataFromPersonalDetails(filledDetails), stored),
    );
  }
  return form;
};
