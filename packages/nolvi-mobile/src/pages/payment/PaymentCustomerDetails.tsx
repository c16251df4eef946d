/*
 * Shows the guest's details as a summary that can be changed in place. One call of
 * useCustomerDetailsForm supplies both the sections and the validation, so the summary, the form
 * fields and their rules stay in step. The texts come from three places: the preview, the form's
 * save errors and the shared button labels.
 */
import { useSharedLanguageText, useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { WexelCustomerDetailsComponent } from "ulk-ui/order/customer-details";
import type { CustomerDetailsFormFieldName } from "ulk-ui/order/customer-details";
import { CustomerDetailsFormSections } from "../../ordering/customer-details/CustomerDetailsFormSections.tsx";
import { useCustomerDetailsForm } from "../../ordering/customer-details/useCustomerDetailsForm.ts";

/** Who the order is for, to check before paying. */
export const PaymentCustomerDetails = ({ isDisabled }: { isDisabled: boolean }) => {
  const { customerDetails, customerDetailsForm } =
    useTransactionLanguageText().transaction.omnichannel;
  const { doneLabel } = useSharedLanguageText().components.button;
  const { sections, validation } = useCustomerDetailsForm();
  // The summary lists the fields in the order of the form: sections with the fields a, b and c, d
  // give a, b, c, d. The cast has no effect at run time.
  const summaryFields = sections.flatMap(({ fields }) => fields as CustomerDetailsFormFieldName[]);
  return (
    <WexelCustomerDetailsComponent
      displayText={{
        errorFailedToSaveTitle: customerDetailsForm.errorFailedToSaveTitle,
        errorFailedToSaveMessage: customerDetailsForm.errorFailedToSaveMessage,
        changeButtonLabel: customerDetails.changeDetailsButtonLabel,
        formHeader: customerDetails.changeDetailsHeading,
        header: customerDetails.customerDetailsPreviewHeading,
        doneButtonLabel: doneLabel,
      }}
      config={{ validation, isDisabled, summaryFields }}
    >
      <CustomerDetailsFormSections sections={sections} />
    </WexelCustomerDetailsComponent>
  );
};
PaymentCustomerDetails.displayName = "PaymentCustomerDetails";
