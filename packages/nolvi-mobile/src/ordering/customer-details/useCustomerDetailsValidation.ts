/*
 * Lays the chain's field settings over the default validation of customer details, for the
 * configuration that the given reader provides.
 */
import { mergeFieldValidation, useTransactionConfiguration } from "nolvi-mobile-core/settings";
import type { ContentReader } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import { customerDetailsValidationDefaults } from "ulk-ui/order/customer-details";

/** How the chain wants the customer's details checked. */
export const useCustomerDetailsValidation = (reader: ContentReader) => {
  const { fields } = useTransactionConfiguration(reader).customerDetails.customerDetailsForm;
  // Merged again only when `fields` is another object, so the result can serve as a stable
  // dependency.
  return useMemo(() => mergeFieldValidation(customerDetailsValidationDefaults, fields), [fields]);
};
