import { WexelMemberSignUpFormComponent } from "./MemberSignUpForm.tsx";
import { WexelMemberSignUpFormFieldComponent } from "./MemberSignUpFormField.tsx";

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
