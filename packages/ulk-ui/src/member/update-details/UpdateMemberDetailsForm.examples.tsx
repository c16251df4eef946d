import { exampleMember } from "../exampleMember.ts";
import { LoadedMemberForm, updateMemberDetailsFormDefaults } from "./UpdateMemberDetailsForm.tsx";
import { WexelUpdateMemberDetailsFormFieldComponent } from "./UpdateMemberDetailsFormField.tsx";

export const updateMemberDetailsFormExamples = {
  "Changing details": (
    <LoadedMemberForm {...updateMemberDetailsFormDefaults} member={exampleMember}>
      <WexelUpdateMemberDetailsFormFieldComponent name="GivenName" />
      <WexelUpdateMemberDetailsFormFieldComponent name="FamilyName" />
      <WexelUpdateMemberDetailsFormFieldComponent name="Newsletter" />
    </LoadedMemberForm>
  ),
};
