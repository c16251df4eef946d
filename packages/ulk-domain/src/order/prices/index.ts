export {
  hasInheritedPriceRestriction,
  isDiscountItemPrice,
  isMemberRewardItemPrice,
} from "./itemPriceRestrictions.ts";
export { getDefaultPrice, getLowestPrice } from "./itemPrices.ts";
export {
  loadShowtimeDiscountAvailability,
  loadSiteDiscountAvailability,
} from "./loadDiscountAvailability.ts";
export { getRewardTicketTypeAvailability, hasRewardAvailabilityRestriction } from "./rewards.ts";
export { getSellableTicketOptions } from "./sellableTickets.ts";
export {
  getTicketPrices,
  isDiscountTicketPrice,
  isMemberRewardTicketPrice,
  loadTicketPrices,
} from "./ticketPrices.ts";
export {
  getTicketPromotionExpiry,
  isLoyaltyTicket,
  isRedemptionExpiringSoon,
  isTicketPromotionLimited,
} from "./ticketPromotions.ts";
