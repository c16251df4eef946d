const actions = {
  addFoodButtonLabel: "Add food",
  addFoodButtonWithImmediatePreparationLabel: "Order food",
  addFoodModalHeading: "Add food",
  addFoodModalWithImmediatePreparationHeading: "Order food",
  addFoodModalSubheading:
    "Choose pickup or delivery. Menu items may differ depending on the option you select.",
  addFoodModalAcceptButtonLabel: "Continue",
  addFoodModalPickupOptionLabel: "Pickup",
  addFoodModalPickupOptionImmediateScheduleDescription:
    "Order now and your food will be prepared immediately",
  addFoodModalPickupOptionOnRequestScheduleDescription:
    "Order now and let us know when to prepare your order",
  addFoodModalDeliveryOptionLabel: "Delivery",
  addFoodModalCustomLocationDeliveryOptionImmediateScheduleDescription:
    "Order now and your food will be prepared immediately and delivered to your table",
  addFoodModalInSeatDeliveryOptionImmediateScheduleDescription:
    "Order now and your food will be prepared immediately and delivered to your seat",
  addFoodModalInSeatDeliveryOptionOnRequestScheduleDescription:
    "Order now and your food will be prepared and delivered to your seat later",

  addToCalendarButtonLabel: "Add to calendar",
  addToCalendarFailedErrorTitle: "Failed to add your calendar event",
  addToCalendarFailedErrorMessage: "Please try again later.",
  loadAppleWalletPassFailedErrorTitle: "Your Apple Wallet pass failed to load",
  loadAppleWalletPassFailedErrorMessage: "Please try again later",
  loadGoogleWalletPassFailedErrorTitle: "Your Google Wallet pass failed to load",
  loadGoogleWalletPassFailedErrorMessage: "Please try again later",
  orderActionOfflineErrorTitle: "Offline",
  orderActionOfflineErrorMessage:
    "Sorry, you cannot perform this action while offline. Please check your internet connection and try again.",
  surveyPromptSubmitButtonLabel: "Next",
  surveySuccessMessage: "Thank you for your answer!",

  swapSeatsAvailableButtonLabel: "Change seats",
  swapSeatsAvailableModalHeading: "Change seats",
  swapSeatsAvailableModalSeatsSummaryPrefixLabel: "Your seats:",
  swapSeatsAvailableModalConfirmButtonLabel: "Confirm",
  swapSeatsAvailableModalCloseButtonLabel: "Cancel",
  swapSeatsFailedErrorTitle: "Sorry, something went wrong",
  swapSeatsFailedErrorMessage: "Please try again later",
  swapSeatsFailedSomeSeatsUnavailableErrorTitle: "Sorry, something went wrong",
  swapSeatsFailedSomeSeatsUnavailableErrorMessage:
    "Some of the seats you selected are no longer available. Please try again",
  swapSeatsFailedToLoadDataHeading: "Sorry, something went wrong",
  swapSeatsFailedToLoadDataMessage: "We're having trouble loading seat data. Try again later",
  swapSeatsSuccessTitle: "Success!",
  swapSeatsSuccessMessage: "Your seats have been changed successfully. See you soon!",
  swapSeatsUnavailableButtonLabel: "Change unavailable",
  swapSeatsUnavailableModalHeading: "Change seats unavailable",
  swapSeatsUnavailableModalCloseButtonLabel: "OK",
  swapSeatsUnavailableModalOrderIncludesItemDeliveryMessage:
    "Sorry, you can't change your seats as your order includes in-seat deliveries",
  swapSeatsUnavailableModalOrderIncludesPackageTicketsMessage:
    "Sorry, you can't change your seats as your order includes package tickets",
  swapSeatsUnavailableModalSoldOutMessage:
    "Sorry, you can't change your seats. This showtime has sold out",
};

const refunds = {
  createRefundSuccessTitle: "Refund successful",
  createRefundSuccessMessage:
    "Your order has been refunded. Please note it can take a few days for the refund to appear in your account.",
  createRefundErrorFailedTitle: "Refund failed",
  createRefundErrorFailedMessage:
    "Sorry, your refund could not be processed at this time. Please contact cinema support for assistance or try again later.",
  createRefundErrorFailedPaymentDeclinedMessage:
    "Sorry, your refund was declined. Please contact your payment provider.",
  createRefundErrorFailedPaymentUnsettledMessage:
    "Sorry, your refund could not be processed because your payment is still being processed. Please contact cinema support for assistance or try again later.",
  createRefundErrorFailedTooSoonAfterEmailConfirmationMessage:
    "It is too soon to refund your order. Please try again in a few minutes.",
  refundAvailableButtonLabel: "Refund order",
  refundAvailableModalHeading: "Refund summary",
  refundAvailableModalMessage:
    "The following items will be refunded to the payment method used to pay for your order.",
  refundAvailableModalBookingFeeNonRefundableMessage:
    "The following items will be refunded to the payment method used. Please note, booking fees cannot be refunded.",
  refundAvailableModalConfirmButtonLabel: "Refund order",
  refundAvailableModalCloseButtonLabel: "Cancel",
  refundUnavailableButtonLabel: "Refund unavailable",
  refundUnavailableModalHeading: "Refund unavailable",
  refundUnavailableModalCloseButtonLabel: "OK",
  refundUnavailableModalMessage:
    "Sorry, this order cannot be automatically refunded. Please contact cinema support for assistance.",
  refundUnavailableModalAlreadyRefundedMessage:
    "Your order has already been refunded to the payment method used. It can take a few days for the refund to appear in your account.\nPlease contact cinema support if you require assistance.",
  refundUnavailableModalItemDeliveryPreparationStartedMessage:
    "Sorry, this order cannot be refunded because it has already been collected or prepared. Please contact cinema support for assistance.",
  refundUnavailableModalNonRefundableOrderLinesMessage:
    "Sorry, this order cannot be refunded because some item(s) are non-refundable. Please contact cinema support for assistance.",
  refundUnavailableModalNotEnabledMessage:
    "Sorry, this order cannot be automatically refunded because refunds are not enabled. Please contact cinema support for assistance.",
  refundUnavailableModalShowtimeRefundWindowEndedMessage:
    "Sorry, this order cannot be automatically refunded because it is too close to the showtime start time. Please contact cinema support for assistance.",
  refundUnavailableModalUnsupportedPaymentMethodMessage:
    "Sorry, this order cannot be automatically refunded because of the payment method used. Please contact cinema support for assistance.",
};

const itemDeliveries = {
  itemDeliveryListSectionHeading: "Food & drink status",
  itemDeliveryImageListRemainingCountFormat: "+${remainingCount}",
  itemDeliveryCancelledHeading: "ORDER CANCELLED",
  itemDeliveryCancelledMessage:
    "Sorry, we had to cancel your order. Please contact cinema staff for assistance.",
  itemDeliveryExpiredHeading: "ORDER EXPIRED",
  itemDeliveryExpiredMessage: "Your order has expired. Please contact cinema staff for assistance.",

  itemDeliveryCounterPickupHeading: "COUNTER PICK UP",
  itemDeliveryCounterPickupMessage: "Scan your QR code at the front counter to collect your order.",

  itemDeliveryCustomLocationDeliveryHeading: "TABLE DELIVERY",
  itemDeliveryCustomLocationDeliveryLocationNameFormat: "${locationName}",
  itemDeliveryCustomLocationDeliveryRequestedMessage:
    "Your order will be delivered to your table when it's ready.",
  itemDeliveryCustomLocationDeliveryInProgressMessage:
    "Your order will be delivered to your table when it's ready.",
  itemDeliveryCustomLocationDeliveryReadyMessage: "We're delivering your order to your table now.",

  itemDeliveryInSeatDeliveryHeading: "IN-SEAT DELIVERY",
  itemDeliveryInSeatDeliverySeatSummaryFormat: "${seatSummary}",
  itemDeliveryInSeatDeliveryOnHoldMessage:
    "Make sure you check in to have your order delivered to your seat.",
  itemDeliveryInSeatDeliveryRequestedMessage:
    "Your order will be delivered to your seat when it's ready",
  itemDeliveryInSeatDeliveryRequestedShowtimeDeliveryWindowMessageFormat:
    "Your order is scheduled for ${deliveryWindowStartsAt|d|h:mm a}",
  itemDeliveryInSeatDeliveryInProgressMessage:
    "Your order will be delivered to your seat when it's ready",
  itemDeliveryInSeatDeliveryReadyMessage: "We're delivering your order to your seat now",

  itemDeliveryServiceAreaPickupHeading: "PICK UP - SERVICE AREA",
  itemDeliveryServiceAreaPickupHeadingFormat: "PICK UP - ${serviceAreaName}",
  itemDeliveryServiceAreaPickupNumberFormat: "#${pickupNumber}",
  itemDeliveryServiceAreaPickupOnHoldMessage:
    "Scan your QR code at the front counter to start preparing your order.",
  itemDeliveryServiceAreaPickupRequestedMessage:
    "Your pickup number will be announced when your order is ready",
  itemDeliveryServiceAreaPickupInProgressMessage:
    "Your pickup number will be announced when your order is ready",
  itemDeliveryServiceAreaPickupReadyMessage: "Your order is ready for collection",

  itemDeliveryPromptAvailableMessage: "Let us know when to start preparing your order",
  itemDeliveryPromptStartButtonLabel: "Start",
  itemDeliveryPromptModalHeading: "Prepare order",
  itemDeliveryPromptModalMessage: "Are you sure? We'll start preparing your order immediately.",
  itemDeliveryPromptModalAcceptButtonLabel: "Start now",
  itemDeliveryPromptModalCancelButtonLabel: "Cancel",
  itemDeliveryPromptUnavailableMessageFormat:
    "We can start preparing your order from ${availableAt|d|Do of MMMM, h:mm A}",
  itemDeliveryPromptUnavailableTodayMessageFormat:
    "We can start preparing your order from ${availableAt|d|h:mm A}",
  itemDeliveryPromptRemainderUnavailableMessageFormat:
    "We can start preparing the rest of your order from ${availableAt|d|Do of MMMM, h:mm A}",
  itemDeliveryPromptRemainderUnavailableTodayMessageFormat:
    "We can start preparing the rest of your order from ${availableAt|d|h:mm A}",
  itemDeliveryPromptRemainderExpiredMessageFormat:
    "Sorry, it's too late to start your items - see a staff member for help",
  startItemDeliveryPreparationFailedErrorTitle: "Request failed",
  startItemDeliveryPreparationFailedErrorMessage:
    "Sorry, something went wrong. Please try again or ask a staff member for assistance.",
};

const detailsAndStatus = {
  backgroundLoadingIndicatorOfflineMessage: "NETWORK OFFLINE",
  backgroundLoadingIndicatorRefetchFailedMessage: "REFRESH TO UPDATE",
  backgroundLoadingIndicatorRefetchingMessage: "UPDATING",
  giftShopOrderHeading: "Gift shop order",
  itemOnlyOrderHeading: "Food & drink order",

  orderDetailsHeading: "Order details",
  orderDetailsListHeadingFormat: "Order ${orderIndex} of ${orderCount}",
  orderDetailsBookingIdFormat: "Booking ID: ${bookingId}",
  orderDetailsTransactionNumberFormat: "Transaction ID: ${transactionNumber}",
  orderDetailsTicketsSectionHeading: "TICKETS",
  orderDetailsItemsSectionHeading: "ITEMS",
  orderDetailsGiftShopItemsSectionHeading: "ITEMS",
  orderDetailsRefundsSectionHeading: "REFUNDS",
  orderDetailsItemDeliveriesCommentLabel: "Comment",
  orderDetailsDeliveryAddressLabel: "DELIVERY ADDRESS",
  orderDetailsBillingAddressLabel: "BILLING ADDRESS",
  orderDetailsBillingAddressSameAsDeliveryAddressMessage: "Same as delivery address",
  orderDetailsCustomerDetailsFailedToLoadErrorMessage:
    "Sorry, we cannot access your details at this time",

  orderStatusExpiredLabel: "Expired",
  orderStatusItemOnlyCollectedLabel: "Collected",
  orderStatusItemOnlyPendingLabel: "Pending",
  orderStatusRefundedLabel: "Refunded",
  orderStatusUnpaidLabel: "Unpaid",
  orderStatusShowtimePendingFormat: "${startsAt|d|D/MM/YY} | ${startsAt|d|h:mm a}",
  orderStatusShowtimePendingTodayFormat: "Today | ${startsAt|d|h:mm a}",
  orderStatusShowtimeCountdownDaysFormat:
    "Starting soon | ${days}d ${hours}h ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownHoursFormat: "Starting soon | ${hours}h ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownMinutesFormat: "Starting soon | ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownSecondsFormat: "Starting soon | ${seconds}s",
  orderStatusShowtimeAdmittingNowLabel: "Admitting now",
  orderStatusShowtimeAdmittedLabel: "Enjoy the show!",
  orderStatusShowtimeNowPlayingLabel: "Now playing",

  showtimeScreenSummaryLabel: "SCREEN",
  showtimeScreenSummaryFormat: "${screenName}, ${areaSummary}",
  showtimeSeatSummaryLabel: "SEATS",
  showtimeStartsAtLabel: "SHOWTIME",
  showtimeStartsAtFormat: "${startsAt|d|ddd MMM D, h:mm a}",
};

export const livingTicketTexts = {
  livingTicketV2: {
    omnichannel: {
      completedOrder: { ...detailsAndStatus, ...itemDeliveries, ...actions, ...refunds },
      completedOrderContext: {
        failedToLoadDataTitle: "Sorry, something went wrong.",
        failedToLoadDataMessage: "Refresh your browser to try loading your order again.",
        failedToLoadDataRetryButtonLabel: "Try again",
        orderNotFoundTitle: "Sorry, we couldn't find your order.",
        orderNotFoundMessage:
          "Your order may have expired, or the URL may be invalid. Please contact cinema support for assistance.",
      },
      context: {
        addToAppleWalletButtonAriaLabel: "Add to Apple Wallet",
        addToGoogleWalletButtonAriaLabel: "Add to Google Wallet",
      },
    },
  },
};
