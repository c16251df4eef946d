/*
 * Composes sample member forms from the public components: one for signing in and one for a
 * forgotten password.
 */
import { WexelMemberPasswordResetCreateFormComponent } from "../password-reset/MemberPasswordResetCreateForm.tsx";
import { WexelMemberPasswordResetCreateFormFieldComponent } from "../password-reset/MemberPasswordResetCreateFormField.tsx";
import { WexelMemberSignInFormComponent } from "./MemberSignInForm.tsx";
import { WexelMemberSignInFormFieldComponent } from "./MemberSignInFormField.tsx";

/**
 * The keys are readable titles. The fields are children of their form, so each example decides
 * which fields appear and in what order, and none of them passes events or config of its own.
 */
export const memberSignInFormExamples = {
  "Sign in": (
    <WexelMemberSignInFormComponent>
      <WexelMemberSignInFormFieldComponent name="Identifier" />
      <WexelMemberSignInFormFieldComponent name="Password" />
      <WexelMemberSignInFormFieldComponent name="Remember" />
    </WexelMemberSignInFormComponent>
  ),
  "Forgotten password": (
    <WexelMemberPasswordResetCreateFormComponent>
      <WexelMemberPasswordResetCreateFormFieldComponent name="Identifier" />
    </WexelMemberPasswordResetCreateFormComponent>
  ),
};
