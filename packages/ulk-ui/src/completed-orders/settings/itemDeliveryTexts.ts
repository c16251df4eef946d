/**
 * Holds the English wording for food and drink deliveries: a heading per way of handing over, a
 * message per stage, and the prompt that starts preparation. The strings stand in plain quotes, so
 * a mark such as ${pickupNumber} stays literal until a template call fills it by name; with
 * pickupNumber 42, "#${pickupNumber}" becomes "#42". Renaming a mark here therefore means renaming
 * the value passed in as well. A second part, as in ${availableAt|d|h:mm a}, asks for a date
 * written in the pattern that follows. The "Today" variants leave out the day and give only the
 * time.
 */
export const itemDeliveryTexts = {
  itemDeliveryCancelledHeading: "ORDER CANCELLED",
  itemDeliveryCancelledMessage:
    "Sorry, we're unable to complete your order. Please contact cinema support for assistance.",
  itemDeliveryCounterPickupHeading: "COUNTER PICK UP",
  itemDeliveryCounterPickupMessage: "Scan your QR code at the front counter to collect your order.",
  itemDeliveryCustomLocationDeliveryHeading: "TABLE DELIVERY",
  itemDeliveryCustomLocationDeliveryInProgressMessage:
    "Your order will be delivered to your table when it's ready.",
  itemDeliveryCustomLocationDeliveryLocationNameFormat: "${locationName}",
  itemDeliveryCustomLocationDeliveryReadyMessage: "We're delivering your order to your table now.",
  itemDeliveryCustomLocationDeliveryRequestedMessage:
    "Your order will be delivered to your table when it's ready.",
  itemDeliveryExpiredHeading: "ORDER EXPIRED",
  itemDeliveryExpiredMessage:
    "Your order has expired. Please contact cinema support for assistance.",
  itemDeliveryImageListRemainingCountFormat: "+${remainingCount}",
  itemDeliveryInSeatDeliveryHeading: "IN-SEAT DELIVERY",
  itemDeliveryInSeatDeliveryOnHoldMessage:
    "Make sure you check in to have your order delivered to your seat.",
  itemDeliveryInSeatDeliveryInProgressMessage:
    "Your order will be delivered to your seat when it's ready.",
  itemDeliveryInSeatDeliveryReadyMessage: "We're delivering your order to your seat now.",
  itemDeliveryInSeatDeliveryRequestedMessage:
    "Your order will be delivered to your seat when it's ready.",
  itemDeliveryInSeatDeliveryRequestedShowtimeDeliveryWindowMessageFormat:
    "Your order is scheduled for ${deliveryWindowStartsAt|d|h:mm a}.",
  itemDeliveryInSeatDeliverySeatSummaryFormat: "${seatSummary}",
  itemDeliveryListSectionHeading: "Food & drink status",
  itemDeliveryServiceAreaPickupHeading: "PICK UP - SERVICE AREA",
  itemDeliveryServiceAreaPickupHeadingFormat: "PICK UP - ${serviceAreaName}",
  itemDeliveryServiceAreaPickupInProgressMessage:
    "A staff member will call your pick up number when it's ready.",
  itemDeliveryServiceAreaPickupNumberFormat: "#${pickupNumber}",
  itemDeliveryServiceAreaPickupOnHoldMessage:
    "Scan your QR code at the front counter to start preparing your order.",
  itemDeliveryServiceAreaPickupReadyMessage: "Your order is ready for collection.",
  itemDeliveryServiceAreaPickupRequestedMessage:
    "A staff member will call your pick up number when it's ready.",

  itemDeliveryPromptAvailableMessage: "Let us know when to start preparing your order",
  itemDeliveryPromptModalAcceptButtonLabel: "Start now",
  itemDeliveryPromptModalCancelButtonLabel: "Cancel",
  itemDeliveryPromptModalHeading: "Prepare order",
  itemDeliveryPromptModalMessage: "Are you sure? We'll start preparing your order immediately.",
  itemDeliveryPromptStartButtonLabel: "Start",
  itemDeliveryPromptUnavailableMessageFormat:
    "You will be able to prepare your order from ${availableAt|d|Do of MMMM, h:mm a}",
  itemDeliveryPromptUnavailableTodayMessageFormat:
    "You will be able to prepare your order from ${availableAt|d|h:mm a}",
  itemDeliveryPromptRemainderUnavailableMessageFormat:
    "We can start preparing the rest of your order from ${availableAt|d|Do of MMMM, h:mm A}",
  itemDeliveryPromptRemainderUnavailableTodayMessageFormat:
    "We can start preparing the rest of your order from ${availableAt|d|h:mm A}",
  itemDeliveryPromptRemainderExpiredMessageFormat:
    "Sorry, it's too late to start your items - See a staff member for help",
  startItemDeliveryPreparationFailedErrorMessage:
    "Sorry, something went wrong. Please try again or ask a staff member for assistance.",
  startItemDeliveryPreparationFailedErrorTitle: "Preparation failed",
};
