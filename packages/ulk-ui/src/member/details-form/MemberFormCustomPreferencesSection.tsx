import { observer } from "mobx-react-lite";
import { getCustomPreferences } from "ulk-domain/member/account";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { MemberFormCustomPreferencesField } from "./MemberFormCustomPreferencesField.tsx";
import { useMemberForm } from "./MemberFormContext.ts";
import type { CustomPreferencesSectionProps } from "./memberFormFieldProps.ts";

const css = cssBlock("wx-member-form-custom-preferences-section");

/** All of the chain's own questions to its members. */
export const MemberFormCustomPreferencesSection = observer(
  (props: CustomPreferencesSectionProps) => {
    const { name, displayText, readonly, classBuilder, enableValidatingIndicator } = props;
    const { formData, selectOptions, validation } = useMemberForm();
    const { fieldValidation } = validation.customPreferences;
    const { validator, validationResult } = useFormValidator(fieldValidation);
    const i18n = useI18n();

    const change = (id: number, chosen: string | readonly string[]) => {
      if (readonly) return;
      const values = (typeof chosen === "string" ? [chosen] : chosen).map(Number);
      selectOptions(id, values);
    };
    const preferences = Array.from(getCustomPreferences() ?? []).sort((one, other) =>
      // oxlint-disable-next-line house/translated -- they keep their order in every language
      one.name.text < other.name.text ? -1 : 1,
    );
    return preferences.map((preference) => {
      const { id } = preference;
      // Ids and class names can't contain spaces.
      const preferenceName = i18n.translatable(preference.name).replaceAll(/\s+/g, "-");
      return (
        <MemberFormCustomPreferencesField
          key={id}
          customPreferenceId={id}
          displayText={displayText}
          onChangeValue={change}
          validate={(value) => validator.validateField(String(id), value)}
          commonFieldProps={{
            id: fieldInputClassName(classBuilder ?? css, preferenceName),
            className: fieldBlockClassName(css, preferenceName, classBuilder),
            // Radio buttons with the same name would form one group.
            name: name + id,
            value: formData.customPreferences?.[id] ?? [],
            error: validationResult.validationErrors[id],
            disabled: readonly,
            enableValidatingIndicator,
          }}
        />
      );
    });
  },
);
MemberFormCustomPreferencesSection.displayName = "MemberFormCustomPreferencesSection";
