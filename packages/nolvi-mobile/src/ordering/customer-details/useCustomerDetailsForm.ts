import { arrangeForm, useTransactionConfiguration } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import {
  CustomerDetailsFormFieldName,
  customerDetailsValidationDefaults,
} from "ulk-ui/order/customer-details";

/** What the chain asks its customers for, and how it wants that checked. */
export const useCustomerDetailsForm = () => {
  const { customerDetailsForm } = useTransactionConfiguration().customerDetails;
  return useMemo(
    () =>
      arrangeForm(
        customerDetailsForm,
        CustomerDetailsFormFieldName,
        customerDetailsValidationDefaults,
      ),
    [customerDetailsForm],
  );
};
