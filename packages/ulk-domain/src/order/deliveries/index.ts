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
export { ItemDeliveryMode } from "./ItemDeliveryMode.ts";
export {
  getItemDeliveryAvailableAt,
  getItemDeliveryUnavailableAt,
  isItemDeliveryOnHold,
  isPreparedItemDelivery,
} from "./itemDeliveryPreparation.ts";
export { OrderTipType } from "./OrderTip.ts";
export type { OrderTip } from "./OrderTip.ts";
