import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { ensureOrderCustomer, hasTypedCustomerDetails } from "ulk-domain/order/lifecycle";
import { isUnpaidStandardBooking } from "ulk-domain/order/totals";
import { useIsCustomerValid } from "ulk-ui/order/customer-details";
import { useCustomerDetailsForm } from "./useCustomerDetailsForm.ts";

/**
 * Returns whether the guest can go on to the payment without the page for their details, also since they have
 * given them for an earlier order. Never with a reservation, which has no payment: that page completes it.
 */
export const useGetIsCustomerDetailsCompleted = () => {
  const isCustomerValid = useIsCustomerValid(useCustomerDetailsForm().validation);
  return async () => {
    // They have begun to change their details there.
    if (isUnpaidStandardBooking() || hasTypedCustomerDetails()) return false;
    try {
      const customer = await ensureOrderCustomer();
      return customer !== undefined && (await isCustomerValid(customer));
    } catch (error) {
      mobileCoreLogger.error("The customer can't be checked, so the guest is asked.", error);
      return false;
    }
  };
};
