export const paymentTexts = {
  omnichannel: {
    context: {
      redirectPaymentMethodButtonAriaLabelFormat: "Pay with ${paymentMethodName}",
      redirectPaymentMethodIconAltTextFormat: "Image for ${paymentMethodName}",
      removeGiftCardButtonAriaLabelFormat: "Remove gift card ${maskedCardNumber}",
      removeMemberBalancePaymentButtonAriaLabelFormat: "Remove payment of ${units}",
    },
    giftCardPaymentForm: {
      cardNumber: {
        label: "Card number",
        placeholder: "Enter a card number",
        requiredMessage: "You must enter a card number.",
        formatMessage: "Your card number contains invalid characters.",
        lengthMessage: "Your card number must be at least ${minLength} characters long.",
      },
      errorFailedAddingGiftCardMessage:
        "Sorry, something went wrong. Try adding the gift card again.",
      errorGiftCardAlreadyAddedMessage:
        "Sorry, this gift card has already been added to the order.",
      errorGiftCardCredentialsInvalidMessage: "Sorry, the gift card number or pin is invalid.",
      errorGiftCardExpiredMessage: "Sorry, this gift card has expired. Please try another.",
      errorInsufficientGiftCardBalanceMessage: "Sorry, this gift card has no balance remaining.",
      pin: {
        label: "PIN",
        placeholder: "Enter the PIN",
        requiredMessage: "You must enter a PIN.",
        formatMessage: "A gift card PIN only contains numbers.",
        lengthMessage:
          "A valid gift card PIN must be between ${minLength} and ${maxLength} characters.",
      },
      submitButtonLabel: "Apply",
    },
    memberBalancePaymentForm: {
      appliedPaymentButtonLabel: "Applied ${monetaryValue|c}",
      applyPaymentButtonLabel: "Apply ${monetaryValue|c}",
      availableBalanceDescription: "You have ${availableUnits} (${monetaryValue|c})",
      cancelButtonLabel: "Cancel",
      changeAmountButtonLabel: "Change amount",
      customAmountButtonLabel: "Select amount",
      errorFailedToApplyPaymentMessage:
        "Sorry, something went wrong. Try applying the payment again.",
      failedToLoadDataTitle: "Sorry, something went wrong.",
      failedToLoadDataMessage: "Refresh your app to try loading the form again.",
      ineligibleBalanceHeading: "Your ${unitName} are not eligible to use on this order",
      ineligibleMembershipHeading:
        "${balanceTypeName} payments are unavailable for your membership",
      ineligibleMembershipDescription: "Change memberships to start earning ${unitName}",
      maximumPaymentAmountDescription:
        "Up to ${eligibleUnits} (${monetaryValue|c}) are eligible to use on this order",
      noAvailableUnitsHeading: "You have no ${unitName} to spend",
      paymentPromptHeading: "Pay with your ${balanceTypeName}",
      paymentPromptDescription: "Pay for part or all of your order with your ${unitName}",
      signInButtonLabel: "Sign in",
      submitButtonLabel: "Apply",
    },
    orderPaymentForm: {
      completeOrderButtonLabel: "Complete order",
      costRemainingLabel: "Remaining",
      failedToInitialiseConnectorTitle: "Sorry, something went wrong.",
      failedToInitialiseConnectorMessage:
        "Refresh your app to try loading this payment method again.",
      failedToLoadDataTitle: "Sorry, something went wrong.",
      failedToLoadDataMessage: "Refresh your app to try loading the payment form again.",
      failedToRemoveGiftCardErrorMessage:
        "Failed to remove gift card: ${maskedCardNumber}. Please try again.",
      failedToRemoveMemberBalancePaymentErrorMessage:
        "Failed to remove payment of ${units}. Please try again.",
      maskedGiftCardNumberFormat: "Gift card: ${maskedCardNumber}",
      memberBalancePaymentFormat: "${balanceTypeName}: ${units}",
      orderCompletionFailedTitle: "Sorry, something went wrong.",
      orderCompletionFailedMessage: "Please contact cinema support for assistance.",
      overpaidLabel: "Paid too much",
      overpaidMessage: "Your order costs less than you have paid. Remove a payment to continue.",
      paymentButtonLabel: "Pay now",
      paymentDeclinedTitle: "Sorry, your payment was declined.",
      paymentDeclinedMessage:
        "Please check if you have sufficient funds to complete the payment or try a different payment method.",
      paymentDeclinedTryAgainButtonLabel: "Try again",
      paymentFailedTitle: "Sorry, something went wrong.",
      paymentFailedMessage: "Refresh your app to try loading this payment method again.",
      paymentMethodsHeading: "Your payment options",
      processingPaymentMessage: "Processing payment",
    },
  },
  pages: {
    payment: {
      completingOrderMessage: "Completing your order",
      embeddedPaymentWindowHeading: "Payment",
      emptyOrderMessage: "There is nothing in your order.",
      giftCardPaymentFormHeading: "Gift cards",
      giftCardPaymentFormMessage: "Pay for all or part of your order with a gift card.",
      heading: "Payment",
      homeButtonLabel: "Home",
      leavingPaymentWarningHeading: "Are you sure you want to leave?",
      leavingPaymentWarningMessage: "Please do not leave this page if your payment is in progress",
      leavingPaymentConfirmationButton: "Leave",
      leavingPaymentCancellationButton: "Cancel",
      linkToPaymentPageButton: "Pay by card",
      openingPaymentMessage: "Opening the payment page",
      orderCompletionFailedHeading: "Sorry, something went wrong",
      orderCompletionFailedDescription: "Please contact cinema support for assistance.",
      orderSummaryHeading: "Order summary",
      paymentFailedMessage: "Payment failed. Please try again.",
    },
  },
};
