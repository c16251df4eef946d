import type { ReactElement } from "react";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import {
  passwordFieldDisplayTextSchema,
  textFieldDisplayTextSchema,
} from "../../forms/field/fieldTexts.ts";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import { InputField } from "../../forms/input/InputField.tsx";
import { InputType } from "../../forms/input/InputType.ts";
import { PasswordField } from "../../forms/password/PasswordField.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberFormField } from "../details-form/MemberFormField.tsx";
import {
  commonMemberFieldChecks,
  memberFormFieldPropsSchema,
} from "../details-form/memberFormFieldProps.ts";
import type { MemberFormFieldProps } from "../details-form/memberFormFieldProps.ts";
import { MemberFormFieldName } from "../details-form/memberFormFields.ts";
import { getMemberFormFieldDefaults, textsOfField } from "../details-form/memberFormTexts.ts";
import { useMemberFieldProps } from "../details-form/useMemberFieldProps.ts";
import type { MemberFieldProps } from "../details-form/useMemberFieldProps.ts";

/** What a member signs in with is asked for beside the details. */
const CredentialFieldName = { Email: "Email", Username: "Username", Password: "Password" } as const;
type CredentialFieldName = keyof typeof CredentialFieldName;

export const MemberSignUpFormFieldName = { ...MemberFormFieldName, ...CredentialFieldName };
export type MemberSignUpFormFieldName = keyof typeof MemberSignUpFormFieldName;

const credentialTexts = {
  Email: textsOfField("Email address", "email"),
  Username: textsOfField("Username", "username"),
  Password: { label: "Password" },
} satisfies Record<CredentialFieldName, object>;

const isCredential = (name: string): name is CredentialFieldName =>
  Object.hasOwn(CredentialFieldName, name);

const css = cssBlock("wx-member-sign-up-form-field");

const EmailField = (props: MemberFieldProps) => (
  <InputField
    {...useMemberFieldProps<string>(props)}
    type={InputType.Email}
    autoCompleteType={AutoCompleteToken.Email}
  />
);

const UsernameField = (props: MemberFieldProps) => (
  <InputField
    {...useMemberFieldProps<string>(props)}
    autoCompleteType={AutoCompleteToken.Username}
  />
);

const NewPasswordField = (props: MemberFieldProps) => (
  <PasswordField {...useMemberFieldProps<string>(props)} />
);

const credentialFields: Record<CredentialFieldName, (props: MemberFieldProps) => ReactElement> = {
  Email: EmailField,
  Username: UsernameField,
  Password: NewPasswordField,
};

type MemberSignUpFormFieldProps = Omit<MemberFormFieldProps, "name"> & {
  name: MemberSignUpFormFieldName;
};

/** One field of the form for new members. */
export const MemberSignUpFormField = ({ name, ...props }: MemberSignUpFormFieldProps) => {
  if (!isCredential(name)) return <MemberFormField classBuilder={css} {...props} name={name} />;
  const Field = credentialFields[name];
  const { displayText = credentialTexts[name] } = props;
  return <Field classBuilder={css} {...props} name={name} displayText={displayText} />;
};
MemberSignUpFormField.displayName = "MemberSignUpFormField";

const { any, isEqualTo, object, oneOf } = validators;

const schema = any<SchemaCheck>([
  memberFormFieldPropsSchema,
  object({
    ...commonMemberFieldChecks,
    name: oneOf([CredentialFieldName.Email, CredentialFieldName.Username]),
    displayText: textFieldDisplayTextSchema,
  }),
  object({
    ...commonMemberFieldChecks,
    name: isEqualTo(CredentialFieldName.Password),
    displayText: passwordFieldDisplayTextSchema,
  }),
]) as SchemaCheck<MemberSignUpFormFieldProps>;

const getDefaults = (given: object) => {
  const { name } = given as { name: string };
  return isCredential(name)
    ? { displayText: credentialTexts[name] }
    : getMemberFormFieldDefaults({ name }, "MemberSignUpFormField");
};

export const WexelMemberSignUpFormFieldComponent = publicComponent(
  MemberSignUpFormField,
  getDefaults,
  schema,
);
