/**
 * Holds the English texts for choosing items: failed loading, an empty offer, extras, quantities,
 * comments and adding to the order. Placeholders such as ${minimum} stand in plain double quotes,
 * so JavaScript leaves them as they are and whoever shows the text has to fill them in; with
 * backticks they would be read as variables. The labels with QuantityLimit in their key each fit
 * one combination of minimum and maximum: 1 and 3 goes with "Choose between 1 and ${maximum}",
 * while 2 and 2 goes with "Choose ${maximum}", as one number then says it all.
 */
export const itemPickerTexts = {
  itemButtonHoverLabel: "Add to order",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading items again.",
  noItemsTitle: "Sorry, there are no items available for this cinema",
  noItemsMessage:
    "This location currently doesn't support online concession sales. Please make your purchases on arrival or select a different cinema.",
  insufficientModifiersSelectedMessage: "You must select at least ${minimum}.",
  failedToSaveItemSelectionsMessage: "Sorry, something went wrong.",
  failedToValidateItemSelectionsMessage: "Please verify your selection.",
  insufficientItemsSelectedMessage: "You must select at least ${minimum}.",
  successfullyAddedItemToOrderMessage: "Successfully added to cart!",
  parentSalesItemButtonPriceLabel: "From ${minPrice}",
  parentSalesItemGenericDiscountLabel: "Discount",
  parentSalesItemDefaultPromptText: "Choose an option",
  modifierGroupDefaultPromptText: "Choose an option",
  modifierGroupModalSubmitButtonLabel: "Done",
  modifierGroupRequiredLabel: "(Required)",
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
  quantityCounterLabel: "Quantity",
  addToOrderButtonLabel: "Add to cart ${total}",
  totalSavingsLabel: "You save ${total}",
  addItemCommentButtonLabel: "Add item comment",
  addItemCommentPromptTitle: "Add comment for ${itemName}",
  changeItemCommentPromptTitle: "Change comment for ${itemName}",
  itemCommentLabel: "Comment",
  itemCommentPromptSubmitButtonLabel: "Done",
  changeItemCommentButtonLabel: "Change",
  itemCommentRequiredMessage: "Please enter a comment.",
  itemCommentLengthMessage: "Your comment must contain less than ${maxLength} characters.",
};
/**
 * Follows the object, so a new key joins the type by itself. Without `as const` the values have
 * the type string, so other wordings fit as long as the keys are the same.
 */
export type ItemPickerTexts = typeof itemPickerTexts;
