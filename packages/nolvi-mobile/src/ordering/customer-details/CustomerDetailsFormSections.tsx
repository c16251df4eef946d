/*
 * Draws the arranged sections of the customer details form by handing them to the general
 * `FormSections`, together with the styles and texts of this form. For a field, that component
 * calls back with a name and its texts, and the shared customer details field is drawn from them.
 */
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import type { ArrangedSections } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import { WexelCustomerDetailsFormFieldComponent } from "ulk-ui/order/customer-details";
import type { CustomerDetailsFormFieldName } from "ulk-ui/order/customer-details";
import { FormSections } from "../../controls/FormSections.tsx";
import "./CustomerDetailsFormSections.css";

/**
 * `buildCustomerDetailsFormSections.tsx` uses the same block name, so renaming it here alone would
 * split the styles of the two.
 */
const css = cssBlock("nm-customer-details-page");

/** The details that the chain asks its customers for. */
export const CustomerDetailsFormSections = ({ sections }: { sections: ArrangedSections }) => {
  const { customerDetailsForm } = useTransactionLanguageText().transaction.omnichannel;
  return (
    <FormSections
      sections={sections}
      formCss={css}
      texts={customerDetailsForm}
      renderField={(name, fieldTexts) => (
        <WexelCustomerDetailsFormFieldComponent
          key={name}
          name={name as CustomerDetailsFormFieldName}
          {...fieldTexts}
        />
      )}
    />
  );
};
CustomerDetailsFormSections.displayName = "CustomerDetailsFormSections";
