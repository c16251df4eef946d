/*
 * Wraps the general form for small sets of fields and reports how a submit ended. The fields read
 * data, validation and the disabled state from the context and write back through its onChange.
 * The validator checks the same data that the submit sends. A success can show a notification,
 * while a failure either appears below a field or becomes an error notification, and the host's
 * own event follows.
 */
import type { ReactNode, Ref } from "react";
import { MemberError, MemberErrorCode, UnknownChangeError } from "ulk-domain/errors";
import { showErrorNotification, showSuccessNotification } from "ulk-domain/notifications";
import { Form } from "../../forms/form/Form.tsx";
import type { FormEvents, FormHandle, FormProps } from "../../forms/form/FormProps.ts";
import { SmallFormContext } from "./SmallFormContext.ts";
import type { SmallFormState } from "./useSmallForm.ts";

interface Message {
  /** Of the notification. */
  id: string;
  text: string;
}

interface SmallFormProps<Data extends object> extends Pick<
  FormProps,
  "className" | "config" | "assets"
> {
  form: SmallFormState<Data>;
  formId?: string;
  displayText: FormProps["displayText"] & {
    /** Shown below the field "currentPassword". */
    errorInvalidCurrentPasswordMessage?: string;
    /** For when nobody knows whether the server has done it: says what to try. */
    errorUnknownMessage?: string;
  };
  /**
   * What the promise resolves to is ignored; a rejection is the sign of failure.
   */
  submit: (formData: Data, captchaResponse?: string) => Promise<unknown>;
  /**
   * Without it, a successful submit shows no notification from here.
   */
  success?: Message;
  getFailure: (error: unknown) => Message;
  /** The message below another field, for errors that are about its value. By `MemberErrorCode`. */
  fieldErrors?: Partial<Record<number, Record<string, string>>>;
  /**
   * Hosts cannot pass onSubmit, because this form sets its own to run the submit and the success
   * notice.
   */
  events: Omit<FormEvents, "onSubmit">;
  ref?: Ref<FormHandle<Data>>;
  children?: ReactNode;
}

/** A form of a few fields, which says what has become of it. What was typed stays after a failure. */
export const SmallForm = <Data extends object>(props: SmallFormProps<Data>) => {
  const { form, success, events } = props;
  const { formData, setFormData, isSubmitting, validationConfig } = form;
  const { validator, validationResult, setValidationResult } = form;

  const getFieldErrors = (error: unknown) => {
    if (!(error instanceof MemberError)) return undefined;
    const wrongPassword = props.displayText.errorInvalidCurrentPasswordMessage;
    // A wrong current password is shown below its field if the form has a text for that. Otherwise
    // the code is looked up in fieldErrors like any other, and with no entry there the failure
    // becomes a notification.
    return error.errorCode === MemberErrorCode.InvalidCurrentPassword && wrongPassword
      ? { currentPassword: wrongPassword }
      : props.fieldErrors?.[error.errorCode];
  };
  const showFailure = (error: unknown) => {
    const fieldErrors = getFieldErrors(error);
    if (fieldErrors) {
      // Replaces the whole validation result, so errors of an earlier check do not linger. No
      // notification is shown as well.
      setValidationResult({ isValid: false, validationErrors: fieldErrors });
      return;
    }
    const { id, text } = props.getFailure(error);
    // The failure's own text is the fallback, so a form without errorUnknownMessage still says
    // something when the outcome is unknown.
    const { errorUnknownMessage = text } = props.displayText;
    const message = error instanceof UnknownChangeError ? errorUnknownMessage : text;
    showErrorNotification({ id, messages: [message] }, error);
  };
  return (
    <SmallFormContext
      value={{
        formData: formData as Readonly<Record<string, unknown>>,
        // Changes the latest data rather than the data of this drawing, so two fields that change
        // before the next drawing both keep their values.
        onChange: (key, value) => setFormData((data) => ({ ...data, [key]: value })),
        validationResult,
        validationConfig,
        validator,
        disabled: isSubmitting,
      }}
    >
      <Form
        ref={props.ref}
        id={props.formId}
        className={props.className}
        config={props.config}
        displayText={props.displayText}
        assets={props.assets}
        validator={() => validator.validateForm(formData)}
        setFormData={setFormData}
        setIsSubmitting={form.setIsSubmitting}
        events={{
          ...events,
          onSubmit: async (captchaResponse) => {
            // A rejection leaves the handler here, before the success notice.
            await props.submit(formData, captchaResponse);
            if (success) showSuccessNotification({ id: success.id, messages: [success.text] });
          },
          // Takes the place of the host's handler from the spread above, which is therefore called
          // by hand once the failure is shown.
          onAfterFailedSubmit: (error) => {
            showFailure(error);
            events.onAfterFailedSubmit?.(error);
          },
        }}
      >
        {props.children}
      </Form>
    </SmallFormContext>
  );
};
SmallForm.displayName = "SmallForm";
