import {
  useTransactionConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { toCamelCase } from "ulk-domain/records";
import { cssBlock } from "ulk-ui/frame";
import { WexelCustomerDetailsFormFieldComponent } from "ulk-ui/order/customer-details";
import type { CustomerDetailsFormFieldName } from "ulk-ui/order/customer-details";
import { FormSections } from "../../controls/FormSections.tsx";
import "./CustomerDetailsFormSections.css";

type FieldProps = Parameters<typeof WexelCustomerDetailsFormFieldComponent>[0];

const css = cssBlock("nm-customer-details-page");
const reader = { contentName: "CustomerDetailsFormSections" };

/** The details that the chain asks its customers for. */
export const CustomerDetailsFormSections = () => {
  const fieldTexts: object =
    useTransactionLanguageText(reader).transaction.omnichannel.customerDetailsForm;
  const { sections } = useTransactionConfiguration(reader).customerDetails.customerDetailsForm;
  const texts = new Map<string, FieldProps["displayText"]>(Object.entries(fieldTexts));
  return (
    <FormSections
      sections={sections}
      formCss={css}
      renderField={(name) => {
        const displayText = texts.get(toCamelCase(name));
        return (
          <WexelCustomerDetailsFormFieldComponent
            key={name}
            name={name as CustomerDetailsFormFieldName}
            // Without texts of the chain the field has its own.
            {...(displayText && { displayText })}
          />
        );
      }}
    />
  );
};
CustomerDetailsFormSections.displayName = "CustomerDetailsFormSections";
