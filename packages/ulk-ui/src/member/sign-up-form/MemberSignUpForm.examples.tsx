/*
 * Shows the sign-up form for club 1 with four of its fields, after storing the example master
 * data.
 */
import { storeExampleMasterData } from "../details-form/exampleMasterData.ts";
import { WexelMemberSignUpFormComponent } from "./MemberSignUpForm.tsx";
import { WexelMemberSignUpFormFieldComponent } from "./MemberSignUpFormField.tsx";

// Runs when the module loads, so the data is stored before an example can be drawn.
storeExampleMasterData();

export const memberSignUpFormExamples = {
  "Sign up": (
    <WexelMemberSignUpFormComponent clubId={1}>
      <WexelMemberSignUpFormFieldComponent name="GivenName" />
      <WexelMemberSignUpFormFieldComponent name="Email" />
      <WexelMemberSignUpFormFieldComponent name="Password" />
      <WexelMemberSignUpFormFieldComponent name="TermsAndConditions" />
    </WexelMemberSignUpFormComponent>
  ),
};
