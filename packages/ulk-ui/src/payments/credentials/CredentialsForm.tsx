import { useEffect, useEffectEvent, useState } from "react";
import type { ReactNode, Ref } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { Form } from "../../forms/form/Form.tsx";
import type { FormEvents, FormHandle, FormProps } from "../../forms/form/FormProps.ts";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import type {
  FieldValidationConfigs,
  HelpTextEntry,
} from "../../frame/settings/fieldValidation.ts";
import { CredentialsFormContext } from "./CredentialsFormContext.ts";
import type { Credentials } from "./credentialsFormProps.ts";

interface CredentialsFormProps<Data extends Credentials> extends Pick<
  FormProps,
  "id" | "className" | "assets" | "displayText"
> {
  config: FormProps["config"] & { showFieldLabels: boolean; validation: FieldValidationConfigs };
  /** The data of empty fields. */
  empty: Data;
  disabled?: boolean;
  /** The fields are emptied after it. */
  onSubmit: (data: Data) => Promise<unknown>;
  onError: (error: unknown) => void;
  events: Omit<FormEvents, "onSubmit">;
  /** Shows the errors of the fields, which the form otherwise lists below them, and returns how to hide them. */
  showFieldErrors?: (errors: readonly DisplayTextLabel[]) => () => void;
  ref?: Ref<FormHandle<Data>>;
  children: ReactNode;
}

/** Takes the number of a card or voucher, with its PIN, and keeps them until they are accepted. */
export const CredentialsForm = <Data extends Credentials>(props: CredentialsFormProps<Data>) => {
  const { config, empty, events, showFieldErrors } = props;
  const [formData, setFormData] = useState(empty);
  const [helpTextsById, setHelpTextsById] = useState<Record<string, HelpTextEntry>>({});
  const [isSubmitting, setIsSubmitting] = useState(false);
  const { validator, validationResult } = useFormValidator(config.validation);
  const disabled = isSubmitting || Boolean(props.disabled);
  const helpTexts = Object.values(helpTextsById);

  const [attempts, setAttempts] = useState(0);
  const isEmpty = Object.values(formData).every((value) => value === "");
  // Closing a modal, or passing by with the keyboard, also leaves empty fields: that is no error.
  const isUntouched = isEmpty && attempts === 0;
  const errors = helpTexts.flatMap(({ text }) => (text && !isUntouched ? [text] : []));
  const showErrors = useEffectEvent(() => showFieldErrors?.(errors));
  // With each attempt anew: the guest may have closed the messages since.
  const occasion = JSON.stringify([attempts, errors]);
  useEffect(() => showErrors(), [occasion]);

  return (
    <CredentialsFormContext
      value={{
        formData,
        onChange: (key, value) => setFormData((data) => ({ ...data, [key]: value })),
        setHelpText: (helpText) =>
          setHelpTextsById((texts) => ({ ...texts, [helpText.id]: helpText })),
        config,
        validationResult: isUntouched ? { isValid: true, validationErrors: {} } : validationResult,
        validator,
        disabled,
      }}
    >
      <Form
        ref={props.ref}
        id={props.id}
        className={props.className}
        config={config}
        assets={props.assets}
        displayText={props.displayText}
        disabled={disabled}
        validator={() => {
          setAttempts((count) => count + 1);
          return validator.validateForm(formData);
        }}
        setFormData={setFormData}
        setIsSubmitting={setIsSubmitting}
        helpTexts={showFieldErrors || isUntouched ? undefined : helpTexts}
        events={{
          ...events,
          onSubmit: async () => {
            await props.onSubmit(formData);
            setFormData(empty);
            setAttempts(0);
          },
          onAfterFailedSubmit: (error) => {
            props.onError(error);
            events.onAfterFailedSubmit?.(error);
          },
        }}
      >
        {props.children}
      </Form>
    </CredentialsFormContext>
  );
};
CredentialsForm.displayName = "CredentialsForm";
