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
        customLocationDeliveryImmediateScheduleHelpText:
          "Order now and your food will be prepared immediately and delivered to you",
        deliveryTabLabel: "Delivery",
        heading: "Pick a menu",
        inSeatDeliveryImmediateScheduleHelpText:
          "Order now and your food will be prepared immediately and delivered to your seat",
        inSeatDeliveryOnRequestScheduleHelpText:
          "Make sure you check in to have your food delivered to your seat",
        pickupImmediateScheduleHelpText: "Order now and your food will be prepared immediately",
        pickupOnRequestScheduleHelpText:
          "Make sure you check in or request your order to be started using your digital ticket to receive your food",
        pickupTabLabel: "Pickup",
        promptChangeDeliveryModeTitle: "Are you sure you want to change menus?",
        promptChangeDeliveryModeMessage: "You will lose any food & beverage items in your cart",
        promptChangeDeliveryModeAcceptButtonLabel: "Change menu",
        promptChangeDeliveryModeCancelButtonLabel: "Keep my cart",
      },
      orderTipForm: {
        amount: {
          label: "Tip amount",
          requiredMessage: "Please enter the amount or the percentage.",
        },
        errorFailedToSaveTitle: "Failed to update tip",
        errorFailedToSaveMessage: "Refresh your browser to try saving again.",
        percentage: {
          label: "Percentage (%)",
          requiredMessage: "Please enter the amount or the percentage.",
          formatMessage: "The percentage you entered is invalid",
        },
        submitButtonLabel: "Done",
      },
      siteItemPicker: {
        addItemCommentButtonLabel: "Add item comment",
        addItemCommentPromptTitle: "Add comment for ${itemName}",
        addToOrderButtonLabel: "Add to cart ${total}",
        changeItemCommentButtonLabel: "Change",
        changeItemCommentPromptTitle: "Change comment for ${itemName}",
        failedToLoadDataTitle: "Sorry, something went wrong.",
        failedToLoadDataMessage: "Refresh your app to try loading items again.",
        failedToSaveItemSelectionsMessage: "Sorry, something went wrong.",
        failedToValidateItemSelectionsMessage: "Please verify your selection.",
        insufficientItemsSelectedMessage: "You must select at least ${minimum}.",
        insufficientModifiersSelectedMessage: "You must select at least ${minimum}.",
        itemButtonHoverLabel: "Add to order",
        itemCommentLabel: "Comment",
        itemCommentLengthMessage: "Your comment must contain less than ${maxLength} characters.",
        itemCommentPromptSubmitButtonLabel: "Save",
        itemCommentRequiredMessage: "Please enter a comment.",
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
        modifierGroupDefaultPromptText: "Choose an option",
        modifierGroupModalSubmitButtonLabel: "Done",
        modifierGroupQuantityLimitMinZeroMaxGreaterThanOneLabel:
          "Choose up to ${maximum} (${selectedQuantity} selected)",
        modifierGroupQuantityLimitMinOneMaxUnlimitedLabel:
          "Choose at least 1 (${selectedQuantity} selected)",
        modifierGroupQuantityLimitMinOneMaxOneLabel: "Choose 1",
        modifierGroupQuantityLimitMinOneMaxGreaterThanOneLabel:
          "Choose between 1 and ${maximum} (${selectedQuantity} selected)",
        modifierGroupQuantityLimitMinGreaterThanOneMaxUnlimitedLabel:
          "Choose at least ${minimum} (${selectedQuantity} selected)",
        modifierGroupQuantityLimitMinGreaterThanOneMaxGreaterThanOneLabel:
          "Choose between ${minimum} and ${maximum} (${selectedQuantity} selected)",
        modifierGroupQuantityLimitMinGreaterThanOneMaxGreaterThanOneAndMinEqualMaxLabel:
          "Choose ${maximum} (${selectedQuantity} selected)",
        modifierGroupRequiredLabel: "(Required)",
        multipleItemsUnavailableTitle:
          "Sorry, some items are not available so we've removed them from your cart",
        noItemsTitle: "Sorry, there are no items available for this cinema",
        noItemsMessage:
          "This location currently doesn't support online concession sales. Please make your purchases on arrival or select a different cinema.",
        parentSalesItemButtonPriceLabel: "From ${minPrice}",
        parentSalesItemDefaultPromptText: "Choose an option",
        parentSalesItemGenericDiscountLabel: "Discount",
        quantityCounterLabel: "Quantity",
        successfullyAddedItemToOrderMessage: "Successfully added to cart!",
        totalSavingsLabel: "You save ${total}",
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
        ticketingHeading: "Continue to checkout",
      },
      inSeatItemDelivery: { heading: "${screenName}, ${rowLabel}-${seatLabel}" },
      locationItemDelivery: { heading: "${locationName}" },
    },
  },
};
