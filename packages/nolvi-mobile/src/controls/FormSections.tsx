/*
 * Turns arranged sections into `<section>` elements: `FormSections` translates each title, picks
 * the texts of each field by its name and leaves drawing the field to the caller's `renderField`.
 */
import type { ArrangedSections } from "nolvi-mobile-core/settings";
import type { ReactNode } from "react";
import { Heading } from "ulk-ui/basics";
import { cssBlock, useI18n } from "ulk-ui/frame";
import type { CssBlock } from "ulk-ui/frame";
import { pickFieldTexts } from "./pickFieldTexts.ts";
import "./FormSections.css";

interface FormSectionProps {
  id: string;
  title?: string;
  /** Of the form or page around. */
  formCss: CssBlock;
  children?: ReactNode;
}

const css = cssBlock("nm-form-section");

/** What belongs together in a form, below a heading. */
export const FormSection = ({ id, title, formCss, children }: FormSectionProps) => (
  <section id={id} className={formCss.element("form-section", {}, css.block())} title={title}>
    {title && (
      <Heading
        level="h2"
        className={formCss.element("form-section-title", {}, css.element("title"))}
      >
        {title}
      </Heading>
    )}
    {children}
  </section>
);
FormSection.displayName = "FormSection";

interface FormSectionsProps {
  sections: ArrangedSections;
  formCss: CssBlock;
  /** The form's, with those of its fields. */
  texts: object | undefined;
  /**
   * Its results go straight into an array, so the element it returns needs a key, for which the
   * field's name will do.
   */
  renderField: (name: string, texts: { displayText: object } | undefined) => ReactNode;
}

/** The fields that the chain asks for, in its sections. */
export const FormSections = (props: FormSectionsProps) => {
  const { sections, formCss, texts, renderField } = props;
  const i18n = useI18n();
  return sections.map(({ title, fields }, index) => {
    const heading = i18n.translatable(title);
    // A section without a heading is named by its position: the third gets `form-section-2`. As
    // the id is also the React key, headings must differ within a form, and a heading that changes
    // with the language mounts its fields anew.
    const id = heading || `form-section-${index}`;
    return (
      <FormSection key={id} id={id} title={heading} formCss={formCss}>
        {fields.map((name) => renderField(name, pickFieldTexts(texts, name)))}
      </FormSection>
    );
  });
};
FormSections.displayName = "FormSections";
