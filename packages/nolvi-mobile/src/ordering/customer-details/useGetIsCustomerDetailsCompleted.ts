import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  hasOrderCustomer,
  hasTypedCustomerDetails,
  loadOrderCustomer,
} from "ulk-domain/order/lifecycle";
import { isUnpaidStandardBooking } from "ulk-domain/order/totals";
import { useIsCustomerValid } from "ulk-ui/order/customer-details";
import { useCustomerDetailsForm } from "./useCustomerDetailsForm.ts";

/**
 * Returns whether the guest can go on to the payment without the page for their details. Never with a
 * reservation, which has no payment: that page completes it.
 */
export const useGetIsCustomerDetailsCompleted = () => {
  const isCustomerValid = useIsCustomerValid(useCustomerDetailsForm().validation);
  return async () => {
    if (!hasOrderCustomer() || isUnpaidStandardBooking()) return false;
    // They have begun to change the saved details there.
    if (hasTypedCustomerDetails()) return false;
    try {
      const customer = await loadOrderCustomer();
      return customer !== undefined && (await isCustomerValid(customer));
    } catch (error) {
      mobileCoreLogger.error("The customer can't be checked, so the guest is asked.", error);
      return false;
    }
  };
};
