import { randomUUID } from "node:crypto";
import type {
  AddTicketRedemptionCardRequest,
  Order,
  QuantityValue,
  SetShowtimeRequest,
  Showtime,
  TicketRedemptionCard,
  TicketTypeAvailability,
} from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { mask } from "../chain/mask.ts";
import { refuse, Refusal } from "../chain/operations.ts";
import type { MemberEntry } from "../members/members.ts";
import { redemptionCardsOf } from "../members/redemptionCards.ts";
import { release } from "../orders/holds.ts";
import { invalidLoyaltyRecognition } from "../tickets/buyer.ts";
import type { Buyer } from "../tickets/buyer.ts";
import { schemeCards, schemes } from "./schemes.ts";
import type { SchemeCard } from "./schemes.ts";

/** A card that a guest has entered, with its issuer's rules. */
export interface ShownCard extends Pick<SchemeCard, "area" | "kind"> {
  /** Stays as it is whenever this card is shown. */
  number: string;
  card: TicketRedemptionCard;
  /** How many tickets it pays for at one showtime. */
  limit: QuantityValue;
}

const findMemberCard = (
  chain: Chain,
  member: MemberEntry | undefined,
  cardId: string | undefined,
): ShownCard | undefined => {
  const cards = member ? redemptionCardsOf(chain, member) : [];
  const card = cards.find(({ id }) => id === cardId);
  if (card?.status !== "Active") return undefined;
  const value = card.subscriptionId === "duo" ? 2 : 1;
  return { number: card.id, card, limit: { isUnlimited: false, value } };
};

const findSchemeCard = ({ credentials }: AddTicketRedemptionCardRequest): ShownCard | undefined => {
  const { thirdPartyMemberSchemeId, cardNumber = "" } = credentials ?? {};
  const scheme = schemes.find(({ id }) => id === thirdPartyMemberSchemeId);
  const known = schemeCards.get(cardNumber);
  if (!scheme || known?.schemeId !== scheme.id || known.isBlocked) return undefined;
  return {
    ...known,
    number: cardNumber,
    card: {
      id: randomUUID(),
      type: "ThirdPartyMemberCard",
      memberName: known.holder,
      maskedCardNumber: mask(cardNumber),
      thirdPartyMemberSchemeId: scheme.id,
    },
    limit: scheme.seatLimitPerCard,
  };
};

/** The card, if its issuer accepts it. */
export const findCard = (
  chain: Chain,
  request: AddTicketRedemptionCardRequest,
  member?: MemberEntry,
) =>
  request.type === "ThirdPartyMemberCard"
    ? findSchemeCard(request)
    : findMemberCard(chain, member, request.memberTicketRedemptionCardId);

/** What a card in an order pays for. */
interface CardRights {
  /** The key under which the order holds it. */
  heldAs: string;
  showtimeId: string;
  ticketTypes: TicketTypeAvailability[];
}

/** By order and card: a member's card has the same id in every order. */
const rightsOf = perChain(() => new Map<string, CardRights>());

export const keepCardRights = (chain: Chain, orderId: string, cardId: string, rights: CardRights) =>
  void rightsOf(chain).set(`${orderId} ${cardId}`, rights);

const schemeLimitExceeded = 10107;

/** Refuses tickets that a card can't pay for, by the rules from when it was added. */
export const checkCards = (
  chain: Chain,
  { id: showtimeId }: Showtime,
  tickets: SetShowtimeRequest["tickets"],
  { order }: Buyer,
) => {
  for (const { id, type } of order?.ticketRedemptionCards ?? []) {
    const paid = tickets.filter(({ ticketRedemptionCardId }) => ticketRedemptionCardId === id);
    const rights = rightsOf(chain).get(`${order?.id} ${id}`);
    for (const { ticketTypeId } of paid) {
      const right = rights?.ticketTypes.find((one) => one.ticketTypeId === ticketTypeId);
      if (rights?.showtimeId !== showtimeId || !right?.isAvailable)
        throw new Refusal(400, { message: `This card does not pay for "${ticketTypeId}".` });
      if (paid.length > (right.availableQuantity.value ?? Infinity))
        throw refuse(
          type === "ThirdPartyMemberCard" ? schemeLimitExceeded : invalidLoyaltyRecognition,
        );
    }
  }
};

/** Releases the cards that paid for no ticket of a completed order. */
export const freeUnusedCards = (chain: Chain, order: Order) => {
  const tickets = order.showtimes.flatMap((showtime) => showtime.tickets);
  for (const { id } of order.ticketRedemptionCards) {
    const rights = rightsOf(chain).get(`${order.id} ${id}`);
    if (rights && !tickets.some(({ ticketRedemptionCardId }) => ticketRedemptionCardId === id))
      release(chain, rights.heldAs, order.id);
  }
};
