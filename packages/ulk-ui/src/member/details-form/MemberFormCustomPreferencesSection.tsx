/*
 * Lists the custom questions in a fixed order and connects each one to the member form. It reads
 * the answers and the select function from the form's context and passes them down as props, so
 * that the single fields needn't read the context. One validator serves all questions, with rules
 * and errors looked up by question id.
 */
import { observer } from "mobx-react-lite";
import { getCustomPreferences } from "ulk-domain/member/account";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { MemberFormCustomPreferencesField } from "./MemberFormCustomPreferencesField.tsx";
import { useMemberForm } from "./MemberFormContext.ts";
import type { CustomPreferencesSectionProps } from "./memberFormFieldProps.ts";

/** All of the chain's own questions to its members. */
export const MemberFormCustomPreferencesSection = observer(
  (props: CustomPreferencesSectionProps) => {
    const { formData, selectOptions, validation } = useMemberForm();
    const { fieldValidation } = validation.customPreferences;
    const { validator, validationResult } = useFormValidator(fieldValidation);
    // Copied before sorting, as sort changes the array it is called on. If no questions have been
    // loaded, the list is empty and nothing is drawn.
    const preferences = Array.from(getCustomPreferences() ?? []).sort((one, other) =>
      // oxlint-disable-next-line house/translated -- they keep their order in every language
      one.name.text < other.name.text ? -1 : 1,
    );
    return preferences.map(({ id }) => (
      <MemberFormCustomPreferencesField
        key={id}
        {...props}
        customPreferenceId={id}
        selectedOptionIds={formData.customPreferences[id]}
        selectOptions={selectOptions}
        error={validationResult.validationErrors[id]}
        validationConfig={fieldValidation[id]}
        validator={validator}
      />
    ));
  },
);
MemberFormCustomPreferencesSection.displayName = "MemberFormCustomPreferencesSection";
