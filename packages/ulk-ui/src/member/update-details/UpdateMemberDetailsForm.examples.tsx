/*
 * Draws the form for changing a member's details with a fixed member. It starts at the part that
 * is given its member as a prop, so no sign-in is needed.
 */
import { storeExampleMasterData } from "../details-form/exampleMasterData.ts";
import { exampleMember } from "../exampleMember.ts";
import { LoadedMemberForm, updateMemberDetailsFormDefaults } from "./UpdateMemberDetailsForm.tsx";
import { WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent } from "./UpdateMemberDetailsFormCustomPreferencesSection.tsx";
import { WexelUpdateMemberDetailsFormFieldComponent } from "./UpdateMemberDetailsFormField.tsx";

// Runs on import, ahead of any drawing, so the stored master data is there for the fields.
storeExampleMasterData();

export const updateMemberDetailsFormExamples = {
  "Changing details": (
    <LoadedMemberForm {...updateMemberDetailsFormDefaults} member={exampleMember}>
      <WexelUpdateMemberDetailsFormFieldComponent name="GivenName" />
      <WexelUpdateMemberDetailsFormFieldComponent name="FamilyName" />
      <WexelUpdateMemberDetailsFormFieldComponent name="PrimarySite" />
      <WexelUpdateMemberDetailsFormFieldComponent name="FavouriteGenres" />
      <WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent />
    </LoadedMemberForm>
  ),
};
