export {
  addMemberTicketRedemptionCard,
  addThirdPartyMemberCard,
} from "./addTicketRedemptionCard.ts";
export { addDealVoucher, addTicketVoucher } from "./addVoucher.ts";
export { isVoucherApplied } from "./isVoucherApplied.ts";
export { removeDealVoucher } from "./removeVoucher.ts";
export { getAddableMemberCards } from "./getAddableMemberCards.ts";
