/*
 * Holds the English texts that components show by default, grouped by subject; the texts of the
 * seat picker come from a file of their own. Most are plain strings. Those passed through `label`
 * may also be a record or a list of parts: the captcha message, for instance, puts a part with the
 * internal action "ResetCaptcha" between two strings. Placeholders such as `${price}` stand in
 * ordinary quotes, so JavaScript leaves them as they are and whatever displays the text has to
 * fill them in. With backticks they would be evaluated when the module loads, and fail there.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { defaultSeatPickerDisplayText } from "./defaultSeatPickerDisplayText.ts";

/** A text that the chain may also give in parts, with links and icons. */
const label = (text: DisplayTextLabel) => text;

/** Default texts of the components; those with placeholders are templates. */
export const defaultGlobalDisplayText = {
  cinemaChainName: "Cinema",
  componentErrorTitle: "Sorry, something went wrong.",
  failedToLoad: {
    title: "Sorry, something went wrong.",
    message: "An error has occurred. Please try again.",
    retryButtonLabel: "Retry",
  },
  noSearchResultsFoundMessage: "No results found for '${searchTerm}'",
  numberCounterFormat: "${numerator}/${denominator}",
  film: {
    nowShowingLabel: "Now showing",
    comingSoonLabel: "Coming soon",
    advanceBookingLabel: "Advance bookings",
    preBookNowLabel: "Pre-book now",
    sponsoredLabel: "Sponsored",
    runtimeFormat: "${hours}h ${minutes}m",
    addToWatchlistButtonLabel: "Add to watchlist",
    removeFromWatchlistButtonLabel: "Remove from watchlist",
    failedToAddFilmToWatchlistTitle: "Failed to add to watchlist",
    failedToAddFilmToWatchlistMessage:
      "Sorry, ${filmTitle} could not be added to your watchlist. Please try again later.",
    failedToRemoveFilmFromWatchlistTitle: "Failed to remove from watchlist",
    failedToRemoveFilmFromWatchlistMessage:
      "Sorry, ${filmTitle} could not be removed from your watchlist. Please try again later.",
  },
  filter: {
    allOptionLabel: "All",
    oneMonthSubscriptionBillingPeriodLabel: "1 month",
    subscriptionBillingPeriodLabel: "${billingPeriodInMonths} months",
    recurringSubscriptionBillingPeriodLabel: "Recurring",
    nonRecurringSubscriptionBillingPeriodLabel: "Non-recurring",
  },
  form: {
    fieldOptionalSuffix: " (optional)",
    charactersLeftFormat: "Characters left: ${count}",
    passwordRuleCheckerHelpText: "Password must contain:",
    submitButtonLabel: "Submit",
    cancelButtonLabel: "Cancel",
    emailSuggestionFormat: "Did you mean ${suggestedEmail}?",
  },
  member: {
    defaultBalanceTypeName: "Points",
    defaultBalanceTypeUnitName: "points",
    rewardExclusiveLabel: "Just for you",
    friendCodeFormat: "**** **** **** **** ****",
    memberBalanceFormat: "${units|n} ${unitName}",
  },
  order: {
    itemImageListRemainingCountFormat: "+${remainingCount}",
    itemLimitReachedMessage:
      "You have added the maximum number of items that can be added to this order. Please remove existing items from your order to add new items.",
    itemModifierDetailsPaidFormat: "${quantity}x ${description} (${totalPrice})",
    itemModifierDetailsUnpaidFormat: "${quantity}x ${description}",
    ticketDetailsFormat: "${quantity}x ${description}",
    inProgressItemLimitReachedMessage:
      "You have reached the maximum number of items allowed in an order.",
    inProgressItemRedemptionLimitReachedMessage:
      "You have reached the maximum number of items available for this price.",
    taxLabel: "Tax",
    estimatedTaxLabel: "Estimated tax",
    bookingFeeLabel: label("Booking fee"),
    includedBookingFeeLabel: label("Includes booking fee"),
    nonRefundableBookingFeeLabel: label("Booking fee (non-refundable)"),
    subtotalCostExcludingBookingFeeLabel: "Subtotal",
    subtotalCostIncludingBookingFeeLabel: label("Subtotal (Incl. booking fee of ${bookingFee})"),
    tipPercentageLabel: label("Tip (${tipPercentage})"),
    tipPercentageFormat: label("${tipPercentage}%"),
    tipLabel: label("Tip"),
    zeroTipLabel: label("No tip"),
    changeTipButtonLabel: "Change",
    deliveryFeeLabel: "Delivery fee",
    giftShopDeliveryFeeLabel: "Postage fee",
    totalCostLabel: "Total",
    totalRefundedLabel: "Total refunded",
    totalRefundableLabel: "Total refundable",
    totalSavingsLabel: "Your savings",
    patronCommentFormat: '"${comment}"',
    itemWeightFormat: "${weight|n} ${unitAbbreviation}",
  },
  price: {
    itemPriceFormat: "${price}",
    discountedPriceFormat: "Now ${price}",
    percentageOffDiscountFormat: "${discount}% off",
    priceOffDiscountFormat: "Save ${discount}",
    freeDiscountLabel: "Free",
    soldOutLabel: "Sold out",
    unavailableForShowtimeLabel: "Not available for this showtime",
    availableFromTimeLabel: "Available from ${nextAvailableAt|d|h:mm A}",
    availableFromDayLabel: "Available from ${nextAvailableAt|d|dddd}",
  },
  seat: {
    labelFormat: "${rowLabel}${seatLabel}",
    groupFormat: "${firstSeatLabel}–${lastSeatLabel}",
    groupSeparator: ", ",
    placeholderLabel: label({ text: "— ", className: "wx-seat-summary-placeholder-label" }),
    areaNameSeparator: ", ",
  },
  seatPicker: defaultSeatPickerDisplayText,
  security: {
    errorCaptchaRequiredMessage: label([
      "Please complete the verification check. Can't see it? ",
      { text: "Click here to reload", internalAction: "ResetCaptcha" },
      ".",
    ]),
  },
  showtime: { soldOutLabel: "SOLD OUT" },
  subscription: {
    recurringOneMonthBillingPeriodLabel: "Pay monthly",
    recurringTwelveMonthsBillingPeriodLabel: "Pay annually",
    recurringBillingPeriodLabel: "Pay every ${billingPeriodInMonths} months",
    nonRecurringOneMonthBillingPeriodLabel: "1 month",
    nonRecurringBillingPeriodLabel: "${billingPeriodInMonths} months",
  },
  survey: {
    requiredQuestionMessage: "This is a required question",
    errorFailedToSaveTitle: "Failed to save survey responses!",
    errorFailedToSaveMessage: "Refresh your browser to try again.",
  },
};
/**
 * Derived from the defaults, so a new text above is part of the type at once, and a renamed one
 * breaks the code that still uses the old key. What a text may be depends on how its default is
 * written: `taxLabel` is inferred as a string, while `tipLabel` goes through `label` and so also
 * accepts parts with links or icons. Without `label`, `placeholderLabel` would only accept a
 * record with both `text` and `className`. Placeholders aren't part of the type: if `${count}`
 * gets another name in a template, the compiler doesn't notice, so the code that supplies the
 * value has to change with it.
 */
export type GlobalDisplayText = typeof defaultGlobalDisplayText;
