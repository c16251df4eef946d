import { useState } from "react";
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
  /** Shows the error of a field. By default the form lists them below the fields. */
  showHelpText?: (text: DisplayTextLabel) => void;
  ref?: Ref<FormHandle<Data>>;
  children: ReactNode;
}

/** Takes the number of a card or voucher, with its PIN, and keeps them until they are accepted. */
export const CredentialsForm = <Data extends Credentials>(props: CredentialsFormProps<Data>) => {
  const { config, empty, events, showHelpText } = props;
  const [formData, setFormData] = useState(empty);
  const [helpTextsById, setHelpTextsById] = useState<Record<string, HelpTextEntry>>({});
  const [isSubmitting, setIsSubmitting] = useState(false);
  const { validator, validationResult } = useFormValidator(config.validation);
  const disabled = isSubmitting || Boolean(props.disabled);
  const helpTexts = Object.values(helpTextsById);

  const validate = async () => {
    const result = await validator.validateForm(formData);
    // The fields only report what has changed, but the guest may have closed the message since.
    if (!result.isValid) for (const { text } of helpTexts) if (text) showHelpText?.(text);
    return result;
  };
  return (
    <CredentialsFormContext
      value={{
        formData,
        onChange: (key, value) => setFormData((data) => ({ ...data, [key]: value })),
        setHelpText: (helpText) => {
          setHelpTextsById((texts) => ({ ...texts, [helpText.id]: helpText }));
          if (helpText.text) showHelpText?.(helpText.text);
        },
        config,
        validationResult,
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
        validator={validate}
        setFormData={setFormData}
        helpTexts={showHelpText ? undefined : helpTexts}
        events={{
          ...events,
          onSubmit: async () => {
            await props.onSubmit(formData);
            setFormData(empty);
          },
          onAfterFailedSubmit: (error) => {
            props.onError(error);
            events.onAfterFailedSubmit?.(error);
          },
          onFormSubmittingStateChanged: (isNowSubmitting) => {
            setIsSubmitting(isNowSubmitting);
            events.onFormSubmittingStateChanged?.(isNowSubmitting);
          },
        }}
      >
        {props.children}
      </Form>
    </CredentialsFormContext>
  );
};
CredentialsForm.displayName = "CredentialsForm";
