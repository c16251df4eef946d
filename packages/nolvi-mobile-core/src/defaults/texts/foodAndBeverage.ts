/*
 * Gives the English wording for ordering food and drink, from the cart and tip form to the item
 * picker and the page headings. Two component entries start from default texts of `ulk-ui` and
 * then add or replace single keys, while the rest is written out in full. The result becomes the
 * `foodAndBeverage` area of `defaultLanguageText`. Placeholders such as `${itemName}` stay literal
 * text here and get their values when the wording is shown.
 */
import { deliveryModeTexts, itemPickerTexts } from "ulk-ui/default-texts";

/**
 * The area and its one section share a name, so a full path begins with
 * `foodAndBeverage.foodAndBeverage`; dropping the inner level would put `components` where a
 * section is expected. In `orderItemDeliveryModePicker` and `siteItemPicker` the spread has to
 * stay first, because the later of two equal keys wins and the wording written here would
 * otherwise be lost. Both tip fields share one required message, as it asks for either the amount
 * or the percentage. For screen "Screen 4", row F and seat 12, the in-seat heading reads "Screen
 * 4, F-12".
 */
export const foodAndBeverageTexts = {
  foodAndBeverage: {
    components: {
      confirmationModal: {
        heading: "Your cart",
        loseItemsInCartWarningMessage: "You will lose the items in your cart if you change site",
        loseItemsInCartForOtherOrderMessage:
          "You will lose the items in your cart if you start another order",
        acceptButtonLabel: "OK",
        cancelButtonLabel: "Cancel",
      },
    },
    omnichannel: {
      context: {
        itemImageAltTextFormat: "Image for ${itemName}",
        patronCommentFormat: '"${comment}"',
      },
      orderCart: {
        addItemDeliveriesCommentButtonLabel: "Add order comment",
        addItemDeliveriesCommentPromptTitle: "Order comment",
        changeItemDeliveriesCommentButtonLabel: "Change",
        changeItemDeliveriesCommentPromptTitle: "Edit order comment",
        failedToSaveItemsMessage: "Sorry, something went wrong.",
        itemDeliveriesCommentLabel: "Comment",
        itemDeliveriesCommentLengthMessage:
          "Your comment must contain less than ${maxLength} characters.",
        itemDeliveriesCommentPromptSubmitButtonLabel: "Save",
        itemDeliveriesCommentRequiredMessage: "Please enter a comment.",
      },
      orderItemDeliveryModePicker: {
        ...deliveryModeTexts,
        pickupOnRequestScheduleHelpText:
          "Make sure you check in or request your order to be started using your digital ticket to receive your food",
        promptChangeDeliveryModeCancelButtonLabel: "Keep my cart",
      },
      orderTipForm: {
        amount: {
          label: "Tip amount",
          requiredMessage: "Please enter the amount or the percentage.",
        },
        errorFailedToSaveTitle: "Failed to update tip",
        errorFailedToSaveMessage: "Refresh your app to try saving again.",
        percentage: {
          label: "Percentage (%)",
          requiredMessage: "Please enter the amount or the percentage.",
          formatMessage: "The percentage you entered is invalid",
        },
        submitButtonLabel: "Done",
      },
      siteItemPicker: {
        ...itemPickerTexts,
        failedToLoadDataMessage: "Refresh your app to try loading items again.",
        itemCommentPromptSubmitButtonLabel: "Save",
        itemUnavailableInvalidQuantityTitle: "Sorry, there isn't enough stock to fill your order",
        itemUnavailableInvalidQuantityMessage:
          "We've updated your cart to reflect the current availability for ${itemName}",
        itemUnavailableOutsideAvailableHoursTitle:
          "Sorry, some items are unavailable at this time of day",
        itemUnavailableOutsideAvailableHoursMessage: "We've removed ${itemName} from your cart",
        itemUnavailableSoldOutForCurrentBusinessDateTitle:
          "We're sold out of ${itemName} for today",
        itemUnavailableSoldOutForCurrentBusinessDateMessage:
          "We've removed ${itemName} from your cart",
        itemUnavailableSoldOutIndefinitelyTitle: "We're sold out of ${itemName}",
        itemUnavailableSoldOutIndefinitelyMessage: "We've removed ${itemName} from your cart",
        multipleItemsUnavailableTitle:
          "Sorry, some items are not available so we've removed them from your cart",
      },
    },
    pages: {
      foodAndBeverage: {
        addTipHeading: "Change tip",
        checkoutErrorMessage: "An error has occurred, please try again",
        foodAndBeverageOnlyHeading: "Food & drink",
        /** What else a chain wants to say about preparing the food. */
        orderSummaryMessageText: "",
        proceedButtonLabel: "Checkout",
        refundedOrderMessage:
          "Your booking has been refunded, so you can't add food to it any more.",
        ticketingHeading: "Continue to checkout",
      },
      inSeatItemDelivery: { heading: "${screenName}, ${rowLabel}-${seatLabel}" },
      locationItemDelivery: { heading: "${locationName}" },
    },
  },
};
