import { useLivingTicketLanguageText, useSeatMapLanguageText } from "nolvi-mobile-core/settings";
import { seatSelectionTextNames } from "ulk-ui/default-texts";

/** The chain's texts for the ticket, and for the seat map in which its seats are changed. */
export const useTicketTexts = () => {
  const { completedOrder } = useLivingTicketLanguageText().omnichannel;
  const { context } = useSeatMapLanguageText().seatMap.omnichannel;
  // The chain has one text for these.
  const failedTitle = completedOrder.createRefundErrorFailedTitle;
  return {
    ...completedOrder,
    ...Object.fromEntries(seatSelectionTextNames.map((name) => [name, context[name]])),
    createRefundErrorFailedPaymentDeclinedTitle: failedTitle,
    createRefundErrorFailedPaymentUnsettledTitle: failedTitle,
    createRefundErrorFailedTooSoonAfterEmailConfirmationTitle: failedTitle,
  };
};
