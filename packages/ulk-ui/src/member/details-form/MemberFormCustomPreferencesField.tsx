import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { logger } from "ulk-domain/logger";
import { getCustomPreference } from "ulk-domain/member/account";
import { CheckboxGroupField } from "../../forms/checkbox/CheckboxGroupField.tsx";
import type { FieldControlProps } from "../../forms/field/FieldControlProps.ts";
import { RadioGroupField } from "../../forms/radio/RadioGroupField.tsx";
import type { FieldValidationResult } from "../../frame/settings/fieldValidation.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { getSelectionLimit } from "./customPreferences.ts";
import { useMemberForm } from "./MemberFormContext.ts";
import type { CustomPreferencesSectionProps } from "./memberFormFieldProps.ts";

interface MemberFormCustomPreferencesFieldProps {
  commonFieldProps: Pick<
    FieldControlProps<unknown>,
    "id" | "name" | "className" | "error" | "disabled" | "enableValidatingIndicator"
  > & { value: readonly number[] };
  customPreferenceId: number;
  onChangeValue: (customPreferenceId: number, chosen: string | readonly string[]) => void;
  validate: (value: unknown) => Promise<FieldValidationResult>;
  displayText: CustomPreferencesSectionProps["displayText"];
}

const byText = (one: { text: string }, other: { text: string }) => {
  if (one.text === other.text) return 0;
  return one.text < other.text ? -1 : 1;
};

/** One of the chain's own questions to its members. */
export const MemberFormCustomPreferencesField = observer(
  (props: MemberFormCustomPreferencesFieldProps) => {
    const { commonFieldProps, customPreferenceId: id, displayText } = props;
    const { value, ...field } = commonFieldProps;
    const i18n = useI18n();
    const { validation } = useMemberForm();
    const preference = getCustomPreference(id);
    const isMissing = !preference;
    useEffect(() => {
      if (isMissing) logger.error(`Custom preference with ID ${id} not found.`);
    }, [isMissing, id]);
    if (!preference) return null;

    const limit = getSelectionLimit(preference);
    const chosen = value.map(String);
    const name = i18n.translatable(preference.name);
    const options = preference.options
      .map((option) => ({ value: String(option.id), text: i18n.translatable(option.name) }))
      .sort(byText);
    const texts = { label: name, requiredMessage: name };
    const change = (values: string | readonly string[]) => props.onChangeValue(id, values);

    if (limit === 1)
      return (
        <RadioGroupField
          {...field}
          displayText={texts}
          options={options}
          value={chosen[0]}
          hideOptionalSuffixLabel
          onChangeValue={change}
          validate={props.validate}
        />
      );
    return (
      <CheckboxGroupField
        {...field}
        displayText={{
          ...texts,
          subText:
            limit === undefined
              ? undefined
              : i18n.template(displayText.maxSelectionsLabel, { maxSelection: limit }),
          maxSelectionsMessage: displayText.maxSelectionsMessage,
        }}
        options={options}
        selectedOptions={chosen}
        validationConfig={validation.customPreferences.fieldValidation[id]}
        onChangeValue={change}
        validate={props.validate}
      />
    );
  },
);
MemberFormCustomPreferencesField.displayName = "MemberFormCustomPreferencesField";
