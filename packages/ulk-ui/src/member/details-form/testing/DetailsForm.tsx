import { useState } from "react";
import type { ReactNode } from "react";
import { useFormValidator } from "../../../forms/validation/useFormValidator.ts";
import { buildCustomPreferencesValidation } from "../customPreferences.ts";
import { MemberFormContext } from "../MemberFormContext.ts";
import type { MemberFormData } from "../MemberFormContext.ts";
import { defaultMemberDetailsFieldValidation } from "../memberFormFields.ts";

interface DetailsFormProps {
  given?: MemberFormData;
  /** Shows the form's data too. */
  showData?: boolean;
  children?: ReactNode;
}

/** A form around member fields, for tests and examples. */
export const DetailsForm = ({ given = {}, showData, children }: DetailsFormProps) => {
  const [formData, setFormData] = useState(given);
  const [validation] = useState(() => ({
    ...defaultMemberDetailsFieldValidation,
    customPreferences: buildCustomPreferencesValidation(),
  }));
  const { validator, validationResult } = useFormValidator(validation);
  return (
    <MemberFormContext
      value={{
        formData,
        setFormData,
        setFieldValue: (key, value) => setFormData((data) => ({ ...data, [key]: value })),
        validationResult,
        validator,
        config: { validation },
        assets: {},
        displayText: {},
        events: {},
        captchaAction: "MemberSignUp",
      }}
    >
      {children}
      {showData && <output>{JSON.stringify(formData)}</output>}
    </MemberFormContext>
  );
};
