/*
 * Lets a signed-in member edit the personal details that are already stored for them. The outer
 * component picks the member to show and passes them through Loaded to the inner form, which fills
 * its fields with useMemberDetails and sends the edits with updateMemberPersonalDetails. The last
 * known member is kept in state, so that the form stays mounted while a session has ended.
 * Defaults and schema are built on those shared with other member forms and meet in the public
 * component at the end.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { getMember, updateMemberPersonalDetails } from "ulk-domain/member/account";
import { hasSessionEnded, isMemberSignedIn, loadMember } from "ulk-domain/member/session";
import type { Member } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { FieldSkeleton } from "../../forms/field/FieldSkeleton.tsx";
import { formConfigSchema } from "../../forms/form/formConfig.ts";
import { FormSkeleton } from "../../forms/form/FormSkeleton.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { buildMemberPersonalDetails } from "../details-form/buildMemberPersonalDetails.ts";
import { MemberForm } from "../details-form/MemberForm.tsx";
import type { MemberFormData } from "../details-form/memberFormData.ts";
import {
  defaultMemberDetailsFieldValidation,
  memberDetailsFieldChecks,
} from "../details-form/memberFormFields.ts";
import { memberFormButtonDefaults, memberFormChecks } from "../details-form/memberFormProps.ts";
import {
  defaultMemberDetailsFormDisplayText,
  memberDetailsFormDisplayTextSchema,
} from "../details-form/memberFormTexts.ts";
import { smallFormDefaults, smallFormRefSchema } from "../small-form/smallFormProps.ts";
import { useMemberDetails } from "./useMemberDetails.ts";

/**
 * Spreading is shallow: the config and displayText given here replace any in smallFormDefaults
 * instead of merging with them. Whatever the form needs in these two groups must therefore be
 * spread in from the member form's own defaults.
 */
export const updateMemberDetailsFormDefaults = {
  ...smallFormDefaults,
  config: {
    ...memberFormButtonDefaults,
    validation: {
      ...defaultMemberDetailsFieldValidation,
      // Members agreed to them when they signed up.
      termsAndConditions: { type: "Other", required: false },
    },
  },
  displayText: {
    ...defaultMemberDetailsFormDisplayText,
    submitButtonLabel: "Update details",
    formSubmittedMessage: "Your details have been updated.",
    errorFailedToSaveTitle: "Failed to update your details.",
  },
} as const;

const { object } = validators;

/**
 * The type of the props is derived from this schema, so a new setting has to be added here before
 * the components can read it.
 */
const schema = object({
  ...memberFormChecks,
  config: object({ ...formConfigSchema, validation: object(memberDetailsFieldChecks) }),
  displayText: memberDetailsFormDisplayTextSchema,
  ref: smallFormRefSchema<MemberFormData>(),
});
type UpdateMemberDetailsFormProps = CheckedBy<typeof schema>;

const css = cssBlock("wx-update-member-details-form");

/**
 * Needs a member who is already there, as the form's state starts from their details. On submit,
 * the typed data is combined with the stored details of the latest render.
 */
export const LoadedMemberForm = observer(
  (props: UpdateMemberDetailsFormProps & { member: Member }) => {
    const { config, displayText, member } = props;
    const form = useMemberDetails(member.personalDetails, config.validation);
    return (
      <MemberForm
        {...props}
        form={form}
        captchaAction={CaptchaAction.UpdateMemberDetails}
        submit={(formData, captchaResponse) =>
          updateMemberPersonalDetails(
            buildMemberPersonalDetails(formData, member.personalDetails),
            captchaResponse,
          )
        }
        getFailure={() => ({
          id: "update-member-details-form-error-failed-to-save",
          title: displayText.errorFailedToSaveTitle,
          messages: [displayText.errorFailedToSaveMessage],
        })}
      />
    );
  },
);
LoadedMemberForm.displayName = "LoadedMemberForm";

/**
 * Changes the signed-in member's details. If the server ends their session, the form is hidden until they
 * have signed in again, and keeps what they typed.
 */
export const UpdateMemberDetailsForm = observer((props: UpdateMemberDetailsFormProps) => {
  const member = getMember();
  const [lastMember, setLastMember] = useState(member);
  // Setting state while rendering makes React run this component again before its children. The
  // comparison ends that after one round, provided getMember returns the same object while nothing
  // has changed. Once the member is gone the condition fails, so lastMember keeps the previous
  // one.
  if (member && member !== lastMember) setLastMember(member);
  // Returning null unmounts the form and loses what was typed, so an ended session has to get past
  // this line.
  if (!isMemberSignedIn() && !hasSessionEnded()) return null;
  // Hidden only if a member was known before: when there has been none yet, the skeleton has to be
  // visible. A different hash mounts a fresh form through the key, while a new member object with
  // the same hash keeps the form and leaves merging to useMemberDetails.
  return (
    <div className={css.block()} hidden={!member && lastMember !== undefined}>
      <Loaded
        // They may have changed on another device. What is known of them can be edited meanwhile.
        load={() => loadMember(true)}
        data={member ?? lastMember}
        skeleton={
          <FormSkeleton config={props.config} showButtons={props.config.submitButton.show}>
            <FieldSkeleton showLabel />
            <FieldSkeleton showLabel />
            <FieldSkeleton showLabel />
          </FormSkeleton>
        }
      >
        {(loaded) => <LoadedMemberForm key={loaded.hash} {...props} member={loaded} />}
      </Loaded>
    </div>
  );
});
UpdateMemberDetailsForm.displayName = "UpdateMemberDetailsForm";

export const WexelUpdateMemberDetailsFormComponent = publicComponent(
  UpdateMemberDetailsForm,
  updateMemberDetailsFormDefaults,
  schema,
);
