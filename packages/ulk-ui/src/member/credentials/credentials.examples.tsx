/*
 * Shows the forms and prompts for a member's credentials, and the button that deletes the account.
 * The fields are passed to each form as children, in the order in which they should appear, and
 * their names must be known to the field component of that same form.
 */
import { MemberComponentContext } from "../context/MemberContextValue.ts";
import { WexelDeleteMemberButtonComponent } from "../delete-member/DeleteMemberButton.tsx";
import { WexelDeleteMemberFormFieldComponent } from "../delete-member/DeleteMemberFormField.tsx";
import { exampleMember } from "../exampleMember.ts";
import {
  WexelUpdateMemberEmailFormFieldComponent,
  WexelUpdateMemberPasswordFormFieldComponent,
  WexelUpdateMemberUsernameFormFieldComponent,
} from "./credentialFields.tsx";
import { WexelUpdateMemberCredentialPromptFormComponent } from "./UpdateMemberCredentialPromptForm.tsx";
import { WexelUpdateMemberEmailFormComponent } from "./UpdateMemberEmailForm.tsx";
import { WexelUpdateMemberPasswordFormComponent } from "./UpdateMemberPasswordForm.tsx";
import { WexelUpdateMemberUsernameFormComponent } from "./UpdateMemberUsernameForm.tsx";

/**
 * Only the delete button is wrapped in a context with the example member. The prompts read the
 * account store instead, so the e-mail prompt stays empty unless a member is loaded there, while
 * the password prompt shows its dots either way. Texts and settings aren't given, so the examples
 * show the defaults.
 */
export const credentialsExamples = {
  "What can be changed": (
    <>
      <WexelUpdateMemberCredentialPromptFormComponent fieldToUpdate="Email" />
      <WexelUpdateMemberCredentialPromptFormComponent fieldToUpdate="Password" />
    </>
  ),
  "New e-mail address": (
    <WexelUpdateMemberEmailFormComponent>
      <WexelUpdateMemberEmailFormFieldComponent name="Email" />
      <WexelUpdateMemberEmailFormFieldComponent name="CurrentPassword" />
    </WexelUpdateMemberEmailFormComponent>
  ),
  "New username": (
    <WexelUpdateMemberUsernameFormComponent>
      <WexelUpdateMemberUsernameFormFieldComponent name="Username" />
      <WexelUpdateMemberUsernameFormFieldComponent name="CurrentPassword" />
    </WexelUpdateMemberUsernameFormComponent>
  ),
  "New password": (
    <WexelUpdateMemberPasswordFormComponent>
      <WexelUpdateMemberPasswordFormFieldComponent name="CurrentPassword" />
      <WexelUpdateMemberPasswordFormFieldComponent name="Password" />
    </WexelUpdateMemberPasswordFormComponent>
  ),
  "Deleting the account": (
    <MemberComponentContext value={{ member: exampleMember }}>
      <WexelDeleteMemberButtonComponent>
        <WexelDeleteMemberFormFieldComponent name="CurrentPassword" />
      </WexelDeleteMemberButtonComponent>
    </MemberComponentContext>
  ),
};
