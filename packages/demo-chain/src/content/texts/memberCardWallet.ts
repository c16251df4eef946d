/**
 * Holds the wording for keeping payment cards: the page texts under `pages`, and under
 * `omnichannel` those for listing, removing and swapping cards. Removal has a prompt, a success
 * and a failure text, plus two refusals: one for a card that pays for a subscription now, one for
 * a card that will pay for it later. Swapping the paying card has a plain prompt and one for a
 * frozen subscription, whose text also names `${reactivationPrice|c}` as charged at once.
 * Placeholders are literal text in double quotes, to be filled in later, and `\n` puts the
 * sentence after it on a new line.
 */
export const memberCardWallet = {
  pages: {
    memberCardWallet: {
      addCardHeading: "Add credit card",
      cardAddedSuccessfullyMessage: "Your card is in your wallet.",
      failedToAddCardMessage: "We could not add your card. Please try again.",
    },
  },
  omnichannel: {
    memberPaymentCardWallet: {
      addCardButtonLabel: "Add credit card",
      cardNumberFormat: "Ending in ${cardLastFourDigits}",
      cardExpiryDateLabel: "EXP: ${expiringMonth}/${expiringYear}",
      expiredCardLabel: "Expired",
      failedToLoadDataTitle: "Sorry, something went wrong.",
      failedToLoadDataMessage: "We could not load your cards. Pull down to try again.",
      removeCardPromptTitle: "Remove card",
      removeCardPromptMessage:
        "Remove the card ending in ${cardLastFourDigits} from your wallet?\nWhat you have bought with it so far will still be charged.",
      removeCardPromptConfirmButtonLabel: "Remove",
      promptCancelButtonLabel: "Cancel",
      removeCardFailedMessage: "We could not remove this card. Please try again.",
      removeCardSucceededMessage: "The card ending in ${cardLastFourDigits} is removed.",
      unableToRemoveSubscriptionPaymentCardPromptTitle: "This card pays your subscription",
      unableToRemoveSubscriptionPaymentCardPromptMessage:
        "It stays in your wallet as long as it pays for ${subscriptionName}.",
      unableToRemoveFutureSubscriptionPaymentCardPromptMessage:
        "It stays in your wallet, because it will pay for ${subscriptionName}.",
      unableToRemoveSubscriptionPaymentCardPromptAcceptButtonLabel: "Ok",
      changeSubscriptionPaymentCardButtonLabel: "Pay the subscription with another card",
      changeSubscriptionPaymentCardPromptTitle: "Pay with another card",
      changeSubscriptionPaymentCardPromptMessage:
        "From now on your new card pays for the subscription.\nPlease accept our terms and conditions again to continue.",
      changeSubscriptionPaymentCardPromptAcceptButtonLabel: "Accept terms",
      changeSubscriptionPaymentCardFailedMessage: "We could not change the card. Please try again.",
      changeSubscriptionPaymentCardWithFrozenSubscriptionPromptTitle:
        "Start your subscription again",
      changeSubscriptionPaymentCardWithFrozenSubscriptionPromptMessage:
        "Your subscription rests, because the last payment failed. To start it again, ${reactivationPrice|c} will be charged now.\nPlease accept our terms and conditions again to continue.",
    },
  },
};
