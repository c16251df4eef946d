/** Of the choice between the menus and of its explanation: a chain has one set of texts for both. */
export const deliveryModeTexts = {
  heading: "Pick a menu",
  pickupTabLabel: "Pickup",
  deliveryTabLabel: "Delivery",
  promptChangeDeliveryModeTitle: "Are you sure you want to change menus?",
  promptChangeDeliveryModeMessage: "You will lose any food & beverage items in your cart",
  promptChangeDeliveryModeCancelButtonLabel: "Stay on current menu",
  promptChangeDeliveryModeAcceptButtonLabel: "Change menu",
  inSeatDeliveryImmediateScheduleHelpText:
    "Order now and your food will be prepared immediately and delivered to your seat",
  inSeatDeliveryOnRequestScheduleHelpText:
    "Make sure you check in to have your food delivered to your seat",
  customLocationDeliveryImmediateScheduleHelpText:
    "Order now and your food will be prepared immediately and delivered to you",
  pickupImmediateScheduleHelpText: "Order now and your food will be prepared immediately",
  pickupOnRequestScheduleHelpText: "Order now and let us know when to prepare your order",
};
/**
 * Taken from the object above, so a text that is added or renamed there changes the type too. The
 * values are plain strings, so a chain's own wording fits. Key endings matter: getDeliveryHelpText
 * accepts just the keys that end in HelpText, so a help text named otherwise can't be used there.
 */
export type DeliveryModeTexts = typeof deliveryModeTexts;
