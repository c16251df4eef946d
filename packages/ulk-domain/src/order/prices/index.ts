export { isDiscountTicketPrice, isMemberRewardTicketPrice } from "./ticketPriceRestrictions.ts";
