/*
 * Loads what is known of the guest and hands it over through a callback if the form is empty. The
 * order's saved customer comes first and the signed-in member second, and either is converted to
 * form data before it reaches the form.
 */
import { configurationSettings } from "ulk-domain/configuration";
import { logger } from "ulk-domain/logger";
import { isMemberSignedIn, loadMember } from "ulk-domain/member/session";
import { hasOrderCustomer, loadOrderCustomer } from "ulk-domain/order/lifecycle";
import { LoadingState } from "ulk-domain/stores";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import {
  memberToCustomerDetailsFormData,
  orderCustomerToFormData,
} from "./customerDetailsFormData.ts";
import type { CustomerDetailsFormData } from "./customerDetailsFormData.ts";

/** The order's saved customer, else the signed-in member. */
const loadKnownDetails = async () => {
  // If the order has a customer but loading gives none, the member is tried next.
  const customer = hasOrderCustomer() ? await loadOrderCustomer() : undefined;
  if (customer) return orderCustomerToFormData(customer);
  // Being signed in isn't enough: with the autofill setting off, the member isn't loaded and the
  // result is undefined.
  const isMemberUsed = configurationSettings.data.order.autofillMemberDetails && isMemberSignedIn();
  const member = isMemberUsed ? await loadMember() : undefined;
  return member && memberToCustomerDetailsFormData(member);
};

interface KnownDetailsOptions {
  isFormEmpty: boolean;
  onLoaded: (formData: CustomerDetailsFormData) => void;
}

/**
 * Fills an empty form with what is known of the guest, also when they sign in later. Returns whether
 * it is still loading.
 */
export const useKnownDetails = ({ isFormEmpty, onLoaded }: KnownDetailsOptions) => {
  const hasCustomer = hasOrderCustomer();
  const isSignedIn = isMemberSignedIn();
  const { loadingState } = useLoadingState({
    // The parameters are there to match args; loadKnownDetails reads the current state itself.
    load: async (_hasCustomer: boolean, _isSignedIn: boolean) => {
      const formData = isFormEmpty ? await loadKnownDetails() : undefined;
      if (formData) onLoaded(formData);
    },
    args: [hasCustomer, isSignedIn],
    onError: (error) => logger.error("Failed to load what is known of the customer.", error),
  });
  // A form with content doesn't count as loading, nor does one without a customer or a sign-in.
  return isFormEmpty && (hasCustomer || isSignedIn) && loadingState === LoadingState.Loading;
};
