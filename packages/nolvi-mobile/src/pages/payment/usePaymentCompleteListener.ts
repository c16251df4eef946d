/*
 * Turns the events of the payment view into two callbacks, one for a view that came back with a
 * response and one for a view that was dismissed. The response is parsed for the log alone and has
 * no say in which callback runs.
 */
import { PaymentViewEvent, PaymentViewType } from "nolvi-mobile-core/device";
import type { PaymentCompleteResponse } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { usePaymentViewListeners } from "../../payment-view/usePaymentViewListeners.ts";

/**
 * Text that isn't JSON gives undefined, which the listener replaces with an empty object.
 */
const parse = (response: string) => {
  try {
    return JSON.parse(response) as PaymentCompleteResponse;
  } catch (error) {
    mobileCoreLogger.error(`Error loading order payment status for: ${response}`, error);
    return undefined;
  }
};

/**
 * Calls back when the payment view has closed. Whatever the view reports, only the server knows
 * whether the guest has paid.
 */
export const usePaymentCompleteListener = (onReturned: () => void, onDismissed: () => void) =>
  usePaymentViewListeners(onDismissed, PaymentViewEvent.PaymentComplete, (response) => {
    const { type, success } = parse(response) ?? {};
    if (type === PaymentViewType.AddMemberPaymentCard)
      mobileCoreLogger.error(`Unknown PaymentCompleteResponse.type: ${type}`);
    else if (success === false)
      mobileCoreLogger.info(`PaymentCompleteResponse was not successful: ${type}`);
    // Runs after a success, a failure and an unreadable response alike.
    onReturned();
  });
