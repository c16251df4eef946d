export const ticketTexts = {
  orderStatusExpiredLabel: "Expired",
  orderStatusItemOnlyCollectedLabel: "Collected",
  orderStatusItemOnlyPendingLabel: "Pending",
  orderStatusRefundedLabel: "Refunded",
  orderStatusShowtimeAdmittedLabel: "Enjoy the show!",
  orderStatusShowtimeAdmittingNowLabel: "Admitting now",
  orderStatusShowtimeCountdownDaysFormat:
    "Starting soon\u2002|\u2002${days}d ${hours}h ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownHoursFormat:
    "Starting soon\u2002|\u2002${hours}h ${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownMinutesFormat: "Starting soon\u2002|\u2002${minutes}m ${seconds}s",
  orderStatusShowtimeCountdownSecondsFormat: "Starting soon\u2002|\u2002${seconds}s",
  orderStatusShowtimeNowPlayingLabel: "Now playing",
  orderStatusShowtimePendingFormat: "${startsAt|d|D/MM/YY}\u2002|\u2002${startsAt|d|h:mm a}",
  orderStatusShowtimePendingTodayFormat: "Today\u2002|\u2002${startsAt|d|h:mm a}",
  orderStatusUnpaidLabel: "Unpaid",

  giftShopOrderHeading: "Thank you for your purchase",
  itemOnlyOrderHeading: "Food & drink order",

  showtimeScreenSummaryFormat: "${screenName}, ${areaSummary}",
  showtimeScreenSummaryLabel: "SCREEN",
  showtimeSeatSummaryLabel: "SEATS",
  showtimeStartsAtFormat: "${startsAt|d|ddd MMM D, h:mm a}",
  showtimeStartsAtLabel: "SHOWTIME",

  orderDetailsBillingAddressLabel: "BILLING ADDRESS",
  orderDetailsBillingAddressSameAsDeliveryAddressMessage: "Same as delivery address",
  orderDetailsBookingIdFormat: "Booking ID: ${bookingId}",
  orderDetailsCustomerDetailsFailedToLoadErrorMessage:
    "Sorry, we cannot access your details at this time",
  orderDetailsDeliveryAddressLabel: "DELIVERY ADDRESS",
  orderDetailsGiftShopItemsSectionHeading: "ITEMS",
  orderDetailsHeading: "Order details",
  orderDetailsItemDeliveriesCommentLabel: "Comment",
  orderDetailsItemsSectionHeading: "ITEMS",
  orderDetailsListHeadingFormat: "Order ${orderIndex} of ${orderCount}",
  orderDetailsRefundsSectionHeading: "REFUNDS",
  orderDetailsTicketsSectionHeading: "TICKETS",
  orderDetailsTransactionNumberFormat: "Transaction ID: ${transactionNumber}",

  backgroundLoadingIndicatorOfflineMessage: "NETWORK OFFLINE",
  backgroundLoadingIndicatorRefetchFailedMessage: "REFRESH TO UPDATE",
  backgroundLoadingIndicatorRefetchingMessage: "UPDATING",
};
