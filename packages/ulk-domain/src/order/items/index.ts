export { getAvailableHours, getNextAvailableStart } from "./availableHours.ts";
export {
  arePricesAlike,
  getDefaultPrices,
  getLowestPrices,
  getModifierPriceForButton,
  hasDiscountedPrice,
  hasPromotionPrice,
} from "./buttonPrices.ts";
export type { ItemButton } from "./createInProgressItem.ts";
export { addInProgressItemsToOrder, removeOrderItem } from "./editOrderItems.ts";
export {
  addInProgressItem,
  addInProgressItemWithLowestPrice,
  clearInProgressItems,
  getInProgressItem,
  getInProgressItemQuantity,
  getInProgressItemsTotalPrice,
  getInProgressItemsTotalSavings,
  isInProgressItemPreparationRequired,
  setInProgressItemComment,
  setInProgressItemInitialValidationDisplay,
  setInProgressItemQuantity,
} from "./inProgressItems.ts";
export {
  getAllowedModifierQuantity,
  getInProgressModifierGroup,
  updateInProgressModifier,
} from "./inProgressModifiers.ts";
export {
  clearInProgressOptions,
  getAllowedOptionQuantity,
  getInProgressOptionsQuantity,
  updateInProgressOption,
} from "./inProgressOptions.ts";
export { getAllowedPromotionQuantity, isPromotionLimitReached } from "./inProgressPromotions.ts";
export { getMaximumItemCount, getRemainingItemCapacity } from "./itemCapacity.ts";
export { getItemAvailability } from "./itemAvailability.ts";
export { ItemUnavailableReason } from "./ItemUnavailableReason.ts";
export { leaveExpiredFoodOrder } from "./leaveExpiredFoodOrder.ts";
export { loadSiteItemAvailability } from "./loadItemAvailability.ts";
export { loadSiteItemProfile } from "./loadSiteItemProfile.ts";
export type { UnavailableItems } from "./removeUnavailableItems.ts";
export { saveOrderItems } from "./saveOrderItems.ts";
export { getSellableItemProfilePages, getSellableOptions } from "./sellableItems.ts";
export type { ItemProfilePage } from "./sellableItems.ts";
export { getSiteMenu, loadSiteMenu } from "./siteMenu.ts";
export { sortItemButtonsByAvailability } from "./sortItemButtonsByAvailability.ts";
