/*
 * Decides from the order's postal delivery, the config and, if given, the check box whether a
 * field is visible.
 */
import { getGiftShopPostalDelivery } from "ulk-domain/order/deliveries";
import {
  CustomerDetailsFormFieldName,
  isBillingAddressField,
  isDeliveryAddressField,
} from "./customerDetailsFields.ts";
import type { CustomerDetailsFormData } from "./customerDetailsFormData.ts";

export interface CustomerDetailsVisibilityConfig {
  showBillingAddressForPostalDeliveryOrdersOnly: boolean;
}

/** Whether the order in progress has use for a field. Without form data the check box doesn't count. */
export const isCustomerDetailsFieldVisible = (
  config: CustomerDetailsVisibilityConfig,
  name: CustomerDetailsFormFieldName,
  formData?: Pick<CustomerDetailsFormData, "useDeliveryAddressForBillingAddress">,
) => {
  const isSentByPost = getGiftShopPostalDelivery() !== undefined;
  if (
    isDeliveryAddressField(name) ||
    name === CustomerDetailsFormFieldName.UseDeliveryAddressForBillingAddress
  )
    return isSentByPost;
  // From here on the name is that of a billing field; the guest's own name, email, phone and tax
  // fields have returned true.
  if (!isBillingAddressField(name)) return true;
  // Comes before the parcel test, so the check box hides the billing fields even when there is a
  // parcel.
  if (formData?.useDeliveryAddressForBillingAddress) return false;
  return isSentByPost || !config.showBillingAddressForPostalDeliveryOrdersOnly;
};
