export {
  addMemberTicketRedemptionCard,
  addThirdPartyMemberCard,
} from "./addTicketRedemptionCard.ts";
export { addDealVoucher, addTicketVoucher } from "./addVoucher.ts";
export { isVoucherApplied } from "./isVoucherApplied.ts";
export {
  getOrderTicketRedemptionCard,
  getOrderTicketRedemptionCards,
  getRedemptionCardTicketTypeAvailability,
  getTicketRedemptionCardRedemptionDetails,
  getTicketRedemptionCardTicketCount,
} from "./orderTicketRedemptionCards.ts";
export {
  getDealVouchers,
  getOrderVoucher,
  getOrderVoucherRedemptionDetails,
  getOrderVouchers,
  getVoucherTicketCount,
} from "./orderVouchers.ts";
export { removeDealVoucher } from "./removeVoucher.ts";
export {
  getThirdPartyMemberSchemes,
  loadThirdPartyMemberSchemes,
} from "./thirdPartyMemberSchemes.ts";
