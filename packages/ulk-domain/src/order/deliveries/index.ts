export { ItemDeliveryMode, OrderTipType } from "../../stores/OrderSelections.ts";
export type { OrderTip } from "../../stores/OrderSelections.ts";
export {
  chooseInSeatDeliverySchedule,
  chooseServiceAreaPickupSchedule,
} from "./addedFoodSchedules.ts";
export { deliverItemsToLocation, deliverItemsToSeat, pickUpItems } from "./assignDeliveries.ts";
export {
  clearOrderItemsDelivery,
  setItemDeliveriesComment,
  setItemDeliveryMode,
  setOrderItemDeliveries,
  setOrderItemDelivery,
  setOrderItemsDelivery,
} from "./chooseDeliveries.ts";
export {
  formatLocationCommentPrefix,
  getDeliveryCommentMaxLength,
  getItemCommentMaxLength,
} from "./commentLengths.ts";
export {
  findCustomLocationDelivery,
  findInSeatDelivery,
  findServiceAreaPickupDelivery,
  getCounterPickupDelivery,
  getCurrentItemDeliveries,
  getElectronicDelivery,
  getFirstOrderItemDelivery,
  getItemDeliveriesComment,
  getItemDeliveryMode,
} from "./currentDeliveries.ts";
export {
  getAllowedItemDeliveryMethods,
  getCustomLocationItemDelivery,
  getFirstItemDeliveryComment,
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
export {
  deliveryScheduleSchema,
  immediateScheduleSchema,
  itemDeliveryMethodSchema,
  onRequestScheduleSchema,
} from "./deliverySchemas.ts";
export { getGiftShopPostalDelivery, getOrderDeliveryFee } from "./postalDelivery.ts";
export { saveOrderTip } from "./saveOrderTip.ts";
export {
  getOrderTip,
  getOrderTipAmount,
  getOrderTipOptions,
  getTipAmountForPercentage,
  getTipBaseAmount,
  setOrderTipAmount,
  setOrderTipPercentage,
} from "./tipAmounts.ts";
