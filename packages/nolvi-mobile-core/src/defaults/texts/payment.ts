/*
 * Provides the English wording for paying: gift cards, member balance, the payment form and the
 * page around them. The forms for member balance and order payment take `ulk-ui` defaults first
 * and replace chosen messages, while the gift card form is written out here. `defaultLanguageText`
 * files the export as the `payment` section of its `transaction` area.
 */
import { memberBalanceTexts, orderPaymentTexts } from "ulk-ui/default-texts";

/**
 * This object is itself a section, with `omnichannel` and `pages` at the top, because the
 * `payment` key is added by `defaultLanguageText`; another level here would shift every path.
 * `paymentFailedMessage` exists both in `orderPaymentForm` and on the payment page with different
 * words, so a change may be needed in both. Length limits come in through placeholders: with
 * limits of 4 and 8, the PIN message reads "between 4 and 8 characters". The aria label formats
 * name the method, card or amount, so that a screen reader can tell similar buttons apart.
 */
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
      ...memberBalanceTexts,
      cancelButtonLabel: "Cancel",
      failedToLoadDataMessage: "Refresh your app to try loading the form again.",
      submitButtonLabel: "Apply",
    },
    orderPaymentForm: {
      ...orderPaymentTexts,
      failedToInitialiseConnectorMessage:
        "Refresh your app to try loading this payment method again.",
      failedToLoadDataMessage: "Refresh your app to try loading the payment form again.",
      paymentFailedMessage: "Refresh your app to try loading this payment method again.",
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
