/*
 * Joins the general member form to the sign-up request. The validation from the props is merged
 * with the password rules from the app's settings and handed to the form's state, which also
 * receives the last e-mail address the guest used. On submit, the typed data becomes a request for
 * the given club and goes to the domain together with the captcha's response. An error from there
 * is turned into a notification with this form's texts.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { signUpMember } from "ulk-domain/member/session";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { formConfigSchema, formDisplayTextSchema } from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import {
  emailFieldValidationSchema,
  textFieldValidationSchema,
} from "../../frame/settings/fieldValidationSchemas.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { MemberForm } from "../details-form/MemberForm.tsx";
import {
  defaultMemberDetailsFieldValidation,
  memberDetailsFieldChecks,
} from "../details-form/memberFormFields.ts";
import { memberFormButtonDefaults, memberFormChecks } from "../details-form/memberFormProps.ts";
import { defaultMemberDetailsFormDisplayText } from "../details-form/memberFormTexts.ts";
import { useMemberFormState } from "../details-form/useMemberFormState.ts";
import { useLastValidatedEmail } from "../small-form/memberIdentifier.ts";
import { smallFormDefaults, smallFormRefSchema } from "../small-form/smallFormProps.ts";
import { buildMemberSignUpRequest, emptyMemberSignUpFormData } from "./memberSignUpFormData.ts";
import type { MemberSignUpFormData } from "./memberSignUpFormData.ts";
import { getSignUpErrorNotificationDetails, signUpNoticeTexts } from "./signUpNotices.ts";

export type MemberSignUpFormHandle = FormHandle<MemberSignUpFormData>;

/**
 * Later entries win over the spread ones, so their order matters. Neither e-mail address nor
 * username is required by default, though a config can require either. The title for a wrong
 * e-mail format is undefined, so that notice shows its message alone unless a title is given.
 */
export const memberSignUpFormDefaults = {
  ...smallFormDefaults,
  clubId: undefined,
  config: {
    ...memberFormButtonDefaults,
    validation: {
      ...defaultMemberDetailsFieldValidation,
      email: { type: "Email", required: false },
      username: { type: "Text", required: false },
      password: { isHidden: false },
    },
  },
  displayText: {
    ...defaultMemberDetailsFormDisplayText,
    ...signUpNoticeTexts,
    errorEmailFormatTitle: undefined,
  },
} as const;

const { boolean, nonEmptyString, number, object, optional } = validators;

/**
 * The entries below a spread replace those of the same name in it. The title for the e-mail format
 * has its own check because, unlike the other sign-up texts, it has no default wording and may
 * stay undefined.
 */
const schema = object({
  ...memberFormChecks,
  /** The club that the guest joins. */
  clubId: number(),
  config: object({
    ...formConfigSchema,
    validation: object({
      ...memberDetailsFieldChecks,
      /** It follows the rules that all forms share. */
      password: object({ isHidden: boolean() }),
      email: emailFieldValidationSchema,
      username: textFieldValidationSchema,
    }),
  }),
  displayText: textsSchema(memberSignUpFormDefaults.displayText, {
    ...formDisplayTextSchema,
    errorEmailFormatTitle: optional(nonEmptyString),
  }),
  ref: smallFormRefSchema<MemberSignUpFormData>(),
});

const css = cssBlock("wx-member-sign-up-form");

/** Makes a guest a member, and signs them in. */
export const MemberSignUpForm = observer((props: CheckedBy<typeof schema>) => {
  const { clubId, config, displayText } = props;
  const { password } = useConfig().form.fieldValidation;
  // The form's own password entry is spread last, so its isHidden wins while the other shared
  // rules stay. The result is memoised so that the form's state gets the same object until one of
  // the two sources changes.
  const validation = useMemo(
    () => ({ ...config.validation, password: { ...password, ...config.validation.password } }),
    [config.validation, password],
  );
  const form = useMemberFormState(emptyMemberSignUpFormData, validation);
  // The second argument says that the address is wanted here whatever the chain's members sign in
  // with. Without it, a chain that uses usernames would get no prefilled address.
  useLastValidatedEmail(form.setFormData, true);
  // The given props are spread first, so that none of them can replace the state, the captcha
  // action, the submit or the failure handling set after them.
  return (
    <div className={css.block()}>
      <MemberForm
        {...props}
        form={form}
        captchaAction={CaptchaAction.MemberSignUp}
        submit={(formData, captchaResponse) =>
          signUpMember(buildMemberSignUpRequest(formData, clubId), captchaResponse)
        }
        getFailure={(error) => getSignUpErrorNotificationDetails(error, displayText)}
      />
    </div>
  );
});
MemberSignUpForm.displayName = "MemberSignUpForm";

export const WexelMemberSignUpFormComponent = publicComponent(
  MemberSignUpForm,
  memberSignUpFormDefaults,
  schema,
);
