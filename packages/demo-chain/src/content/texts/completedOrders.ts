/*
 * Holds the wording for completed orders in two places: a constant for the ticket itself and a
 * function for the order pages and lists. Both use the same two showtime formats, so an edit to
 * either format changes both.
 */
import { termsLabel } from "./termsLabel.ts";

/**
 * Plain quotes, not backticks, keep the placeholder as literal text to be filled in later.
 */
const showtimeStartsAtFormat = "${startsAt|d|ddd D MMM, h:mm A}";
const orderStatusShowtimePendingTodayFormat = "Today | ${startsAt|d|h:mm A}";

/** The tickets of guests, one by one and in lists. */
export const livingTicket = {
  livingTicketV2: {
    omnichannel: {
      completedOrder: {
        showtimeStartsAtFormat,
        orderStatusShowtimePendingFormat: "${startsAt|d|ddd D MMM} | ${startsAt|d|h:mm A}",
        orderStatusShowtimePendingTodayFormat,
        itemDeliveryPromptUnavailableMessageFormat:
          "We can start preparing your order from ${availableAt|d|ddd D MMM, h:mm A}",
        itemDeliveryPromptRemainderUnavailableMessageFormat:
          "We can start preparing the rest of your order from ${availableAt|d|ddd D MMM, h:mm A}",
      },
    },
  },
};

/**
 * A function because the terms label needs an address; the formats inside stay the same for each
 * call.
 */
export const transaction = (termsAddress: string) => ({
  transaction: {
    omnichannel: { termsAndConditions: { label: termsLabel(termsAddress) } },
    // The guest's details come next, or the payment where they are known.
    pages: { confirmOrder: { proceedButtonLabel: "Continue" } },
    components: {
      completedOrderList: {
        showtimeStartsAtFormat,
        orderStatusShowtimePendingFormat: "Up next | ${startsAt|d|ddd D MMM}",
        orderStatusShowtimePendingTodayFormat,
        noActiveOrdersTitle: "You don't have any upcoming orders.",
        refundedOrderTagLabel: "Refunded",
      },
    },
  },
});
