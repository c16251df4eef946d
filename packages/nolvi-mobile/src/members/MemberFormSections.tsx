import type { ArrangedSections } from "nolvi-mobile-core/settings";
import type { ComponentType } from "react";
import type { CssBlock } from "ulk-ui/frame";
import { MemberFormFieldName } from "ulk-ui/member";
import { FormSections } from "../controls/FormSections.tsx";

interface MemberFormSectionsProps {
  sections: ArrangedSections;
  /** The form's, with those of its fields. */
  texts?: object;
  formCss: CssBlock;
  Field: ComponentType<{ name: MemberFormFieldName; displayText?: object }>;
  /** Draws all of the chain's own questions. */
  CustomPreferencesSection: ComponentType<{ name: "CustomPreferences"; displayText?: object }>;
}

/** The fields of a form for members, in the chain's sections. */
export const MemberFormSections = (props: MemberFormSectionsProps) => {
  const { sections, texts, formCss, Field, CustomPreferencesSection } = props;
  return (
    <FormSections
      sections={sections}
      formCss={formCss}
      texts={texts}
      renderField={(name, fieldTexts) =>
        name === MemberFormFieldName.CustomPreferences ? (
          <CustomPreferencesSection key={name} name={name} {...fieldTexts} />
        ) : (
          <Field key={name} name={name as MemberFormFieldName} {...fieldTexts} />
        )
      }
    />
  );
};
MemberFormSections.displayName = "MemberFormSections";
