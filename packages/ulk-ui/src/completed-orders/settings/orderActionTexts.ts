/**
 * Holds the English wording for what a guest can do with a finished order: add it to a calendar or
 * wallet, answer the survey, add food or change seats. None of these strings has a mark to fill
 * in, so they can be shown as they are. Failures come as a title and a message that belong
 * together; checkOnline, for one, shows the offline pair in a single notification. The survey
 * prompt takes its submit label from here, and its test finds the button by the exact name "Next",
 * so a new wording there must be changed in both places.
 */
export const orderActionTexts = {
  orderActionOfflineErrorMessage:
    "Sorry, you cannot perform this action while offline. Please check your internet connection and try again.",
  orderActionOfflineErrorTitle: "Offline",

  addToCalendarButtonLabel: "Add to calendar",
  addToCalendarFailedErrorMessage: "Please try again later.",
  addToCalendarFailedErrorTitle: "Failed to add your calendar event",

  loadAppleWalletPassFailedErrorMessage: "Please try again later.",
  loadAppleWalletPassFailedErrorTitle: "Your Apple Wallet pass failed to load",
  loadGoogleWalletPassFailedErrorMessage: "Please try again later.",
  loadGoogleWalletPassFailedErrorTitle: "Your Google Wallet pass failed to load",

  surveyPromptSubmitButtonLabel: "Next",
  surveySuccessMessage: "Thank you for your answer!",

  addFoodButtonLabel: "Add food",
  addFoodButtonWithImmediatePreparationLabel: "Order food",
  addFoodModalAcceptButtonLabel: "Continue",
  addFoodModalCustomLocationDeliveryOptionImmediateScheduleDescription:
    "Order now and your food will be prepared immediately and delivered to your table",
  addFoodModalDeliveryOptionLabel: "Delivery",
  addFoodModalHeading: "Add food",
  addFoodModalInSeatDeliveryOptionImmediateScheduleDescription:
    "Order now and your food will be prepared immediately and delivered to your seat",
  addFoodModalInSeatDeliveryOptionOnRequestScheduleDescription:
    "Order now and your food will be prepared and delivered to your seat later",
  addFoodModalPickupOptionImmediateScheduleDescription:
    "Order now and your food will be prepared immediately",
  addFoodModalPickupOptionLabel: "Pickup",
  addFoodModalPickupOptionOnRequestScheduleDescription:
    "Order now and let us know when to prepare your order",
  addFoodModalSubheading:
    "Choose pickup or delivery. Menu items may differ depending on the option you select.",
  addFoodModalWithImmediatePreparationHeading: "Order food",

  swapSeatsAvailableButtonLabel: "Change seats",
  swapSeatsAvailableModalCloseButtonLabel: "Cancel",
  swapSeatsAvailableModalConfirmButtonLabel: "Confirm",
  swapSeatsAvailableModalHeading: "Change seats",
  swapSeatsAvailableModalSeatsSummaryPrefixLabel: "Your seats:",
  swapSeatsFailedErrorMessage: "Please try again later.",
  swapSeatsFailedErrorTitle: "Sorry, something went wrong",
  swapSeatsFailedSomeSeatsUnavailableErrorMessage:
    "Some of the seats you selected are no longer available. Please try again.",
  swapSeatsFailedSomeSeatsUnavailableErrorTitle: "Sorry, something went wrong",
  swapSeatsFailedToLoadDataHeading: "Sorry, something went wrong",
  swapSeatsFailedToLoadDataMessage: "Refresh and try again.",
  swapSeatsSuccessMessage: "Your seats have been changed successfully. See you soon!",
  swapSeatsSuccessTitle: "Success!",
  swapSeatsUnavailableButtonLabel: "Change unavailable",
  swapSeatsUnavailableModalCloseButtonLabel: "OK",
  swapSeatsUnavailableModalHeading: "Change seats unavailable",
  swapSeatsUnavailableModalOrderIncludesItemDeliveryMessage:
    "Sorry, you can't change your seats as your order includes in-seat deliveries.",
  swapSeatsUnavailableModalOrderIncludesPackageTicketsMessage:
    "Sorry, you can't change your seats as your order includes package tickets.",
  swapSeatsUnavailableModalSoldOutMessage:
    "Sorry, you can't change your seats. This showtime has sold out.",
};
