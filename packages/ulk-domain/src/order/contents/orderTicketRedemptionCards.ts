/*
 * Answers what the ticket redemption cards of the order in progress are and what they can pay for.
 * The cards come from the order itself, their redemption details from a separate map in the order
 * store, and the tickets paid with them from the order's ticket lines, unsaved choice included.
 * Where the map has no details for a card of the order, minimal ones are made up from the order.
 */
import { TicketRedemptionCardType } from "../../sales-api/contract/redemptions.ts";
import type {
  TicketRedemptionCard,
  TicketTypeAvailability,
} from "../../sales-api/contract/redemptions.ts";
import type { TicketRedemptionCardRedemptionDetails } from "../../stores/orderStates.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { getOrderTicketLinesWith } from "./orderShowtimes.ts";
import { countAdmissions } from "./orderTickets.ts";

export const getOrderTicketRedemptionCards = selector((): readonly TicketRedemptionCard[] => {
  const order = getOrder();
  return isStandardOrder(order) ? (order.ticketRedemptionCards ?? []) : [];
});

/**
 * Throws for an id that isn't among the order's cards, so callers need no check for undefined.
 */
export const getOrderTicketRedemptionCard = (cardId: string) => {
  const card = getOrderTicketRedemptionCards().find(({ id }) => id === cardId);
  if (!card) throw new Error(`Cannot find ticket redemption card with ID: ${cardId}.`);
  return card;
};

export const getSubscriptionTicketRedemptionCards = selector((subscriptionId: string) =>
  getOrderTicketRedemptionCards().filter(
    (card) =>
      card.type === TicketRedemptionCardType.MemberSubscriptionCard &&
      card.subscriptionId === subscriptionId,
  ),
);

export const getThirdPartySchemeTicketRedemptionCards = selector((schemeId: string) =>
  getOrderTicketRedemptionCards().filter(
    (card) =>
      card.type === TicketRedemptionCardType.ThirdPartyMemberCard &&
      card.thirdPartyMemberSchemeId === schemeId,
  ),
);

const findRedemptionDetails = selector(
  (cardId: string): TicketRedemptionCardRedemptionDetails | undefined => {
    const { order, orderTicketRedemptionCardRedemptionDetailsById } = stores.order.data;
    const details = orderTicketRedemptionCardRedemptionDetailsById.get(cardId);
    return !details && order?.ticketRedemptionCards?.some(({ id }) => id === cardId)
      ? { ticketRedemptionCardId: cardId, addedAt: order.createdAt }
      : details;
  },
);

export const getTicketRedemptionCardRedemptionDetails = (cardId: string) => {
  const details = findRedemptionDetails(cardId);
  if (!details)
    throw new Error(
      `Cannot find redemption details for ticket redemption card with ID: '${cardId}'.`,
    );
  return details;
};

export const getRedemptionCardTicketTypeAvailability = selector(
  (cardId: string, ticketTypeId: string): TicketTypeAvailability | undefined => {
    const details = findRedemptionDetails(cardId);
    // If the response was lost, the card pays for at least one ticket, but its type isn't known.
    const availableQuantity = { isUnlimited: false, value: 1 };
    // A missing list and an empty one differ: without a list, whichever type is asked for is
    // available once; with an empty list the result is undefined, as it is for an unknown card.
    return details && !details.ticketTypeAvailabilities
      ? { ticketTypeId, isAvailable: true, availableQuantity }
      : details?.ticketTypeAvailabilities?.find((one) => one.ticketTypeId === ticketTypeId);
  },
);

/**
 * Counts lines, so a package of four tickets is 1 here but 4 in the admission count below.
 */
export const getTicketRedemptionCardTicketCount = (cardId: string, ticketTypeId: string) =>
  getOrderTicketLinesWith({ ticketRedemptionCardId: cardId, ticketTypeId }).length;

/** How many people the card admits, with tickets of one type or of all. */
export const getTicketRedemptionCardAdmissionCount = (cardId: string, ticketTypeId?: string) =>
  countAdmissions(getOrderTicketLinesWith({ ticketRedemptionCardId: cardId, ticketTypeId }));
