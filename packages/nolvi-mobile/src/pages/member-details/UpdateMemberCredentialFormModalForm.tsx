/*
 * Picks and fills the form that changes an email, username or password. A table maps each
 * credential to a function that renders the shared CredentialForm with the matching form
 * component, field component, texts and field order. After the form has mounted, an effect writes
 * the member's current email or username into it through the ref that the modal also uses to
 * submit. That ref is therefore shared between the modal and this component.
 */
import { useMemberDetailsLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import type { ComponentType, ReactElement, ReactNode, RefObject } from "react";
import { getMember } from "ulk-domain/member/account";
import {
  WexelUpdateMemberEmailFormComponent,
  WexelUpdateMemberEmailFormFieldComponent,
  WexelUpdateMemberPasswordFormComponent,
  WexelUpdateMemberPasswordFormFieldComponent,
  WexelUpdateMemberUsernameFormComponent,
  WexelUpdateMemberUsernameFormFieldComponent,
} from "ulk-ui/member";
import type { MemberCredentialField } from "ulk-ui/member";
import { pickFieldTexts } from "../../controls/pickFieldTexts.ts";

/**
 * What the modal and the effect below need from a form. The three credential forms share this one
 * handle, so each value in setFormData is optional and a caller passes just the one it wants to
 * set.
 */
export interface CredentialFormHandle {
  attemptSubmit(): Promise<boolean>;
  setFormData(values: { email?: string; username?: string; currentPassword?: string }): void;
}

interface CredentialFormProps {
  formId: string;
  events: object;
  ref: RefObject<CredentialFormHandle | null>;
}

/**
 * Name ties fieldNames to the names that Field accepts, so a field of another form does not
 * compile.
 */
interface CredentialFormParts<Name extends string> extends CredentialFormProps {
  textsName: "updateEmailForm" | "updatePasswordForm" | "updateUsernameForm";
  Form: ComponentType<
    CredentialFormProps & { config: object; displayText: object; children: ReactNode }
  >;
  Field: ComponentType<{ name: Name; displayText?: object }>;
  /**
   * Also the order in which the fields are drawn.
   */
  fieldNames: readonly Name[];
}

/** The modal has a button of its own. */
const config = { submitButton: { show: false }, cancelButton: { show: false } };

/**
 * Draws a form from its parts. The rest left after destructuring, formId and events, goes to Form
 * unchanged.
 */
const CredentialForm = <Name extends string>(props: CredentialFormParts<Name>) => {
  const { textsName, Form, Field, fieldNames, ref, ...form } = props;
  // The texts of a form may be absent; an empty record then keeps the filter and pickFieldTexts
  // working, and the form gets no texts of its own.
  const texts = useMemberDetailsLanguageText().omnichannel[textsName] ?? {};
  // Without those of its fields, which are records.
  const ownTexts = Object.entries(texts).filter(([, text]) => typeof text === "string");
  return (
    <Form {...form} ref={ref} config={config} displayText={Object.fromEntries(ownTexts)}>
      {fieldNames.map((name) => (
        <Field key={name} name={name} {...pickFieldTexts(texts, name)} />
      ))}
    </Form>
  );
};

/**
 * The Record type requires an entry for each credential, so a new one without a form fails to
 * compile. The entries are called as plain functions and not mounted as components, so they should
 * hold no hooks themselves.
 */
const forms: Record<MemberCredentialField, (props: CredentialFormProps) => ReactElement> = {
  Email: (props) => (
    <CredentialForm
      {...props}
      textsName="updateEmailForm"
      Form={WexelUpdateMemberEmailFormComponent}
      Field={WexelUpdateMemberEmailFormFieldComponent}
      fieldNames={["Email", "CurrentPassword", "Captcha"]}
    />
  ),
  Username: (props) => (
    <CredentialForm
      {...props}
      textsName="updateUsernameForm"
      Form={WexelUpdateMemberUsernameFormComponent}
      Field={WexelUpdateMemberUsernameFormFieldComponent}
      fieldNames={["Username", "CurrentPassword", "Captcha"]}
    />
  ),
  // Unlike the other two, this form asks for the current password before the new value.
  Password: (props) => (
    <CredentialForm
      {...props}
      textsName="updatePasswordForm"
      Form={WexelUpdateMemberPasswordFormComponent}
      Field={WexelUpdateMemberPasswordFormFieldComponent}
      fieldNames={["CurrentPassword", "Password", "Captcha"]}
    />
  ),
};

/** The form for one credential, which opens with the current one unless that is the password. */
export const UpdateMemberCredentialFormModalForm = ({
  fieldToUpdate,
  ...props
}: CredentialFormProps & { fieldToUpdate: MemberCredentialField }) => {
  // An effect event reads the latest props when it runs, so the ref and the field need not be
  // dependencies of the effect. A member without an email or username gives an empty field, and
  // for a password nothing is filled in.
  const fill = useEffectEvent(() => {
    const { email, username } = getMember()?.credentials ?? {};
    if (fieldToUpdate === "Email") props.ref.current?.setFormData({ email: email ?? "" });
    if (fieldToUpdate === "Username") props.ref.current?.setFormData({ username: username ?? "" });
  });
  // Runs after React has attached the ref, so the handle can be called on first mount. When the
  // field changes, a different form component mounts and this fills it again; other re-renders
  // leave what the member typed alone.
  useEffect(() => fill(), [fieldToUpdate]);
  return forms[fieldToUpdate](props);
};
UpdateMemberCredentialFormModalForm.displayName = "UpdateMemberCredentialFormModalForm";
