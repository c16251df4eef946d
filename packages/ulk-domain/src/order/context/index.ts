export { canOrderShowtime } from "./canOrderShowtime.ts";
export { changeItemDeliveryMode } from "./changeItemDeliveryMode.ts";
export { findOrderMismatch } from "./findOrderMismatch.ts";
export { getItemDeliveryOptions } from "./getItemDeliveryOptions.ts";
export type { ItemDeliveryOption, ItemPickupOption } from "./ItemDeliveryOption.ts";
export { loadOrderSubject } from "./loadOrderSubject.ts";
export { getSubjectParentOrder, getSubjectShowtime, isSubjectLoaded } from "./OrderSubject.ts";
export type { OrderSubject } from "./OrderSubject.ts";
export {
  beginAddedFood,
  beginPurchase,
  hasOnlyFood,
  isOtherPurchase,
  isPurchaseBegun,
  wouldLoseFood,
} from "./purchase.ts";
export {
  canCollectInstead,
  getUndeliverableItems,
  removeUndeliverableItems,
} from "./undeliverableItems.ts";
