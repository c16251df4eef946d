import { configurationSettings } from "ulk-domain/configuration";
import { logger } from "ulk-domain/logger";
import { getMember } from "ulk-domain/member/account";
import { isMemberSignedIn, loadMember } from "ulk-domain/member/session";
import {
  getOrderCustomer,
  getSaidCustomer,
  getTypedCustomerDetails,
  hasOrderCustomer,
  hasTypedCustomerDetails,
  loadOrderCustomer,
  setOrderCustomer,
  setSaidCustomer,
  setTypedCustomerDetails,
} from "ulk-domain/order/lifecycle";
import { LoadingState } from "ulk-domain/stores";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import {
  emptyCustomerDetailsFormData,
  formDataToOrderCustomer,
  isCustomerDetailsFormEmpty,
  memberToCustomerDetailsFormData,
  orderCustomerToFormData,
} from "./customerDetailsFormData.ts";
import type { CustomerDetailsFormData } from "./customerDetailsFormData.ts";

const isMemberUsed = () =>
  configurationSettings.data.order.autofillMemberDetails && isMemberSignedIn();

const getMemberForOrder = () => (isMemberUsed() && !hasOrderCustomer() ? getMember() : undefined);

/** The order's saved customer, else who the guest has said they are, else the signed-in member. */
const getKnownDetails = () => {
  const customer = getOrderCustomer() ?? getSaidCustomer();
  if (customer) return orderCustomerToFormData(customer);
  const member = getMemberForOrder();
  return member ? memberToCustomerDetailsFormData(member) : emptyCustomerDetailsFormData;
};

const getFormData = (): CustomerDetailsFormData => ({
  ...getKnownDetails(),
  ...getTypedCustomerDetails(),
});

/** Only what differs from the known details counts as typed: the rest follows them. */
const setFormData = (change: (formData: CustomerDetailsFormData) => CustomerDetailsFormData) => {
  const known = getKnownDetails();
  const typed = Object.entries(change(getFormData())).filter(
    ([key, value]) => value !== known[key as keyof CustomerDetailsFormData],
  );
  setTypedCustomerDetails(Object.fromEntries(typed));
};

/** Saves the details, which are the known ones from then on. */
export const saveCustomerDetails = async (formData: CustomerDetailsFormData) => {
  const customer = formDataToOrderCustomer(formData);
  await setOrderCustomer(customer);
  // Without a change, the next order follows the member's record.
  if (hasTypedCustomerDetails()) setSaidCustomer(customer);
  setFormData((latest) => latest);
};

/**
 * What is known of the guest, also when they sign in later, with what they have typed over it. All forms
 * share it, those of the next order, too. Use it in an observer.
 */
export const useCustomerDetailsData = () => {
  const hasCustomer = hasOrderCustomer();
  const isSignedIn = isMemberUsed();
  const { loadingState } = useLoadingState({
    load: async (hasSaved: boolean, isMember: boolean) => {
      if (hasSaved) await loadOrderCustomer();
      else if (isMember) await loadMember();
    },
    args: [hasCustomer, isSignedIn],
    onError: (error) => logger.error("Failed to load what is known of the customer.", error),
  });
  const formData = getFormData();
  const isLoading =
    (hasCustomer || isSignedIn) &&
    loadingState === LoadingState.Loading &&
    isCustomerDetailsFormEmpty(formData);
  return {
    formData,
    setFormData,
    isLoading,
    /** Another record once more is known. */
    knownFrom: getOrderCustomer() ?? getMemberForOrder(),
  };
};
