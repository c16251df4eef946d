import { useLivingTicketLanguageText, useSeatMapLanguageText } from "nolvi-mobile-core/settings";
import { swapSeatsTextNames } from "ulk-ui/completed-orders";

/** The chain's texts for the ticket, and for the seat map in which its seats are changed. */
export const useTicketTexts = () => {
  const { completedOrder } = useLivingTicketLanguageText().omnichannel;
  const { context } = useSeatMapLanguageText().seatMap.omnichannel;
  // The chain has one text for these.
  const failedTitle = completedOrder.createRefundErrorFailedTitle;
  return {
    ...completedOrder,
    ...Object.fromEntries(swapSeatsTextNames.map((name) => [name, context[name]])),
    createRefundErrorFailedPaymentDeclinedTitle: failedTitle,
    createRefundErrorFailedPaymentUnsettledTitle: failedTitle,
    createRefundErrorFailedTooSoonAfterEmailConfirmationTitle: failedTitle,
  };
};
