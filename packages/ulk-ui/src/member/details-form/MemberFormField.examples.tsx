/*
 * Sets up examples of the member form's fields, grouped by topic, each group inside a form with a
 * few given values. The example master data is stored before the groups are built.
 */
import { storeExampleMasterData } from "./exampleMasterData.ts";
import { MemberFormField } from "./MemberFormField.tsx";
import type { MemberFormFieldName } from "./memberFormFields.ts";
import { getMemberFormFieldDefaults } from "./memberFormTexts.ts";
import { DetailsForm } from "./testing/DetailsForm.tsx";

/**
 * Takes each field's props from the shared defaults by name, so the examples show the standard
 * texts.
 */
const drawFields = (names: readonly MemberFormFieldName[], readonly = false) =>
  names.map((name) => (
    <MemberFormField
      key={name}
      {...getMemberFormFieldDefaults({ name }, "DetailsForm")}
      readonly={readonly}
    />
  ));

// Has to stay above the examples, whose field props are worked out as soon as this module loads.
storeExampleMasterData();

export const memberFormFieldExamples = {
  "Personal details": (
    <DetailsForm given={{ givenName: "Mira" }}>
      {drawFields(["GivenName", "HomeNumber", "DateOfBirth", "Gender"])}
    </DetailsForm>
  ),
  Consent: <DetailsForm>{drawFields(["Newsletter", "TermsAndConditions"])}</DetailsForm>,
  "Read-only": (
    <DetailsForm given={{ familyName: "Okafor", allowThirdPartyContact: true }}>
      {drawFields(["FamilyName", "AllowThirdPartyContact"], true)}
    </DetailsForm>
  ),
};
