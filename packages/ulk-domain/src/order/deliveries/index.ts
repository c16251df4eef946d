export {
  chooseInSeatDeliverySchedule,
  chooseServiceAreaPickupSchedule,
} from "./addedFoodSchedules.ts";
export {
  getAllowedItemDeliveryMethods,
  getCustomLocationItemDelivery,
  getInSeatItemDelivery,
  hasItemDeliveryMethod,
  hasPostalItemDelivery,
  isPickupDeliveryMethod,
  pickupDeliveryMethods,
} from "./itemDeliveryMethods.ts";
export {
  getItemDeliveryAvailableAt,
  getItemDeliveryUnavailableAt,
  isItemDeliveryOnHold,
  isPreparedItemDelivery,
} from "./itemDeliveryPreparation.ts";
