/**
 * Holds the default English texts for items, modifiers and discounts that can't be ordered. The
 * notification code builds some keys from an error's status: SoldOutIndefinitely reads
 * itemUnavailableSoldOutIndefinitelyTitle and itemUnavailableSoldOutIndefinitelyMessage, so a
 * status needs both keys under exactly that spelling. The ${itemName} parts stand in ordinary
 * quotes on purpose: they are placeholders for i18n.template, not JavaScript interpolation.
 */
export const unavailableItemTexts = {
  itemUnavailableInvalidQuantityTitle: "Sorry, there isn't enough stock to fill your order",
  itemUnavailableInvalidQuantityMessage:
    "We've updated your cart to reflect current availability for ${itemName}",
  itemUnavailableOutsideAvailableHoursTitle:
    "Sorry, some items are unavailable at this time of day",
  itemUnavailableOutsideAvailableHoursMessage: "We've removed ${itemName} from your cart",
  itemUnavailableSoldOutForCurrentBusinessDateTitle: "We're sold out of ${itemName} for today",
  itemUnavailableSoldOutForCurrentBusinessDateMessage: "We've removed ${itemName} from your cart",
  itemUnavailableSoldOutIndefinitelyTitle: "We're sold out of ${itemName}",
  itemUnavailableSoldOutIndefinitelyMessage: "We've removed ${itemName} from your cart",
  multipleItemsUnavailableTitle:
    "Sorry, some items are not available so we've removed them from your cart",
  itemUnavailableSomeModifiersUnavailableTitle:
    "The following options are not available so we've removed ${itemName} from your order. Please try again.",
  errorDiscountsUnavailableMessage: "Discount(s) for one or more requested items are unavailable.",
};
