/*
 * Turns configured sections into elements, with an optional heading and the shared customer
 * details field for every name listed. The caller supplies the texts as one object for all
 * sections, and `Section` looks up those of its own fields. Without configured sections the result
 * is an empty array.
 */
import { toCamelCase } from "ulk-domain/records";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { Heading } from "ulk-ui/basics";
import { cssBlock, useI18n } from "ulk-ui/frame";
import { WexelCustomerDetailsFormFieldComponent } from "ulk-ui/order/customer-details";
import type { CustomerDetailsFormFieldName } from "ulk-ui/order/customer-details";
import "./buildCustomerDetailsFormSections.css";

type FieldProps = Parameters<typeof WexelCustomerDetailsFormFieldComponent>[0];

export interface CustomerDetailsFormSection {
  /**
   * Without a title, or if its translation is empty, the section has neither a heading nor a title
   * attribute.
   */
  title?: TranslatableText;
  /**
   * Names as the field component knows them. They also serve as React keys, so a name may stand
   * only once in a section.
   */
  fields: readonly string[];
}

interface SectionProps extends CustomerDetailsFormSection {
  fieldTexts: object;
  className: string;
}

const css = cssBlock("nm-customer-details-page");

const Section = ({ title, fields, fieldTexts, className }: SectionProps) => {
  const i18n = useI18n();
  const heading = title && i18n.translatable(title);
  // `fieldTexts` is typed as a plain object, so the compiler doesn't check that its values fit the
  // field's `displayText`.
  const texts = new Map<string, FieldProps["displayText"]>(Object.entries(fieldTexts));
  return (
    <section className={className} title={heading}>
      {heading && (
        <Heading level="h2" className={css.element("form-section-title")}>
          {heading}
        </Heading>
      )}
      {fields.map((name) => {
        // The texts are keyed in camel case while the names may be written otherwise: a field
        // "FirstName" finds its texts under "firstName".
        const displayText = texts.get(toCamelCase(name));
        return (
          <WexelCustomerDetailsFormFieldComponent
            key={name}
            name={name as CustomerDetailsFormFieldName}
            // Without texts of the chain the field has its own.
            {...(displayText && { displayText })}
          />
        );
      })}
    </section>
  );
};
Section.displayName = "CustomerDetailsFormSection";

/** The fields that the chain asks for, in its sections. */
export const buildCustomerDetailsFormSections = (
  fieldTexts: object,
  sections: readonly CustomerDetailsFormSection[] | undefined,
  className: string,
) =>
  sections?.map((section) => (
    <Section
      key={section.fields.join()}
      {...section}
      fieldTexts={fieldTexts}
      className={className}
    />
  )) ?? [];
