import { stores } from "../../stores/stores.ts";
import { getMemberData } from "./getMemberData.ts";

/** What the member has paid with and keeps for the next time. */
export const getMemberPaymentCards = () =>
  getMemberData(stores.loyaltyTemporary.data.memberPaymentCards);

/** Cards that are good for tickets, as those of a subscription. */
export const getMemberTicketRedemptionCards = () =>
  getMemberData(stores.loyaltyTemporary.data.memberTicketRedemptionCards);

export const getMemberTicketRedemptionCard = (cardId: string) =>
  getMemberTicketRedemptionCards()?.find(({ id }) => id === cardId);
