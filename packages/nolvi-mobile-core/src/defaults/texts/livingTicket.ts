/*
 * Supplies the English wording for a completed order: its countdown, the state of food deliveries,
 * wallet passes and seat swaps. Four groups of `ulk-ui` defaults are merged into one flat object,
 * and the texts written here are laid over them. That object then goes into the exported section
 * beside the texts for loading the order and for the wallet buttons.
 */
import {
  completedOrderContextTexts,
  itemDeliveryTexts,
  orderActionTexts,
  refundTexts,
  ticketTexts,
} from "ulk-ui/default-texts";

/**
 * Order matters in this merge: a later spread replaces equal keys of an earlier one, and the
 * entries written below replace both. The countdown has a template per largest unit, so 65 seconds
 * can read "Starting soon | 1m 5s" without empty days or hours. The templates add no leading
 * zeros. Requested and in-progress deliveries use the same words under separate keys, so changing
 * one leaves the other as it was.
 */
const completedOrder = {
  ...ticketTexts,
  ...itemDeliveryTexts,
  ...orderActionTexts,
  ...refundTexts,

  giftShopOrderHeading: "Gift shop order",
  orderStatusShowtimePendingFormat: "${startsAt|d|D/MM/YY} | ${startsAt|d|h:mm a}",
  orderStatusShowtimePendingTodayFormat: "Today | ${startsAt|d|h:mm a}",
  orderStatusShowtimeCountdownDaysFormat:
    "Starting soon | ${days}d ${hours}h ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownHoursFormat: "Starting soon | ${hours}h ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownMinutesFormat: "Starting soon | ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownSecondsFormat: "Starting soon | ${seconds}s",

  itemDeliveryCancelledMessage:
    "Sorry, we had to cancel your order. Please contact cinema staff for assistance.",
  itemDeliveryExpiredMessage: "Your order has expired. Please contact cinema staff for assistance.",
  itemDeliveryInSeatDeliveryRequestedMessage:
    "Your order will be delivered to your seat when it's ready",
  itemDeliveryInSeatDeliveryRequestedShowtimeDeliveryWindowMessageFormat:
    "Your order is scheduled for ${deliveryWindowStartsAt|d|h:mm a}",
  itemDeliveryInSeatDeliveryInProgressMessage:
    "Your order will be delivered to your seat when it's ready",
  itemDeliveryInSeatDeliveryReadyMessage: "We're delivering your order to your seat now",
  itemDeliveryServiceAreaPickupRequestedMessage:
    "Your pickup number will be announced when your order is ready",
  itemDeliveryServiceAreaPickupInProgressMessage:
    "Your pickup number will be announced when your order is ready",
  itemDeliveryServiceAreaPickupReadyMessage: "Your order is ready for collection",
  itemDeliveryPromptUnavailableMessageFormat:
    "We can start preparing your order from ${availableAt|d|Do of MMMM, h:mm A}",
  itemDeliveryPromptUnavailableTodayMessageFormat:
    "We can start preparing your order from ${availableAt|d|h:mm A}",
  itemDeliveryPromptRemainderExpiredMessageFormat:
    "Sorry, it's too late to start your items - see a staff member for help",
  startItemDeliveryPreparationFailedErrorTitle: "Request failed",

  loadAppleWalletPassFailedErrorMessage: "Please try again later",
  loadGoogleWalletPassFailedErrorMessage: "Please try again later",
  swapSeatsFailedErrorMessage: "Please try again later",
  swapSeatsFailedSomeSeatsUnavailableErrorMessage:
    "Some of the seats you selected are no longer available. Please try again",
  swapSeatsFailedToLoadDataMessage: "We're having trouble loading seat data. Try again later",
  swapSeatsUnavailableModalOrderIncludesItemDeliveryMessage:
    "Sorry, you can't change your seats as your order includes in-seat deliveries",
  swapSeatsUnavailableModalOrderIncludesPackageTicketsMessage:
    "Sorry, you can't change your seats as your order includes package tickets",
  swapSeatsUnavailableModalSoldOutMessage:
    "Sorry, you can't change your seats. This showtime has sold out",
};

/**
 * Keep `livingTicketV2` as the section key, since it is part of the path to these texts:
 * `livingTicket.livingTicketV2.omnichannel`. `failedToLoadDataMessage` follows its spread so that
 * the wording here wins.
 */
export const livingTicketTexts = {
  livingTicketV2: {
    omnichannel: {
      completedOrder,
      completedOrderContext: {
        ...completedOrderContextTexts,
        failedToLoadDataMessage: "Refresh your app to try loading your order again.",
      },
      context: {
        addToAppleWalletButtonAriaLabel: "Add to Apple Wallet",
        addToGoogleWalletButtonAriaLabel: "Add to Google Wallet",
      },
    },
  },
};
