import { PaymentViewEvent, PaymentViewType } from "nolvi-mobile-core/device";
import type { PaymentCompleteResponse } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useState } from "react";
import { retry, withTimeout } from "ulk-domain/http";
import { getMemberPaymentCards, loadMemberPaymentCards } from "ulk-domain/member/account";
import { usePaymentViewListeners } from "./usePaymentViewListeners.ts";

/** In milliseconds. Cards that arrive later are still shown. */
const loadingTimeout = 15_000;

/** The member may have added a card: a gap in the network must not look like a failure. */
const loadCards = () => retry(() => loadMemberPaymentCards(true), loadingTimeout);

/** Whether the member has a card that they didn't have before. */
const loadNewCards = async () => {
  const earlierIds = new Set(getMemberPaymentCards()?.map(({ id }) => id));
  const cards = await withTimeout(loadCards, loadingTimeout);
  return cards.some(({ id }) => !earlierIds.has(id));
};

/**
 * Reloads the member's cards after the page for a new one has come to its end, and returns whether
 * they are being loaded. The page comes to the same end if the member cancels there or the card is
 * refused, so only the cards show whether one was added.
 */
export const useAddMemberPaymentCardCompleteListener = (
  onAdded: () => void,
  onError: (error: unknown) => void,
) => {
  const [isLoading, setIsLoading] = useState(false);
  usePaymentViewListeners(
    () => {},
    PaymentViewEvent.AddMemberPaymentCardComplete,
    async (response) => {
      setIsLoading(true);
      try {
        const { type, success } = JSON.parse(response) as PaymentCompleteResponse;
        const isExpected = type === PaymentViewType.AddMemberPaymentCard;
        if (!isExpected) mobileCoreLogger.error(`Unexpected PaymentCompleteResponse.type: ${type}`);
        const hasNewCard = await loadNewCards();
        if (isExpected && success && hasNewCard) onAdded();
      } catch (error) {
        const problem = `Error loading member payment cards for response: ${response}`;
        mobileCoreLogger.error(problem, error);
        onError(error);
      } finally {
        setIsLoading(false);
      }
    },
  );
  return isLoading;
};
