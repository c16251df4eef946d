/*
 * Runs member fields inside a live form state without the full form around them. The given values
 * lie over the defaults, and `showData` prints the current data as JSON, so what a field wrote can
 * be read from the page.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { defaultMemberFormData } from "../memberFormData.ts";
import type { MemberFormData } from "../memberFormData.ts";
import { MemberFormContext } from "../MemberFormContext.ts";
import { defaultMemberDetailsFieldValidation } from "../memberFormFields.ts";
import { useMemberFormState } from "../useMemberFormState.ts";

interface DetailsFormProps {
  given?: Partial<MemberFormData>;
  /** Shows the form's data too. */
  showData?: boolean;
  children?: ReactNode;
}

/** A form around member fields, for tests and examples. */
export const DetailsForm = observer(({ given, showData, children }: DetailsFormProps) => {
  // The merged object is new on each render, but `useState` takes only the first, so changing
  // `given` later has no effect.
  const form = useMemberFormState(
    { ...defaultMemberFormData, ...given },
    defaultMemberDetailsFieldValidation,
  );
  return (
    <MemberFormContext value={{ ...form, captchaAction: "MemberSignUp" }}>
      {children}
      {showData && <output>{JSON.stringify(form.formData)}</output>}
    </MemberFormContext>
  );
});
DetailsForm.displayName = "DetailsForm";
