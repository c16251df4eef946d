import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { OrderTermsAndConditionsMode } from "../../configuration/vocabulary.ts";
import { TermsAndConditionsState } from "../../stores/OrderSelections.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { isSubscriptionOrder } from "../lifecycle/orderKinds.ts";

const { Accepted, NotAccepted } = TermsAndConditionsState;

/** Where the chain doesn't ask, guests accept the terms by ordering. */
export const getTermsAndConditionsState = () =>
  configurationSettings.data.order.termsAndConditionsMode === OrderTermsAndConditionsMode.Explicit
    ? getOrderSelections().termsAndConditionsState
    : Accepted;

export const setTermsAndConditionsAccepted = (isAccepted: boolean) =>
  updateOrderSelections({ termsAndConditionsState: isAccepted ? Accepted : NotAccepted });

/**
 * To be called before a guest pays. If they have not accepted the terms, the page then shows an
 * error. Subscriptions need no acceptance.
 */
export const checkTermsAndConditionsAccepted = () => {
  if (isSubscriptionOrder(getOrder())) return true;
  const state = getTermsAndConditionsState();
  if (state === NotAccepted)
    updateOrderSelections({ termsAndConditionsState: TermsAndConditionsState.Error });
  return state === Accepted;
};
