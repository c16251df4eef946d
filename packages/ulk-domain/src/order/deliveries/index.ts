export { ItemDeliveryMode, OrderTipType } from "../../stores/OrderSelections.ts";
export { deliverItemsToLocation, deliverItemsToSeat, pickUpItems } from "./assignDeliveries.ts";
export { setItemDeliveriesComment } from "./chooseDeliveries.ts";
export {
  formatLocationCommentPrefix,
  getDeliveryCommentMaxLength,
  getItemCommentMaxLength,
} from "./commentLengths.ts";
export {
  getFirstOrderItemDelivery,
  getItemDeliveriesComment,
  getItemDeliveryMode,
} from "./currentDeliveries.ts";
export {
  getFirstItemDeliveryComment,
  hasPostalItemDelivery,
  pickupDeliveryMethods,
} from "./itemDeliveryMethods.ts";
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
