import { getShowtime } from "../../browsing/showtimes.ts";
import { TicketRedemptionCardType } from "../../sales-api/contract/redemptions.ts";
import {
  getOrderTicketRedemptionCard,
  getRedemptionCardTicketTypeAvailability,
} from "../contents/orderTicketRedemptionCards.ts";
import { toAdmissions } from "../contents/ticketTypes.ts";
import { getLowestLimit, getOrderEntityMaximum, toLimit } from "./orderEntities.ts";
import type { TicketEntity } from "./orderEntities.ts";
import { getThirdPartyMemberScheme } from "./thirdPartyMemberSchemes.ts";

/** How many seats one card of an outside membership pays for; undefined without a limit. */
export const getSeatLimitPerCard = (cardId: string, showtimeId: string) => {
  const { type, thirdPartyMemberSchemeId } = getOrderTicketRedemptionCard(cardId);
  if (type !== TicketRedemptionCardType.ThirdPartyMemberCard) return undefined;
  const siteId = getShowtime(showtimeId)?.siteId;
  if (!siteId)
    throw new Error(
      `Cannot retrieve seat limit per card for redemption card ${cardId} as the site ID is missing.`,
    );
  const limit = toLimit(
    getThirdPartyMemberScheme(siteId, thirdPartyMemberSchemeId)?.seatLimitPerCard,
  );
  return limit === Infinity ? undefined : limit;
};

/** How many people the card admits with tickets of a type, including those in the order. */
export const getTicketRedemptionCardQuantityLimit = (cardId: string, ticket: TicketEntity) => {
  const { showtimeId, ticketTypeId } = ticket;
  const availability = getRedemptionCardTicketTypeAvailability(cardId, ticketTypeId);
  // Another card of the same membership may pay for it: the ticket is offered with both.
  if (!availability?.isAvailable) return 0;
  return getLowestLimit(
    toAdmissions(ticket, toLimit(availability.availableQuantity)),
    getSeatLimitPerCard(cardId, showtimeId),
    getOrderEntityMaximum(ticket),
  );
};
