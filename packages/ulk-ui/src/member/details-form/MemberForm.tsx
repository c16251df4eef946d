/*
 * Wraps the fields for a member's details in a form and a context, and turns the outcome of a
 * submit into a notification. The state comes from outside: the fields reach it through the
 * context, while the form validates and submits the data of the current render. After a submit,
 * the host's own event comes first and the notification second, for success as for failure. What
 * is sent, and how a failure is worded, is left to the caller.
 */
import type { ReactNode, Ref } from "react";
import { getMember } from "ulk-domain/member/account";
import { showErrorNotification, showSuccessNotification } from "ulk-domain/notifications";
import type { NotificationDetails } from "ulk-domain/notifications";
import type { Member } from "ulk-domain/sales-api/contract";
import type { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { Form } from "../../forms/form/Form.tsx";
import type { FormEvents, FormHandle, FormProps } from "../../forms/form/FormProps.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { MemberFormData } from "./memberFormData.ts";
import { MemberFormContext } from "./MemberFormContext.ts";
import type { MemberFormState } from "./useMemberFormState.ts";

interface MemberFormProps<Data extends MemberFormData> extends Pick<
  FormProps,
  "config" | "assets"
> {
  form: MemberFormState<Data>;
  captchaAction: CaptchaAction;
  submit: (formData: Data, captchaResponse?: string) => Promise<unknown>;
  getFailure: (error: unknown) => NotificationDetails;
  formId?: string;
  displayText: NonNullable<FormProps["displayText"]> & { formSubmittedMessage: string };
  /**
   * The host can't pass its own submit event, as that place is taken by the submit function. Its
   * success event receives the member.
   */
  events: Omit<FormEvents, "onSubmit" | "onAfterSuccessfulSubmit"> & {
    onAfterSuccessfulSubmit?: (member: Member) => unknown;
  };
  ref?: Ref<FormHandle<Data>>;
  children?: ReactNode;
}

const css = cssBlock("wx-member-form");

/** The form around the fields for a member's details, which says what has become of them. */
export const MemberForm = <Data extends MemberFormData>(props: MemberFormProps<Data>) => {
  const { form, captchaAction, displayText, events } = props;
  const { formData, setFormData, validator } = form;

  const succeed = async () => {
    // Read after the submit rather than during render, so the host gets the member as known at
    // that moment. Without one its event is skipped, but the success message is still shown.
    const member = getMember();
    // The message waits for the host's handler, and doesn't appear if that handler rejects.
    if (member) await events.onAfterSuccessfulSubmit?.(member);
    showSuccessNotification({
      id: "member-form-success-submit",
      messages: [displayText.formSubmittedMessage],
    });
  };
  const fail = (error: unknown) => {
    // Unlike the success event, this one isn't awaited, so the error message follows at once.
    events.onAfterFailedSubmit?.(error);
    showErrorNotification(props.getFailure(error), error);
  };
  // The context value is a new object in each render, so whatever reads the context renders again
  // whenever this form does.
  return (
    <MemberFormContext value={{ ...form, captchaAction }}>
      <Form
        ref={props.ref}
        id={props.formId}
        className={css.block()}
        config={props.config}
        displayText={displayText}
        assets={props.assets}
        validator={() => validator.validateForm(formData)}
        setFormData={setFormData}
        events={{
          ...events,
          // These three come after the spread of the host's events and so replace them. The host's
          // handlers for success and failure are called from within the replacements.
          onSubmit: (captchaResponse) => props.submit(formData, captchaResponse),
          onAfterSuccessfulSubmit: succeed,
          onAfterFailedSubmit: fail,
        }}
      >
        {props.children}
      </Form>
    </MemberFormContext>
  );
};
MemberForm.displayName = "MemberForm";
