/*
 * A form of two fields that keeps its values in one record. One validator serves the form on
 * submit and the fields on blur and change, and its errors return to the fields by name. The
 * caller's props are spread last, so they can replace the config, the validator and the events.
 */
import { useState } from "react";
import { InputField } from "../input/InputField.tsx";
import { useFormValidator } from "../validation/useFormValidator.ts";
import { Form } from "./Form.tsx";
import { formConfigDefaults } from "./formConfig.ts";
import type { FormProps } from "./FormProps.ts";

const validation = {
  email: { type: "Email", required: true },
  nickname: { type: "Text", required: false, minLength: 3 },
} as const;

const texts = {
  email: {
    label: "E-mail address",
    requiredMessage: "Please enter your e-mail address.",
    formatMessage: "This is no e-mail address.",
  },
  nickname: { label: "Nickname", lengthMessage: "At least ${minLength} letters." },
};

/** For the component page and the tests. */
export const ContactForm = (props: Partial<FormProps>) => {
  // Starts without keys. On submit, empty strings stand before the spread, so untouched fields are
  // checked too. Changes merge into the latest record, so one field doesn't undo another's.
  const [formData, setFormData] = useState<Record<string, string>>({});
  const { validationResult, validator } = useFormValidator(validation);
  return (
    <Form
      config={formConfigDefaults}
      validator={() => validator.validateForm({ email: "", nickname: "", ...formData })}
      events={{ onSubmit: () => new Promise((end) => setTimeout(end, 1000)) }}
      {...props}
    >
      {(["email", "nickname"] as const).map((name) => (
        <InputField
          key={name}
          id={`${props.id}-${name}`}
          name={name}
          displayText={texts[name]}
          validationConfig={validation[name]}
          value={formData[name] ?? ""}
          error={validationResult.validationErrors[name]}
          validate={(value) => validator.validateField(name, value)}
          onChangeValue={(value) => setFormData((data) => ({ ...data, [name]: value }))}
        />
      ))}
      {props.children}
    </Form>
  );
};
ContactForm.displayName = "ContactForm";
