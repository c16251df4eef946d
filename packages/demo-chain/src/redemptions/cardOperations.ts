/*
 * Adds a redemption card to an order in progress for one showtime and answers with the tickets it
 * pays for. Once the order, showtime and member are known, `findCard` accepts or declines the
 * card. Refusals for a card that is already held come next, then those of `findTicketTypes`. The
 * hold, the card's rights and the order are written after all of these, so a refused card leaves
 * none of them behind. `checkCards` later judges tickets by the stored rights.
 */
import type {
  AddTicketRedemptionCardResponse,
  AddTicketRedemptionCardRequest,
  Showtime,
  TicketPrice,
  TicketTypeAvailability,
} from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { found, operations, refuse } from "../chain/operations.ts";
import { check, oneOf, optional, record, text } from "../chain/shapes.ts";
import { memberOf } from "../members/session.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { hold, holderOf } from "../orders/holds.ts";
import { orderInProgress } from "../orders/orders.ts";
import type { Buyer } from "../tickets/buyer.ts";
import { ticketPricesOf } from "../tickets/prices.ts";
import { kindsByType, ticketTypesById } from "../tickets/ticketTypes.ts";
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

const isForMembers = ({ restrictions }: TicketPrice) => restrictions.includes("Member");

/** The tickets that such cards pay for at the showtime, and whether this card does. */
const findTicketTypes = (
  chain: Chain,
  showtime: Showtime,
  { card, area, kind, limit }: ShownCard,
  { order, member }: Buyer,
): TicketTypeAvailability[] => {
  const areaOf = ({ ticketTypeId }: TicketPrice) =>
    ticketTypesById.get(ticketTypeId)?.areaCategoryId ?? "";
  // The subscription must be present as well as equal: otherwise a member's card without one would
  // match prices that have none either.
  const all = ticketPricesOf(chain, showtime).filter((row) =>
    card.type === "ThirdPartyMemberCard"
      ? row.thirdPartyMemberSchemeId === card.thirdPartyMemberSchemeId
      : row.subscriptionId && row.subscriptionId === card.subscriptionId,
  );
  // An area or kind that the card leaves out is no limit: a card for `balcony` keeps just the
  // balcony prices, one with neither keeps all of them.
  const own = all.filter(
    (row) =>
      (!area || area === areaOf(row)) && (!kind || kind === kindsByType.get(row.ticketTypeId)),
  );
  if (own.length === 0) throw refuse(noTicketForShowtime);

  const { seats = [] } = order?.showtimes.find((one) => one.showtimeId === showtime.id) ?? {};
  const areas = new Set(seats.map((seat) => seat.areaCategoryId));
  // Before seats are chosen `areas` is empty and rules nothing out. After that one matching area
  // is enough: seats in stalls and balcony still accept a balcony card.
  const forSeats = own.filter((row) => areas.size === 0 || areas.has(areaOf(row)));
  if (forSeats.length === 0) throw refuse(noTicketForSeats);
  if (!member && forSeats.every(isForMembers)) throw refuse(onlyTicketsForMembers);

  // Prices that this card can't use are returned too, marked unavailable. The chosen seats have no
  // effect on these flags.
  return all.map((row) => ({
    ticketTypeId: row.ticketTypeId,
    isAvailable: own.includes(row) && (member !== undefined || !isForMembers(row)),
    availableQuantity: limit,
  }));
};

export const cardOperations = operations({
  "POST orders/{orderId}/ticket-redemption-cards": async ({
    chain,
    path,
    body,
    headers,
    beforeWrite,
  }): Promise<AddTicketRedemptionCardResponse> => {
    const request = check(body, cardRequest);
    const entry = orderInProgress(chain, path.orderId);
    const { order } = entry;
    const showtime = found(findShowtime(chain, request.showtimeId), "showtime");
    const member = memberOf(chain, headers);
    const shown = findCard(chain, request, member);
    if (!shown) throw refuse(declined);

    const { card } = shown;
    // A third-party card gets a random id each time it is shown, so its number has to identify it.
    // With the showtime in the key, a card can be held for several showtimes.
    const heldAs = `card ${shown.number} ${showtime.id}`;
    const holder = holderOf(chain, heldAs);
    // The id check also finds a member's card that this order has added for another showtime,
    // where the hold has a different key.
    if (holder === order.id || order.ticketRedemptionCards.some(({ id }) => id === card.id))
      throw refuse(alreadyAdded);
    if (holder) throw refuse(declined);
    const ticketTypes = findTicketTypes(chain, showtime, shown, { order, member });

    await beforeWrite();
    hold(chain, heldAs, order.id);
    keepCardRights(chain, order.id, card.id, { heldAs, showtimeId: showtime.id, ticketTypes });
    saveOrder(chain, entry, { ticketRedemptionCards: [...order.ticketRedemptionCards, card] });
    return { ticketRedemptionCard: card, ticketTypeAvailabilities: ticketTypes };
  },
});
