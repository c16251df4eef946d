import { observer } from "mobx-react-lite";
import { getCustomPreferences } from "ulk-domain/member/account";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { setCustomPreferenceSelection } from "./customPreferences.ts";
import type { CustomPreferencesValidation } from "./customPreferences.ts";
import { MemberFormCustomPreferencesField } from "./MemberFormCustomPreferencesField.tsx";
import type { CustomPreferencesTexts } from "./MemberFormCustomPreferencesField.tsx";
import { useMemberForm } from "./MemberFormContext.ts";
import type { CommonMemberFieldProps } from "./memberFormFieldProps.ts";

interface MemberFormCustomPreferencesSectionProps extends CommonMemberFieldProps {
  name: "CustomPreferences";
  displayText: CustomPreferencesTexts;
}

const css = cssBlock("wx-member-form-custom-preferences-section");
const noValidation: CustomPreferencesValidation["fieldValidation"] = {};

/** All of the chain's own questions to its members. */
export const MemberFormCustomPreferencesSection = observer(
  (props: MemberFormCustomPreferencesSectionProps) => {
    const { name, displayText, readonly, classBuilder, enableValidatingIndicator } = props;
    const { formData, setFieldValue, config } = useMemberForm();
    const validation = config.validation["customPreferences"] as
      | Partial<CustomPreferencesValidation>
      | undefined;
    const { validator, validationResult } = useFormValidator(
      validation?.fieldValidation ?? noValidation,
    );
    const i18n = useI18n();

    const change = (id: number, chosen: string | readonly string[]) => {
      if (readonly) return;
      const values = (typeof chosen === "string" ? [chosen] : chosen).map(Number);
      setFieldValue("customPreferences", setCustomPreferenceSelection(id, values, formData));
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
