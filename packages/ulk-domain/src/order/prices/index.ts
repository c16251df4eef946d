export {
  hasInheritedPriceRestriction,
  isDiscountItemPrice,
  isMemberRewardItemPrice,
} from "./itemPriceRestrictions.ts";
export { getDefaultPrice, getLowestPrice } from "./itemPrices.ts";
export { loadDiscountAvailability } from "./loadDiscountAvailability.ts";
export { getRewardTicketTypeAvailability, hasRewardAvailabilityRestriction } from "./rewards.ts";
export {
  detectThirdPartyMemberSchemes,
  getThirdPartyMemberSchemes,
  loadThirdPartyMemberSchemes,
} from "./thirdPartyMemberSchemes.ts";
export {
  getTicketPrices,
  isDiscountTicketPrice,
  isMemberRewardTicketPrice,
  loadShowtimeTickets,
} from "./ticketPrices.ts";
export {
  getTicketPromotionExpiry,
  isLoyaltyTicket,
  isRedemptionExpiringSoon,
  isTicketPromotionLimited,
} from "./ticketPromotions.ts";
