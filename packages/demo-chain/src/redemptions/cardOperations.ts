import type {
  AddTicketRedemptionCardAnswer,
  AddTicketRedemptionCardRequest,
  Showtime,
  TicketPrice,
} from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { found, operations, refuse } from "../chain/operations.ts";
import { check, oneOf, optional, record, text } from "../chain/shapes.ts";
import { memberOf } from "../members/session.ts";
import { saveOrder } from "../orders/answer.ts";
import { hold, holderOf } from "../orders/holds.ts";
import { orderInProgress } from "../orders/orders.ts";
import { ticketPricesOf } from "../tickets/prices.ts";
import { kindsByTypeOf, ticketTypesOf } from "../tickets/ticketTypes.ts";
import { findCard, keepCardRights } from "./cards.ts";
import type { ShownCard } from "./cards.ts";

const declined = 13000;
const alreadyAdded = 13001;
const noTicketForShowtime = 13002;
const noTicketForSeats = 13003;
const onlyTicketsForMembers = 13004;

const cardRequest = record<AddTicketRedemptionCardRequest>({
  type: oneOf("MemberTicketRedemptionCard", "ThirdPartyMemberCard"),
  showtimeId: text,
  memberTicketRedemptionCardId: optional(text),
  credentials: optional(record({ thirdPartyMemberSchemeId: text, cardNumber: text })),
});

/** The prices that cards of this kind open, and those among them that this card does. */
const pricesFor = (chain: Chain, showtime: Showtime, { card, area, kind }: ShownCard) => {
  const all = ticketPricesOf(chain, showtime).filter((row) =>
    card.type === "ThirdPartyMemberCard"
      ? row.thirdPartyMemberSchemeId === card.thirdPartyMemberSchemeId
      : row.subscriptionId && row.subscriptionId === card.subscriptionId,
  );
  const own = all.filter(
    ({ ticketTypeId: id }) =>
      (!area || area === ticketTypesOf(chain).get(id)?.areaCategoryId) &&
      (!kind || kind === kindsByTypeOf(chain).get(id)),
  );
  return { all, own };
};

const isForMembers = ({ restrictions }: TicketPrice) => restrictions.includes("Member");

export const cardOperations = operations({
  "POST orders/{orderId}/ticket-redemption-cards": async ({
    chain,
    path,
    body,
    headers,
    beforeWrite,
  }): Promise<AddTicketRedemptionCardAnswer> => {
    const request = check(body, cardRequest);
    const entry = orderInProgress(chain, path.orderId);
    const { id: orderId, showtimes, ticketRedemptionCards } = entry.order;
    const showtime = found(findShowtime(chain, request.showtimeId), "showtime");
    const member = memberOf(chain, headers);

    const shown = findCard(request, member);
    if (!shown) throw refuse(declined);
    const { card, limit } = shown;
    const cardAtShowtime = `card ${shown.number} ${showtime.id}`;
    if (ticketRedemptionCards.some(({ id }) => id === card.id)) throw refuse(alreadyAdded);
    const holder = holderOf(chain, cardAtShowtime);
    if (holder) throw refuse(holder === orderId ? alreadyAdded : declined);

    const { all, own } = pricesFor(chain, showtime, shown);
    if (own.length === 0) throw refuse(noTicketForShowtime);
    const seats = showtimes.find(({ showtimeId }) => showtimeId === showtime.id)?.seats ?? [];
    const areas = new Set(seats.map((seat) => seat.areaCategoryId));
    const fitting = own.filter(
      ({ ticketTypeId }) =>
        areas.size === 0 || areas.has(ticketTypesOf(chain).get(ticketTypeId)?.areaCategoryId ?? ""),
    );
    if (fitting.length === 0) throw refuse(noTicketForSeats);
    if (!member && fitting.every(isForMembers)) throw refuse(onlyTicketsForMembers);

    await beforeWrite();
    const ticketTypeAvailabilities = all.map((row) => ({
      ticketTypeId: row.ticketTypeId,
      isAvailable: own.includes(row) && (member !== undefined || !isForMembers(row)),
      availableQuantity: limit,
    }));
    hold(chain, cardAtShowtime, orderId);
    keepCardRights(chain, orderId, card.id, {
      showtimeId: showtime.id,
      ticketTypes: ticketTypeAvailabilities,
    });
    saveOrder(chain, entry, { ticketRedemptionCards: [...ticketRedemptionCards, card] });
    return { ticketRedemptionCard: card, ticketTypeAvailabilities };
  },
});
