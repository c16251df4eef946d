/*
 * Adds a ticket redemption card to the order and, on request, the ticket it pays for. The server
 * call, recovery from a lost response, error mapping and storing are handed to runOrderAction as
 * callbacks. The ticket is chosen only after that action has resolved, from the prices that match
 * the card's scheme or subscription.
 */
import type { OrderErrorCode } from "../../errors/OrderError.ts";
import { logger } from "../../logger/logger.ts";
import { now } from "../../records/now.ts";
import { TicketRedemptionCardType } from "../../sales-api/contract/redemptions.ts";
import type {
  AddTicketRedemptionCardResponse,
  AddTicketRedemptionCardRequest,
  TicketRedemptionCard,
} from "../../sales-api/contract/redemptions.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { findAdded } from "../lifecycle/findAdded.ts";
import type { InProgressActionName } from "../lifecycle/inProgressActions.ts";
import { assertStandardOrder } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import {
  getSubscriptionCardTicketPrices,
  getThirdPartySchemeTicketPrices,
} from "../prices/ticketPrices.ts";
import { addOnlyTicket } from "./addOnlyTicket.ts";

/** Without what it pays for if the response was lost. */
type AddedCard = Pick<AddTicketRedemptionCardResponse, "ticketRedemptionCard"> &
  Partial<AddTicketRedemptionCardResponse>;

/**
 * Appends the card to a new order object and records what it pays for under the card's ID. The
 * order is asserted again because this reads the store afresh, not the order the request was made
 * for.
 */
const storeCard = (response: AddedCard) => {
  const { ticketRedemptionCard: card, ticketTypeAvailabilities } = response;
  const { data } = stores.order;
  const order = assertStandardOrder(data.order, "Cannot store ticket redemption card");
  const ticketRedemptionCards = [...(order.ticketRedemptionCards ?? []), card];
  data.order = { ...order, ticketRedemptionCards };
  // A card recovered by findResult comes without availabilities. It is still added to the order,
  // but gets no redemption details.
  if (!ticketTypeAvailabilities) return;
  data.orderTicketRedemptionCardRedemptionDetailsById.set(card.id, {
    ticketRedemptionCardId: card.id,
    addedAt: new Date(now()).toISOString(),
    ticketTypeAvailabilities,
  });
};

const addTicketPaidByCard = (showtimeId: string, card: TicketRedemptionCard) => {
  const ticketPrices =
    card.type === TicketRedemptionCardType.ThirdPartyMemberCard
      ? getThirdPartySchemeTicketPrices(showtimeId, card.thirdPartyMemberSchemeId)
      : getSubscriptionCardTicketPrices(showtimeId, card.subscriptionId);
  // No price or several leave the card in the order without a ticket. addOnlyTicket would skip
  // these cases silently, so the count is checked here to log it.
  if (ticketPrices.length === 1)
    addOnlyTicket(showtimeId, ticketPrices, { ticketRedemptionCardId: card.id });
  else
    logger.warn(
      `Attempt to add ticket for ticket redemption card failed. Exactly 1 ticket price is required for showtime '${showtimeId}'. Found '${ticketPrices.length}' ticket prices.`,
      card.id,
    );
};

interface CardAction {
  name: InProgressActionName;
  task: string;
  request: AddTicketRedemptionCardRequest;
  errorCodes: Readonly<Record<number, OrderErrorCode>>;
  /** Whether to select the ticket too, if only one is possible. */
  addTicket: boolean;
}

/** Adds a ticket redemption card of any kind to the order. */
export const addCard = async ({ name, task, request, errorCodes, addTicket }: CardAction) => {
  const { ticketRedemptionCard } = await runOrderAction({
    name,
    task,
    guard: assertStandardOrder,
    call: ({ id }): Promise<AddedCard> =>
      ulkapiClient.instance.v1.orders.ticketRedemptionCards.add(id, request),
    // Compares the cards before the request with those of the order now. Undefined means that no
    // new card was found, so nothing was added.
    findResult: ({ order }, before): AddedCard | undefined => {
      const card = findAdded(before.ticketRedemptionCards, order.ticketRedemptionCards);
      return card && { ticketRedemptionCard: card };
    },
    errorCodes,
    store: storeCard,
  });
  // If the action rejects, this line isn't reached and no ticket is selected.
  if (addTicket) addTicketPaidByCard(request.showtimeId, ticketRedemptionCard);
  return ticketRedemptionCard;
};
