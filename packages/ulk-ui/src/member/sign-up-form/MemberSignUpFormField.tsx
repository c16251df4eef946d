/*
 * Draws one field of the sign-up form, chosen by its name. E-mail address, username and password
 * have texts and controls of their own here, while other names go on to the field that the member
 * details use. The public component picks its defaults by the same split, and its schema has
 * separate shapes for the two groups. A new credential therefore needs an entry among the names,
 * the texts, the controls and the schema.
 */
import { memo } from "react";
import type { ComponentType } from "react";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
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
import type {
  CommonMemberFieldProps,
  MemberFormFieldProps,
} from "../details-form/memberFormFieldProps.ts";
import { MemberFormFieldName } from "../details-form/memberFormFields.ts";
import { getMemberFormFieldDefaults, textsOfField } from "../details-form/memberFormTexts.ts";
import { useMemberFieldProps } from "../details-form/useMemberFieldProps.ts";
import type { MemberControlProps } from "../details-form/useMemberFieldProps.ts";

/** What a member signs in with is asked for beside the details. */
const CredentialFieldName = { Email: "Email", Username: "Username", Password: "Password" } as const;
type CredentialFieldName = keyof typeof CredentialFieldName;

export const MemberSignUpFormFieldName = { ...MemberFormFieldName, ...CredentialFieldName };
export type MemberSignUpFormFieldName = keyof typeof MemberSignUpFormFieldName;

/**
 * Leaving out a credential here fails to compile, because satisfies checks the keys while each
 * entry keeps its exact type.
 */
const credentialTexts = {
  Email: textsOfField("Email address", "email"),
  Username: textsOfField("Username", "username"),
  Password: { label: "Password" },
} satisfies Record<CredentialFieldName, object>;

/**
 * Looks at own keys only, so an inherited name such as "toString" does not pass for a credential.
 */
const isCredential = (name: string): name is CredentialFieldName =>
  Object.hasOwn(CredentialFieldName, name);

/**
 * Serves as the default class builder: the given props are spread after it and can bring their
 * own.
 */
const css = cssBlock("wx-member-sign-up-form-field");

const EmailControl = memo((field: MemberControlProps<string>) => (
  <InputField {...field} type={InputType.Email} autoCompleteType={AutoCompleteToken.Email} />
));
EmailControl.displayName = "EmailControl";

const UsernameControl = memo((field: MemberControlProps<string>) => (
  <InputField {...field} autoCompleteType={AutoCompleteToken.Username} />
));
UsernameControl.displayName = "UsernameControl";

/**
 * Created once for the module. A memo made while drawing would be a new component each time, and
 * the input would be mounted again and lose its focus.
 */
const credentialControls = {
  Email: EmailControl,
  Username: UsernameControl,
  Password: memo(PasswordField),
} satisfies Record<CredentialFieldName, ComponentType<MemberControlProps<string>>>;

interface CredentialFieldProps extends CommonMemberFieldProps {
  name: CredentialFieldName;
  displayText?: FieldDisplayText;
}

const CredentialField = (props: CredentialFieldProps) => {
  // The default is for callers that draw the field directly; the public component gets the same
  // texts from getDefaults.
  const { name, displayText = credentialTexts[name] } = props;
  const Control = credentialControls[name];
  // The texts follow the spread, as an undefined displayText in the props would otherwise undo the
  // default.
  return <Control {...useMemberFieldProps<string>({ ...props, displayText })} />;
};
CredentialField.displayName = "CredentialField";

type MemberSignUpFormFieldProps = Omit<MemberFormFieldProps, "name"> & {
  name: MemberSignUpFormFieldName;
};

/** One field of the form for new members. */
export const MemberSignUpFormField = ({ name, ...props }: MemberSignUpFormFieldProps) =>
  isCredential(name) ? (
    <CredentialField classBuilder={css} {...props} name={name} />
  ) : (
    <MemberFormField classBuilder={css} {...props} name={name} />
  );
MemberSignUpFormField.displayName = "MemberSignUpFormField";

const { any, isEqualTo, object, oneOf } = validators;

/**
 * A field is valid if one of the shapes accepts it: "Username" with the texts of a text field
 * passes by the second. Password stands apart because its texts have a schema of their own.
 */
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

/**
 * Works on the props as given, so the type of the name is assumed here. "Email" yields its
 * credential texts, and a name that is no credential is left to the defaults of the member
 * details.
 */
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
