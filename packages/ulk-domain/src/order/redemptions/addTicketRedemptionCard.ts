/*
 * Validates the input for the two kinds of card, then hands the request over to addCard with the
 * error codes for that kind. Both functions check the order before the input, so a wrong order is
 * reported first. Since they are async, a failed check reaches the caller as a rejected promise.
 */
import { OrderErrorCode } from "../../errors/OrderError.ts";
import { logger } from "../../logger/logger.ts";
import { AddTicketRedemptionCardErrorCode } from "../../sales-api/contract/errors/orders.ts";
import { AddTicketRedemptionCardType } from "../../sales-api/contract/redemptions.ts";
import type { ThirdPartyMemberCardCredentials } from "../../sales-api/contract/redemptions.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { validators } from "../../validation/validators.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertStandardOrder } from "../lifecycle/orderGuards.ts";
import { addCard } from "./addCard.ts";

/**
 * The rest pattern collects every code except the two named ones. A code added to the contract
 * later therefore ends up as "no valid tickets" unless it is taken out here as well.
 */
const { Declined, AlreadyAddedForTicketType, ...noValidTicketCodes } =
  AddTicketRedemptionCardErrorCode;

/** Three codes of the server mean that the card pays for no ticket here. */
const createErrorCodes = (
  declined: OrderErrorCode,
  alreadyAdded: OrderErrorCode,
  noValidTickets: OrderErrorCode,
): Readonly<Record<number, OrderErrorCode>> => ({
  [Declined]: declined,
  [AlreadyAddedForTicketType]: alreadyAdded,
  ...Object.fromEntries(Object.values(noValidTicketCodes).map((code) => [code, noValidTickets])),
});

const memberCardErrorCodes = createErrorCodes(
  OrderErrorCode.MemberTicketRedemptionCardDeclined,
  OrderErrorCode.MemberTicketRedemptionCardAlreadyAddedForTicketType,
  OrderErrorCode.NoValidTicketsAvailableForMemberTicketRedemptionCard,
);

/**
 * Same server codes as for member cards, but with errors of their own, so that the two kinds can
 * be told apart.
 */
const thirdPartyCardErrorCodes = createErrorCodes(
  OrderErrorCode.ThirdPartyMemberCardDeclined,
  OrderErrorCode.ThirdPartyMemberCardAlreadyAdded,
  OrderErrorCode.NoValidTicketsAvailableForThirdPartyMemberCard,
);

/** Adds a card of the signed-in member's subscription, and the ticket if only one is possible. */
export const addMemberTicketRedemptionCard = async (
  showtimeId: string,
  memberTicketRedemptionCardId: string,
  addTicket = true,
) => {
  // The task starts the message of a failed check and is passed on to addCard too.
  const task = "Cannot add Loyalty member card";
  assertStandardOrder(getOrder(), task);
  assertIds(task, { showtimeId, memberTicketRedemptionCardId });
  const type = AddTicketRedemptionCardType.MemberTicketRedemptionCard;
  return addCard({
    name: "add-member-ticket-redemption-card-for-order-showtime",
    task,
    request: { type, showtimeId, memberTicketRedemptionCardId },
    errorCodes: memberCardErrorCodes,
    addTicket,
  });
};

/**
 * Both fields must be non-empty, so a card number without its scheme is rejected before a request
 * is made.
 */
const thirdPartyMemberCardSchema = validators.object({
  thirdPartyMemberSchemeId: validators.nonEmptyString,
  cardNumber: validators.nonEmptyString,
});

/** Adds a card of a membership outside the chain, and the ticket if only one is possible. */
export const addThirdPartyMemberCard = async (
  showtimeId: string,
  credentials: ThirdPartyMemberCardCredentials,
  addTicket = true,
) => {
  const task = "Cannot add third-party member card";
  assertStandardOrder(getOrder(), task);
  assertIds(task, { showtimeId });
  // The validator reports problems through logger.error under the name "credentials"; the thrown
  // message itself holds no details of the input.
  if (!thirdPartyMemberCardSchema(credentials, logger.error, "credentials"))
    throw new Error(`${task}. Provided credentials are invalid.`);
  const type = AddTicketRedemptionCardType.ThirdPartyMemberCard;
  return addCard({
    name: "add-third-party-member-card-for-order-showtime",
    task,
    request: { type, showtimeId, credentials },
    errorCodes: thirdPartyCardErrorCodes,
    addTicket,
  });
};
