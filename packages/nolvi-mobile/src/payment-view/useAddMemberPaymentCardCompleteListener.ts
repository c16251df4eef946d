import { PaymentViewEvent, PaymentViewType } from "nolvi-mobile-core/device";
import type { PaymentCompleteResponse } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { loadMemberPaymentCards } from "ulk-domain/member/account";
import { usePaymentViewListeners } from "./usePaymentViewListeners.ts";

/** Reloads the member's cards after the page for a new one has closed. */
export const useAddMemberPaymentCardCompleteListener = (
  onAdded: () => void,
  onError: (error: unknown) => void,
  onDismissed: () => void,
) =>
  usePaymentViewListeners(
    onDismissed,
    PaymentViewEvent.AddMemberPaymentCardComplete,
    async (response) => {
      try {
        const { type, success } = JSON.parse(response) as PaymentCompleteResponse;
        const isExpected = type === PaymentViewType.AddMemberPaymentCard;
        if (!isExpected) mobileCoreLogger.error(`Unexpected PaymentCompleteResponse.type: ${type}`);
        await loadMemberPaymentCards(true);
        if (isExpected && success) onAdded();
        else onDismissed();
      } catch (error) {
        const problem = `Error loading member payment cards for response: ${response}`;
        mobileCoreLogger.error(problem, error);
        onError(error);
      }
    },
  );
